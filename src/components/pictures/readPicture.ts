import type { ImageName } from '@/theme';

/** Phones read the app's own pictures beside JavaScript: none has to be read ahead. */
export const readPicture = async (_name: ImageName) => {};
