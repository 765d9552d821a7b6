import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, type SharedValue } from 'react-native-reanimated';

import { type Colors, useThemeStyles } from '@/theme';

import { dotOffset } from './dotOffset';

interface PaginationDotItemProps {
  animValue: SharedValue<number>;
  index: number;
  length: number;
  /** How far the fill slides from one page to the next. */
  width?: number;
  wrapperStyle?: StyleProp<ViewStyle>;
  styles?: StyleProp<ViewStyle>;
}

/** A ring whose fill slides in with its page and out with the next one. */
export function PaginationDotItem({
  animValue,
  index,
  length,
  width = 10,
  wrapperStyle,
  styles: fillStyle,
}: PaginationDotItemProps) {
  const styles = useThemeStyles(createStyles);

  const ring = useAnimatedStyle(() => ({
    borderWidth: Math.abs(dotOffset(animValue.get(), index, length)),
  }));
  const fill = useAnimatedStyle(() => ({
    transform: [{ translateX: dotOffset(animValue.get(), index, length) * width }, { scale: 2 }],
  }));

  return (
    <Animated.View style={[styles.ring, wrapperStyle, ring]}>
      <Animated.View style={[styles.fill, fillStyle, fill]} />
    </Animated.View>
  );
}

/** The ring of a page that is far from sight. Nothing moves in it, which makes it cheap. */
export function RestingDot({ wrapperStyle }: Pick<PaginationDotItemProps, 'wrapperStyle'>) {
  const styles = useThemeStyles(createStyles);
  return <View style={[styles.ring, styles.empty, wrapperStyle]} />;
}

const createStyles = ({ faintText, strongBorder }: Colors) =>
  StyleSheet.create({
    ring: {
      width: 6,
      height: 6,
      margin: 4,
      borderRadius: 50,
      overflow: 'hidden',
      borderColor: strongBorder,
    },
    empty: { borderWidth: 1 },
    fill: {
      flex: 1,
      borderRadius: 50,
      backgroundColor: faintText,
    },
  });
