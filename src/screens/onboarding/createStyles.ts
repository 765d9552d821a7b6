import { StyleSheet } from 'react-native';

import { calculateFontSize, type Colors, StyleGuide } from '@/theme';

/** What the steps of the first run have in common. */
export const createStyles = ({ isDark }: Colors) => {
  const { palette } = StyleGuide;
  return StyleSheet.create({
    textPrimary: { color: isDark ? palette['DM_Color/Line/Primary'] : palette['LM_Color/Line/Primary'] },
    textSecondary: {
      color: isDark ? palette['DM_Color/Line/Secondary'] : palette['LM_Color/Line/Secondary'],
    },
    textContent: { color: isDark ? palette['DM_Color/Line/Content'] : palette['LM_Color/Line/Content'] },
    pill: {
      paddingHorizontal: 16,
      paddingVertical: 12,
      borderRadius: 20,
      backgroundColor: isDark
        ? palette['DM_Color/Controls/Sgmtd/Backgound']
        : palette['LM_Color/Controls/Sgmtd/Backgound'],
    },
    activePill: {
      backgroundColor: isDark ? palette['DM_Color/Line/Accent'] : palette['LM_Color/Line/Accent'],
    },
    /** Room to breathe for text of more than one line. */
    text14: { lineHeight: calculateFontSize(20) },
    text16: { lineHeight: calculateFontSize(22) },
    scroll: { flexGrow: 1, paddingHorizontal: 16, paddingVertical: 20 },
    footer: { paddingHorizontal: 16, paddingTop: 12, gap: 16 },
  });
};
