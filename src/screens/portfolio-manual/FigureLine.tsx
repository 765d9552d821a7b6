import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Typography, TypographyTypes } from '@/theme';

interface FigureLineProps {
  label: string;
  /** Stands out against the figures that it is made of. */
  isMain?: boolean;
  /** The sign before the label. */
  mark?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A figure at the end of the line that its label begins, or below that where large text needs the room. */
export const FigureLine = ({ label, isMain = false, mark, children }: FigureLineProps) => (
  <View style={styles.line}>
    <View style={styles.label}>
      {mark && <View style={mark} />}
      <Typography
        type={isMain ? TypographyTypes.SEMIBOLD14 : TypographyTypes.REGULAR14}
        tone={isMain ? 'main' : 'quiet'}
        style={styles.text}
      >
        {label}
      </Typography>
    </View>
    <View style={styles.figure}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 },
  label: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flexShrink: 1 },
  figure: { flexGrow: 1, flexShrink: 1, alignItems: 'flex-end', gap: 2 },
});
