import type { StyleProp, ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { Touchable, type TouchableProps } from './Touchable';

export interface TouchableScaleAnimatedProps extends Omit<TouchableProps, 'style' | 'activeOpacity'> {
  /** Scale of the content while it is pressed. */
  activeScale?: number;
  /** Milliseconds of each change of scale. */
  transitionDuration?: number;
  /** Style of the box that holds the children. */
  style?: StyleProp<ViewStyle>;
}

/** Cards and rows that shrink a little under the finger. */
export function TouchableScaleAnimated({
  activeScale = 0.95,
  transitionDuration = 200,
  disabled = false,
  style,
  children,
  onPressIn,
  onPressOut,
  ...touchableProps
}: TouchableScaleAnimatedProps) {
  const scale = useSharedValue(1);
  const scaleStyle = useAnimatedStyle(() => ({ transform: [{ scale: disabled ? 1 : scale.get() }] }));
  const scaleTo = (value: number) => scale.set(withTiming(value, { duration: transitionDuration }));

  return (
    <Touchable
      {...touchableProps}
      activeOpacity={1}
      disabled={disabled}
      onPressIn={(event) => {
        scaleTo(activeScale);
        onPressIn?.(event);
      }}
      onPressOut={(event) => {
        scaleTo(1);
        onPressOut?.(event);
      }}
    >
      <Animated.View style={scaleStyle}>
        <Animated.View style={style}>{children}</Animated.View>
      </Animated.View>
    </Touchable>
  );
}
