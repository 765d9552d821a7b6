import { useRef } from 'react';
import type { View } from 'react-native';

/** On a phone a gesture that holds something keeps the finger from lists and tabs by itself. */
export function useKeepTouches(_isHeld: () => boolean) {
  return useRef<View>(null);
}
