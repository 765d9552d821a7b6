export { findStackAndRoute } from './findStackAndRoute';
export { localeListKey, useCheckLocale } from './useCheckLocale';
export { useLocale } from './useLocale';
export { useLocaleGlobal, type TextValues, type Translate } from './useLocaleGlobal';
export type { TextKey } from './texts/TextKey';
