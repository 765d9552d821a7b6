import { createContext } from 'react';

/** Tells of each press on a column of two keys whether it is the first or the second of two. */
export function createPressCount() {
  let press: 1 | 2 = 2;
  return () => (press = press === 1 ? 2 : 1);
}

/** Of a table. Its titles may be drawn twice, and a press counts for both. */
export const PressCount = createContext(createPressCount());
