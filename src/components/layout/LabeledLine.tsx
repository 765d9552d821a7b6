import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { type Colors, StyleGuide, Typography, TypographyTypes, useThemeStyles } from '@/theme';

/** A line that is broken by a word in its middle, between two ways to go on. */
export function LabeledLine({ text, style }: { text: string; style?: StyleProp<ViewStyle> }) {
  const styles = useThemeStyles(createStyles);

  return (
    <View style={[styles.row, style]}>
      <View style={styles.line} />
      <Typography type={TypographyTypes.Label_14_R} style={styles.text}>
        {text}
      </Typography>
      <View style={styles.line} />
    </View>
  );
}

const createStyles = ({ isDark }: Colors) => {
  const { palette } = StyleGuide;
  return StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
    line: {
      flex: 1,
      height: 1,
      backgroundColor: isDark ? palette['DM_Color/Border/Primary'] : palette['LM_Color/Border/Primary'],
    },
    text: { color: isDark ? palette['DM_Color/Line/Secondary'] : palette['LM_Color/Line/Secondary'] },
  });
};
