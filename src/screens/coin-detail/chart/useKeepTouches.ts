import { useRef } from 'react';
import type { View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';

/** On a phone the gesture that holds the cursor keeps the finger from lists and tabs by itself. */
export function useKeepTouches(_heldPoint: SharedValue<number>) {
  return useRef<View>(null);
}
