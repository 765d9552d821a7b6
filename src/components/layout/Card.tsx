import type { PropsWithChildren } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useThemeStyles, type Colors } from '@/theme';

/** The box in which a part of a page stands. */
export function Card({ style, children }: PropsWithChildren<{ style?: StyleProp<ViewStyle> }>) {
  const styles = useThemeStyles(createStyles);
  return <View style={[styles.card, style]}>{children}</View>;
}

const createStyles = ({ isDark, card, border }: Colors) =>
  StyleSheet.create({
    card: {
      padding: 16,
      borderRadius: 10,
      borderWidth: isDark ? 0 : 1,
      borderColor: border,
      backgroundColor: card,
    },
  });
