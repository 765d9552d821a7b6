import { StyleSheet } from 'react-native';

import { calculateFontSize, type Colors } from '@/theme';

/** What the steps of the first run have in common. */
export const createStyles = ({ field, accent }: Colors) =>
  StyleSheet.create({
    pill: {
      paddingHorizontal: 16,
      paddingVertical: 12,
      borderRadius: 20,
      backgroundColor: field,
    },
    activePill: {
      backgroundColor: accent,
    },
    /** Room to breathe for text of more than one line. */
    text14: { lineHeight: calculateFontSize(20) },
    text16: { lineHeight: calculateFontSize(22) },
    scroll: { flexGrow: 1, paddingHorizontal: 16, paddingVertical: 20 },
    footer: { paddingHorizontal: 16, paddingTop: 12, gap: 16 },
  });
