import { useState } from 'react';
import { useWindowDimensions } from 'react-native';

import { measured } from './measured';

/** The measured size of a page. On Android the window's size includes the system's bars, above which the app ends. */
export function useRoom() {
  const [{ width, height }, setRoom] = useState<{ width: number; height: number }>(useWindowDimensions());
  return { width, height, onLayout: measured(setRoom) };
}
