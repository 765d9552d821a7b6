import { useTranslation } from 'react-i18next';
import type { TextKey } from './texts/TextKey';
import './translations';

export type TextValues = Record<string, string | number | null | undefined>;
export type Translate = (key: TextKey, values?: TextValues) => string;

/** The texts of one namespace, whatever screen is shown. */
export function useLocaleGlobal({ screen }: { screen: string }) {
  const { t: translate } = useTranslation();
  const t: Translate = (key, values) => translate(`${screen}.${key}`, values);
  return { t };
}
