import { View } from 'react-native';

import { ActivityIndicatorComponent } from '@/components/layout/ActivityIndicatorComponent';
import { FormPage } from '@/components/layout/FormPage';
import { Faces } from '@/components/loaded/Faces';
import { MainController } from '@/controllers/MainController';
import { useController } from '@/controllers/useController';
import { useGetRAppLanguage } from '@/core/store';
import { useLanguages } from '@/hooks/useLanguages';
import { useLocale } from '@/i18n';

import { ChoiceRow } from './ChoiceRow';

/** Chooses among the languages that the service offers. It stays open: its own words show the new one. */
export function SelectLanguage() {
  const { t } = useLocale();
  const mainController = useController(MainController);
  const language = useGetRAppLanguage();
  const languages = useLanguages();

  return (
    <FormPage title={t('header.title')}>
      <Faces of={languages} skeleton={<ActivityIndicatorComponent wrapper={{ type: 'absolute' }} />} isPart>
        {(known) => (
          <View accessibilityRole="radiogroup" aria-label={t('header.title')}>
            {known.map(({ key, name }) => (
              <ChoiceRow
                key={key}
                title={name}
                isSelected={key === language}
                onPress={() => mainController.setLanguage(key)}
              />
            ))}
          </View>
        )}
      </Faces>
    </FormPage>
  );
}
