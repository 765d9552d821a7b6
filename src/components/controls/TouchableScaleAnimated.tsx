import { useState } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { Scaled } from '@/components/pictures/Scaled';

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
  const [isPressed, setIsPressed] = useState(false);

  return (
    <Touchable
      {...touchableProps}
      activeOpacity={1}
      disabled={disabled}
      onPressIn={(event) => {
        setIsPressed(true);
        onPressIn?.(event);
      }}
      onPressOut={(event) => {
        setIsPressed(false);
        onPressOut?.(event);
      }}
    >
      <Scaled scale={isPressed && !disabled ? activeScale : 1} duration={transitionDuration}>
        <View style={style}>{children}</View>
      </Scaled>
    </Touchable>
  );
}
