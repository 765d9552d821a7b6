import { useContext } from 'react';
import {
  TouchableOpacity,
  type AccessibilityActionEvent,
  type GestureResponderEvent,
  type Insets,
  type TouchableOpacityProps,
} from 'react-native';

import { lastPress } from './lastPress';
import { RowActions, type RowAction } from './RowActions';

// Phones know its role only as `accessibilityRole`.
export interface TouchableProps extends Omit<TouchableOpacityProps, 'hitSlop' | 'role'> {
  /**
   * How far the touch area reaches beyond what is drawn, so that small controls are easy to hit. Where others stand
   * close beside, it must not reach over them.
   */
  touchMargin?: number | Insets;
}

/** What every button is made of. It dims the moment it is touched. */
export function Touchable({ touchMargin, onPress, ...touchableProps }: TouchableProps) {
  const actions = useContext(RowActions);
  const press = (event: GestureResponderEvent) => {
    Object.assign(lastPress, { button: event?.currentTarget, time: Date.now() });
    onPress?.(event);
  };
  return (
    <TouchableOpacity
      accessibilityRole="button"
      delayPressIn={0}
      hitSlop={touchMargin}
      {...(actions && offer(actions))}
      {...touchableProps}
      onPress={onPress && press}
    />
  );
}

const offer = (actions: readonly RowAction[]) => ({
  accessibilityActions: actions.map(({ text }) => ({ name: text, label: text })),
  onAccessibilityAction: ({ nativeEvent }: AccessibilityActionEvent) =>
    actions.find(({ text }) => text === nativeEvent.actionName)?.onPress(),
});
