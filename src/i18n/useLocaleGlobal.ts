import { useTranslation } from 'react-i18next';

import { COMMON } from './texts/COMMON.en';
import type { TextKey } from './texts/TextKey';
import './translations';

type TextValues = Record<string, string | number | null | undefined>;
export type Translate = (key: TextKey, values?: TextValues) => string;

/** The texts of one namespace, whatever screen is shown. The texts in `COMMON` needn't be in it. */
export function useLocaleGlobal({ screen }: { screen: string }) {
  const { t: translate } = useTranslation();
  const t: Translate = (key, values) => {
    const own = `${screen}.${key}`;
    return translate(key in COMMON ? [own, `COMMON.${key}`] : own, values);
  };
  return { t };
}
