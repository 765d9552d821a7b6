import { StyleSheet } from 'react-native';

import { type Colors, StyleGuide } from '@/theme';

/** The common look of the market-data blocks, on the coin's overview and on their own screen. */
export const createStyles = ({ isDark, quietText, border, accent }: Colors) => {
  const { palette } = StyleGuide;
  const dot = { width: 8, height: 8, borderRadius: 4 };

  return StyleSheet.create({
    screen: { paddingHorizontal: 16, paddingTop: 16, gap: 24 },
    block: { gap: 8 },
    rows: { gap: 12 },
    // The gap between the rows stands above it.
    divider: {
      height: 1,
      marginBottom: 12,
      backgroundColor: border,
    },
    dividerPreview: { marginTop: 4, marginBottom: 16 },

    line: { minHeight: 20 },
    // The value may stand below the chart.
    lineWithChart: { rowGap: 8 },
    footer: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 4 },
    label: { color: quietText, flexShrink: 1 },

    // Side by side, unless the title of one needs the whole width.
    cards: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
    card: {
      flexGrow: 1,
      minWidth: '48%',
      maxWidth: '100%',
      gap: 8,
      padding: 12,
      borderRadius: 8,
      backgroundColor: isDark ? palette.Darkmood_Backgrounds_tretiary1 : palette.MARKET_DATA_CARD,
    },
    cardTitle: { flexDirection: 'row', alignItems: 'center', gap: 6 },
    icon: { width: 16, height: 16, tintColor: quietText },

    circulatingDot: {
      ...dot,
      backgroundColor: accent,
    },
    unlockDot: {
      ...dot,
      backgroundColor: isDark
        ? palette.DM_VESTING_PROGRESS_BAR_COLOR_2
        : palette.LM_VESTING_PROGRESS_BAR_COLOR_2,
    },
  });
};
