import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { type Colors, useThemeStyles } from '@/theme';

/** The outermost element of every screen. */
export function ScreenContainer({ children }: { children?: ReactNode }) {
  const styles = useThemeStyles(createStyles);
  return <View style={styles.screen}>{children}</View>;
}

const createStyles = ({ background }: Colors) =>
  StyleSheet.create({
    screen: {
      flex: 1,
      backgroundColor: background,
    },
  });
