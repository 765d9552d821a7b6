import type { KeyboardEvent } from 'react';
import { StyleSheet, TouchableOpacity, View, type Insets, type ViewStyle } from 'react-native';

import type { TouchableProps } from './Touchable';

/**
 * A browser knows no `hitSlop`: an unseen child that reaches beyond the touchable takes its place. And the
 * space key works on check boxes, tabs and the like as it does on buttons.
 */
export function Touchable({ touchMargin, children, ...touchableProps }: TouchableProps) {
  const keyboard = { onKeyDownCapture: pressWithSpace };
  return (
    <TouchableOpacity accessibilityRole="button" delayPressIn={0} {...touchableProps} {...keyboard}>
      {children}
      {touchMargin ? <View style={[styles.margin, reachBeyond(touchMargin)]} /> : null}
    </TouchableOpacity>
  );
}

function reachBeyond(margin: number | Insets): ViewStyle {
  if (typeof margin === 'number') return { inset: -margin };
  const { top = 0, right = 0, bottom = 0, left = 0 } = margin;
  return { top: -top, right: -right, bottom: -bottom, left: -left };
}

function pressWithSpace(event: KeyboardEvent<HTMLElement>) {
  const { currentTarget, target, key } = event;
  if (key !== ' ' || target !== currentTarget || currentTarget.tagName === 'BUTTON') return;
  event.preventDefault();
  currentTarget.click();
}

const styles = StyleSheet.create({ margin: { position: 'absolute' } });
