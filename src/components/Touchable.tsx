import { TouchableOpacity, type TouchableOpacityProps } from 'react-native';

import { TouchMargin } from './TouchMargin';

export interface TouchableProps extends Omit<TouchableOpacityProps, 'hitSlop'> {
  /** How far the touch area reaches beyond what is drawn, so that small controls are easy to hit. */
  touchMargin?: number;
}

/** A button of any look. It dims the moment it is touched. */
export function Touchable({ touchMargin = 0, children, ...touchableProps }: TouchableProps) {
  return (
    <TouchableOpacity accessibilityRole="button" delayPressIn={0} hitSlop={touchMargin} {...touchableProps}>
      {children}
      <TouchMargin size={touchMargin} />
    </TouchableOpacity>
  );
}
