import type { TextStyle } from 'react-native';

/** Browsers slant the letters of any family. */
export const italic: TextStyle = { fontStyle: 'italic' };
