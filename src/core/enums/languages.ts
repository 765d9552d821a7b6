import type { ValueOf } from './valueOf';

export const EnumLanguage = {
  EN: 'en',
} as const;
export type EnumLanguage = ValueOf<typeof EnumLanguage>;

/** Languages whose texts the app ships. */
export const EnumLanguages = {
  en: 'en',
  ru: 'ru',
} as const;
export type EnumLanguages = ValueOf<typeof EnumLanguages>;
