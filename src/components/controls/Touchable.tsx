import { TouchableOpacity, type Insets, type TouchableOpacityProps } from 'react-native';

export interface TouchableProps extends Omit<TouchableOpacityProps, 'hitSlop'> {
  /**
   * How far the touch area reaches beyond what is drawn, so that small controls are easy to hit. Where others stand
   * close beside, it must not reach over them.
   */
  touchMargin?: number | Insets;
}

/** The ground of every button. It dims the moment it is touched. */
export function Touchable({ touchMargin, ...touchableProps }: TouchableProps) {
  return (
    <TouchableOpacity accessibilityRole="button" delayPressIn={0} hitSlop={touchMargin} {...touchableProps} />
  );
}
