export { findStackAndRoute } from './findStackAndRoute';
export { localeListKey, useCheckLocale } from './useCheckLocale';
export { useLocale } from './useLocale';
export { useLocaleConfig } from './useLocaleConfig';
export { useLocaleGlobal, type Translate } from './useLocaleGlobal';
export { useWords } from './useWords';
export type { TextKey } from './texts/TextKey';
