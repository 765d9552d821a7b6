import type { ImageRequireSource } from 'react-native';

import { brands } from './brands';
import { icons } from './icons';
import { illustrations } from './illustrations';
import { marks } from './marks';

export type ImageName =
  keyof typeof icons | keyof typeof brands | keyof typeof marks | keyof typeof illustrations;

/** What the bundler gives for a packaged picture: the text of an icon, else a number on phones and an address in a browser. */
export type PackagedPicture = ImageRequireSource | { uri: string };

/**
 * The whole catalogue of the design, also the pictures that no screen draws yet, by the name under which screens ask
 * for them.
 */
export const images: Record<ImageName, PackagedPicture> = { ...icons, ...brands, ...marks, ...illustrations };

export const isBrand = (name: ImageName) => name in brands;

/** Single-colour pictures take the colour that the place of use gives them; all others keep their own. */
export const isTintable = (name: ImageName) => name in icons || isBrand(name);
