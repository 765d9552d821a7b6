import type { HostInstance } from 'react-native';

/** The button of the last press, for phones don't tell what a screen reader was at. */
export const lastPressed: { current?: HostInstance } = {};
