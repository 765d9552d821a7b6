import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { type Colors, Typography, TypographyTypes, useThemeStyles } from '@/theme';

/** A line that is broken by a word in its middle, between two ways to go on. */
export function LabeledLine({ text, style }: { text: string; style?: StyleProp<ViewStyle> }) {
  const styles = useThemeStyles(createStyles);

  return (
    <View style={[styles.row, style]}>
      <View style={styles.line} />
      <Typography type={TypographyTypes.Label_14_R} tone="quiet">
        {text}
      </Typography>
      <View style={styles.line} />
    </View>
  );
}

const createStyles = ({ border }: Colors) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
    line: {
      flex: 1,
      height: 1,
      backgroundColor: border,
    },
  });
