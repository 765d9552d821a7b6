import { StyleSheet, View } from 'react-native';

import {
  TouchableScaleAnimated,
  type TouchableScaleAnimatedProps,
} from '@/components/controls/TouchableScaleAnimated';
import { useThemeStyles, type Colors } from '@/theme';

/** The box in which a part of a page stands. With `onPress` it shrinks a little while it is pressed. */
export function Card({ style, children, ...press }: TouchableScaleAnimatedProps) {
  const styles = useThemeStyles(createStyles);
  const box = [styles.card, style];
  if (!press.onPress) return <View style={box}>{children}</View>;
  return (
    <TouchableScaleAnimated {...press} style={box}>
      {children}
    </TouchableScaleAnimated>
  );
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
