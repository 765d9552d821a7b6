import { StyleSheet } from 'react-native';

import { type Colors, StyleGuide } from '@/theme';

/** The common look of the market-data blocks, on the coin's overview and on their own screen. */
export const createStyles = ({ isDark }: Colors) => {
  const { palette } = StyleGuide;
  const primary = isDark ? palette.Darkmood_Content_primary : palette.Lightmood_Content_Primary;
  const secondary = isDark ? palette.Darkmood_Content_secondary : palette.Lightmood_Content_Secondary;
  const dot = { width: 8, height: 8, borderRadius: 4 };

  return StyleSheet.create({
    screen: { paddingHorizontal: 16, paddingTop: 16, gap: 24 },
    block: { gap: 8 },
    rows: { gap: 12 },
    box: {
      padding: 16,
      borderRadius: 10,
      borderWidth: isDark ? 0 : 1,
      borderColor: palette.Lightmood_Border_Primary,
      backgroundColor: isDark ? palette.Darkmood_Backgrounds_custom : palette.white,
    },
    // The gap between the rows stands above it.
    divider: {
      height: 1,
      marginBottom: 12,
      backgroundColor: isDark ? palette.Darkmood_Border_Primary : palette.Lightmood_Border_Primary,
    },
    dividerPreview: { marginTop: 4, marginBottom: 16 },

    line: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 20 },
    footer: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 4 },
    label: { color: secondary, flexShrink: 1 },
    value: { color: primary, marginLeft: 'auto', flexShrink: 0, textAlign: 'right' },
    footerLeft: { color: isDark ? secondary : primary },
    footerRight: { color: secondary },
    rise: { color: palette.Lightmood_Basic_green },
    fall: { color: palette.Lightmood_Basic_red },

    cards: { flexDirection: 'row', gap: 8 },
    card: {
      flex: 1,
      gap: 8,
      padding: 12,
      borderRadius: 8,
      backgroundColor: isDark ? palette.Darkmood_Backgrounds_tretiary : palette.MARKET_DATA_CARD,
    },
    cardTitle: { flexDirection: 'row', alignItems: 'center', gap: 6 },
    cardValue: { color: primary },
    cardNote: { color: isDark ? palette.Darkmood_Content_tretiary : palette.Lightmood_Content_Secondary },
    icon: { width: 16, height: 16, tintColor: secondary },

    circulatingDot: {
      ...dot,
      backgroundColor: isDark
        ? palette.DM_VESTING_PROGRESS_BAR_COLOR_1
        : palette.LM_VESTING_PROGRESS_BAR_COLOR_1,
    },
    unlockDot: {
      ...dot,
      backgroundColor: isDark
        ? palette.DM_VESTING_PROGRESS_BAR_COLOR_2
        : palette.LM_VESTING_PROGRESS_BAR_COLOR_2,
    },
  });
};
