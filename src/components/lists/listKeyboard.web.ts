import { Keyboard } from 'react-native';

/** A browser would take every scrolling for a finger's, also when a list becomes shorter while somebody types. */
export const listKeyboard = {
  onTouchMove: () => Keyboard.dismiss(),
  keyboardShouldPersistTaps: 'handled',
} as const;
