import type { KeyboardEvent } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import type { TouchableProps } from './Touchable';

/**
 * A browser knows no `hitSlop`: an unseen child that reaches beyond the touchable takes its place. And the
 * space key works on check boxes, tabs and the like as it does on buttons.
 */
export function Touchable({ touchMargin = 0, children, ...touchableProps }: TouchableProps) {
  const keyboard = { onKeyDownCapture: pressWithSpace };
  return (
    <TouchableOpacity accessibilityRole="button" delayPressIn={0} {...touchableProps} {...keyboard}>
      {children}
      {touchMargin > 0 && <View style={[styles.margin, { inset: -touchMargin }]} />}
    </TouchableOpacity>
  );
}

function pressWithSpace(event: KeyboardEvent<HTMLElement>) {
  const { currentTarget, target, key } = event;
  if (key !== ' ' || target !== currentTarget || currentTarget.tagName === 'BUTTON') return;
  event.preventDefault();
  currentTarget.click();
}

const styles = StyleSheet.create({ margin: { position: 'absolute' } });
