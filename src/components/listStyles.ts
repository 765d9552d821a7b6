import { StyleSheet } from 'react-native';

import { StyleGuide } from '@/theme';

/** The rows of coin tables and the sortable headers above them: one sheet, so that titles stand over their columns. */
export const createStyles = (isDark: boolean) => {
  const { palette } = StyleGuide;
  const primary = isDark ? palette.Darkmood_Content_primary : palette.Lightmood_Content_Primary;
  const grey = isDark ? palette.blackGrey4 : palette.grey;

  return StyleSheet.create({
    container: { flexDirection: 'row', alignItems: 'center', paddingVertical: 10 },
    // Just enough for "Ethereum".
    firstWrapper: { width: 104, flexDirection: 'row', alignItems: 'center', gap: 8 },
    contentView: { flex: 1, flexDirection: 'row', alignItems: 'center' },
    secondWrapper: { flex: 3, alignItems: 'flex-end', gap: 8, paddingRight: 10 },
    thirdWrapper: { flex: 2, alignItems: 'flex-end', gap: 8 },
    names: { flex: 1, gap: 8 },
    text: { color: primary },
    greyText: { color: grey },

    containerHeader: {
      flexDirection: 'row',
      justifyContent: 'space-between',
      paddingHorizontal: 16,
      paddingBottom: 8,
      backgroundColor: isDark ? palette.Darkmood_Backgrounds_primary : palette.Lightmood_Backgrounds_primary,
    },
    headerTextRight: { textAlign: 'right' },
    coinsSortItemContainer: { flexDirection: 'row', alignItems: 'center', gap: 4 },
    coinsSortItemText: { color: grey },
    coinsSortItemIcon: {
      width: 13,
      height: 9,
      tintColor: isDark ? palette.Darkmood_Backgrounds_secondary : palette.Lightmood_Backgrounds_Tretiary,
      transform: [{ rotate: '180deg' }],
    },
    coinsSortItemIconSelected: { tintColor: palette.Darkmood_Basic_blue },
    rotate0: { transform: [{ rotate: '0deg' }] },
  });
};
