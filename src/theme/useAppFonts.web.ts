/// <reference lib="dom.iterable" />
import regularCyrillic from '@fontsource/inter/files/inter-cyrillic-400-normal.woff2';
import mediumCyrillic from '@fontsource/inter/files/inter-cyrillic-500-normal.woff2';
import semiboldCyrillic from '@fontsource/inter/files/inter-cyrillic-600-normal.woff2';
import regularLatin from '@fontsource/inter/files/inter-latin-400-normal.woff2';
import mediumLatin from '@fontsource/inter/files/inter-latin-500-normal.woff2';
import semiboldLatin from '@fontsource/inter/files/inter-latin-600-normal.woff2';
import regularLatinExtended from '@fontsource/inter/files/inter-latin-ext-400-normal.woff2';
import mediumLatinExtended from '@fontsource/inter/files/inter-latin-ext-500-normal.woff2';
import semiboldLatinExtended from '@fontsource/inter/files/inter-latin-ext-600-normal.woff2';
import moneyEmoji from '@fontsource/noto-color-emoji/files/noto-color-emoji-3-400-normal.woff';
import cameraEmoji from '@fontsource/noto-color-emoji/files/noto-color-emoji-4-400-normal.woff';
import faceEmoji from '@fontsource/noto-color-emoji/files/noto-color-emoji-9-400-normal.woff';

import { fontFamily } from './fonts';

const alphabets = [
  {
    unicodeRange:
      'U+0000-00FF, U+0131, U+0152-0153, U+02BB-02BC, U+02C6, U+02DA, U+02DC, U+2000-206F, U+20AC, U+2122, U+2191, U+2193, U+2212',
    files: {
      [fontFamily.SFPROTEXTREGULAR]: regularLatin,
      [fontFamily.SFPROTEXTMEDIUM]: mediumLatin,
      [fontFamily.SFPROTEXTSEMIBOLD]: semiboldLatin,
    },
  },
  {
    unicodeRange: 'U+0100-02BA, U+1E00-1EFF, U+20A0-20AB, U+20AD-20C0',
    files: {
      [fontFamily.SFPROTEXTREGULAR]: regularLatinExtended,
      [fontFamily.SFPROTEXTMEDIUM]: mediumLatinExtended,
      [fontFamily.SFPROTEXTSEMIBOLD]: semiboldLatinExtended,
    },
  },
  {
    unicodeRange: 'U+0301, U+0400-045F, U+0490-0491, U+04B0-04B1, U+2116',
    files: {
      [fontFamily.SFPROTEXTREGULAR]: regularCyrillic,
      [fontFamily.SFPROTEXTMEDIUM]: mediumCyrillic,
      [fontFamily.SFPROTEXTSEMIBOLD]: semiboldCyrillic,
    },
  },
];

/** Every first screen needs these. Loaded at once, they spare it a second layout. */
const FIRST_FILES = [regularLatin, semiboldLatin];

// The browser loads any other file only when a text needs its letters, and uses the system's font until then.
for (const { unicodeRange, files } of alphabets) {
  for (const [family, address] of Object.entries(files)) {
    const face = new FontFace(family, `url("${address}")`, {
      unicodeRange,
      weight: '100 900',
      display: 'swap',
    });
    document.fonts.add(face);
    if (FIRST_FILES.includes(address)) face.load().catch(() => {});
  }
}

/** The emoji in the app's own texts. The package's smaller files hold them in a form that Chromium doesn't draw. */
const emoji = {
  'U+1F4B0, U+1F4B8': moneyEmoji,
  'U+1F4F8': cameraEmoji,
  'U+1F3FB, U+1F440, U+1F44C, U+1F64C, U+1F914': faceEmoji,
};
const SYSTEM_EMOJI = ['Apple Color Emoji', 'Segoe UI Emoji', 'Noto Color Emoji'].map(
  (name) => `local("${name}")`,
);

// Most systems have a font for them, and load no file.
for (const family of Object.values(fontFamily)) {
  for (const [unicodeRange, address] of Object.entries(emoji)) {
    const source = [...SYSTEM_EMOJI, `url("${address}")`].join();
    document.fonts.add(new FontFace(family, source, { unicodeRange, weight: '100 900', display: 'swap' }));
  }
}

export const useAppFonts = () => true;
