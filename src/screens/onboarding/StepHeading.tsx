import { StyleSheet, View } from 'react-native';

import { Typography, TypographyTypes, useThemeStyles } from '@/theme';

import { createStyles } from './createStyles';

export function StepHeading({ title, text }: { title: string; text: string }) {
  const { text14 } = useThemeStyles(createStyles);

  return (
    <View style={styles.column}>
      <Typography type={TypographyTypes.SEMIBOLD18} tone="main" accessibilityRole="header">
        {title}
      </Typography>
      <Typography type={TypographyTypes.REGULAR14} tone="quiet" style={text14}>
        {text}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: 12 } });
