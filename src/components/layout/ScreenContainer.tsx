import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { type Colors, StyleGuide, useThemeStyles } from '@/theme';

/** The outermost element of every screen. */
export function ScreenContainer({ children }: { children?: ReactNode }) {
  const styles = useThemeStyles(createStyles);
  return <View style={styles.screen}>{children}</View>;
}

const createStyles = ({ isDark }: Colors) =>
  StyleSheet.create({
    screen: {
      flex: 1,
      backgroundColor: isDark
        ? StyleGuide.palette.Darkmood_Backgrounds_primary
        : StyleGuide.palette.Lightmood_Backgrounds_primary,
    },
  });
