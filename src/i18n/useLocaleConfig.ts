import i18next, { changeLanguage } from 'i18next';
import { useEffect } from 'react';

import { MainController } from '@/controllers/MainController';
import { useController } from '@/controllers/useController';
import { EnumLanguages } from '@/core/enums';
import { changeTopicLanguage } from '@/core/pushTopics';
import type { LocaleEntry } from '@/core/records';
import { useGetRAppLanguage } from '@/core/store';

/**
 * Keeps the texts and the push topic in the language of the store, and chooses English when nobody has chosen yet.
 * The root alone calls it: each caller moves the topics anew.
 */
export function useLocaleConfig(languagesOnOffer: LocaleEntry[] | undefined) {
  const mainController = useController(MainController);
  const language = useGetRAppLanguage();

  useEffect(() => {
    if (!language) {
      mainController.setLanguage(EnumLanguages.en);
      return;
    }
    changeTopicLanguage(
      language,
      (languagesOnOffer ?? []).map(({ key }) => key),
    ).catch(() => {});
    if (i18next.language !== language) changeLanguage(language);
  }, [language, languagesOnOffer, mainController]);
}
