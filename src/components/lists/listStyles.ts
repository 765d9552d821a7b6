import { StyleSheet, useWindowDimensions } from 'react-native';

import { useGetRAppIsFontScale } from '@/core/store';
import { type Colors, StyleGuide } from '@/theme';

/** The measures of a row of a coin table and of its three columns. */
export const row = {
  height: 62,
  /** From the edges of the screen. */
  inset: 16,
  padding: 10,
  gap: 8,
  // Just enough for "Ethereum".
  first: { width: 104 },
  second: { flex: 3, paddingRight: 10 },
  third: { flex: 2 },
  /** Of rows without columns. */
  lines: { flexShrink: 1, gap: 6 },
  // Only the names beside them give way: a text that became smaller to fit would find less room again.
  lastLines: { flexShrink: 0, marginLeft: 'auto', maxWidth: '45%', gap: 6 } as const,
};

/** Of each column of figures, once large text needs all the room that there is. */
export const GROWING_SHARE = 1;
/** Of the names in the width of the window then. */
const GROWING_NAMES = 0.325;

/** The width of the left column. */
export function useNamesWidth() {
  const { width } = useWindowDimensions();
  return useGetRAppIsFontScale() ? width * GROWING_NAMES : row.first.width;
}

/** The rows of coin tables and the sortable headers above them: one sheet, so that titles stand over their columns. */
export const createStyles = ({ isDark, text, background, accent }: Colors) => {
  const { palette } = StyleGuide;
  const { gap } = row;
  const grey = isDark ? palette.blackGrey4 : palette.grey;

  return StyleSheet.create({
    container: { flexDirection: 'row', alignItems: 'center', paddingVertical: row.padding },
    firstWrapper: { ...row.first, flexDirection: 'row', alignItems: 'center', gap },
    contentView: { flex: 1, flexDirection: 'row', alignItems: 'center' },
    secondWrapper: { ...row.second, alignItems: 'flex-end', gap },
    thirdWrapper: { ...row.third, alignItems: 'flex-end', gap },
    growingColumn: { flex: GROWING_SHARE },
    names: { flex: 1, gap },
    lines: row.lines,
    lastLines: { ...row.lastLines, alignItems: 'flex-end' },
    text: { color: text },
    greyText: { color: grey },

    containerHeader: {
      flexDirection: 'row',
      justifyContent: 'space-between',
      paddingHorizontal: row.inset,
      paddingVertical: 8,
      backgroundColor: background,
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
    coinsSortItemIconSelected: { tintColor: accent },
    rotate0: { transform: [{ rotate: '0deg' }] },
  });
};
