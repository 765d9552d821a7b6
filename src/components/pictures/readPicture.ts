import type { ImageName } from '@/theme';

/** Phones read the app's own pictures without the JavaScript thread: none has to be read ahead. */
export const readPicture = async (_name: ImageName) => {};
