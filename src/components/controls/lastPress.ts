import type { HostInstance } from 'react-native';

/** The last press of a button, for phones don't tell what a screen reader was at. */
export const lastPress: { button?: HostInstance; time: number } = { time: 0 };
