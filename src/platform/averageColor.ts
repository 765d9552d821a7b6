import { Image } from 'expo-image';

import { readHashColor, type Rgb } from './hashColor';

/** The average colour of a remote picture, without what is transparent. It fails when the picture can't be read. */
export const readAverageColor = async (uri: string): Promise<Rgb> =>
  // From an address that can't be read, an iPhone would never answer.
  readHashColor(await Image.generateThumbhashAsync(await Image.loadAsync(uri)));
