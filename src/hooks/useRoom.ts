import { useState } from 'react';
import { useWindowDimensions } from 'react-native';

import { measured } from './measured';

/** The size of a page, for what is turned on it. Android's bars belong to the window, but the app ends above them. */
export function useRoom() {
  const [{ width, height }, setRoom] = useState<{ width: number; height: number }>(useWindowDimensions());
  return { width, height, onLayout: measured(setRoom) };
}
