import type { ImageRequireSource } from 'react-native';

import { brands } from './brands';
import { icons } from './icons';
import { illustrations } from './illustrations';
import { marks } from './marks';

export type ImageName =
  keyof typeof icons | keyof typeof brands | keyof typeof marks | keyof typeof illustrations;

/** The text of an icon; of any other packaged picture a number on phones and an address in a browser. */
export type PackagedPicture = string | ImageRequireSource | { uri: string };

/** An icon comes as a module that exports its text, except for our own, which come like any other picture. */
const texts: Record<string, PackagedPicture> = Object.fromEntries(
  Object.entries(icons).map(([name, icon]) => [name, icon.default ?? icon]),
);

/**
 * The whole catalogue of the design, also the pictures that no screen draws yet, by the name under which screens ask
 * for them.
 */
export const images: Record<ImageName, PackagedPicture> = {
  ...icons,
  ...texts,
  ...brands,
  ...marks,
  ...illustrations,
};

export const isBrand = (name: ImageName) => name in brands;

/** Single-colour pictures take the colour that the place of use gives them; all others keep their own. */
export const isTintable = (name: ImageName) => name in icons || isBrand(name);
