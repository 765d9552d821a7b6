import i18next, { changeLanguage } from 'i18next';
import { startTransition, useEffect, useState } from 'react';

import { MainController } from '@/controllers/MainController';
import { useController } from '@/controllers/useController';
import { EnumLanguages } from '@/core/enums';
import { changeTopicLanguage } from '@/core/pushTopics';
import type { LocaleEntry } from '@/core/records';
import { useGetRAppLanguage } from '@/core/store';

/** After this time English texts are better than an empty screen. */
const LONGEST_WAIT = 3000;

/**
 * Keeps the texts and the push topic in the language of the store. Settings of an old version hold none, and get English.
 * The root alone calls it: each caller moves the topics anew. Returns whether the first screen has its texts, so that
 * nobody sees it in English first.
 */
export function useLocaleConfig(languagesOnOffer: LocaleEntry[] | undefined) {
  const mainController = useController(MainController);
  const language = useGetRAppLanguage();
  const [hasTexts, setHasTexts] = useState(!language || language === i18next.language);

  useEffect(() => {
    if (!language) {
      mainController.setLanguage(EnumLanguages.en);
      return;
    }
    changeTopicLanguage(
      language,
      (languagesOnOffer ?? []).map(({ key }) => key),
    ).catch(() => {});
    const draw = () => startTransition(() => setHasTexts(true));
    if (i18next.language !== language) changeLanguage(language).then(draw, draw);
  }, [language, languagesOnOffer, mainController]);

  useEffect(() => {
    const timer = setTimeout(() => setHasTexts(true), LONGEST_WAIT);
    return () => clearTimeout(timer);
  }, []);

  return hasTexts;
}
