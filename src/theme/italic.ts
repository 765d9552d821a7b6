import type { TextStyle } from 'react-native';

import { italicFamily } from './fonts';

/** Phones don't slant the letters of a family: they have one of slanted letters. */
export const italic: TextStyle = { fontFamily: italicFamily };
