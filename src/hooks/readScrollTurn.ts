import type { NativeScrollEvent } from 'react-native';

export type ScrollPosition = Pick<NativeScrollEvent, 'contentOffset' | 'contentSize' | 'layoutMeasurement'>;

/** How long the tab bar takes to hide or to come back. */
export const TAB_BAR_MOVE_MS = 250;

const TURN_DISTANCE = 20;

/** Whether a list hides the tab bar (1) or shows it (0); undefined near the place where it last changed direction. */
export function readScrollTurn(scroll: ScrollPosition, turningPoint: number) {
  'worklet';
  const { y } = scroll.contentOffset;
  if (y > 0 && y + scroll.layoutMeasurement.height > scroll.contentSize.height) return undefined;
  if (y > 0 && y - turningPoint > TURN_DISTANCE) return 1;
  return turningPoint - y > TURN_DISTANCE ? 0 : undefined;
}

/** Whether a list stands less than a screen away from its end. */
export function isNearEnd({ contentOffset, contentSize, layoutMeasurement }: ScrollPosition) {
  'worklet';
  return contentSize.height - contentOffset.y < layoutMeasurement.height * 2;
}
