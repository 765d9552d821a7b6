import { useNavigation } from '@react-navigation/native';

import { BlockButton } from '@/components/controls/BlockButton';
import { SettingsSwitch } from '@/components/controls/SettingsSwitch';
import { MainController } from '@/controllers/MainController';
import { useController } from '@/controllers/useController';
import { RouteNames, type RouteName } from '@/core/routes';
import {
  useGetRAppCurrencyCrypto,
  useGetRAppCurrencyFiat,
  useGetRAppDefaultLanding,
  useGetRAppIsFontScale,
  useGetRAppLanguage,
  useGetRAppSchemaIsDark,
} from '@/core/store';
import { useLanguages } from '@/hooks/useLanguages';
import { useLocale } from '@/i18n';

import { BlockView } from './BlockView';

/** How the app looks and where it opens. Its texts are those of the screen that shows the card. */
export function SettingsBlock({ isHideLabel = false }: { isHideLabel?: boolean }) {
  const navigation = useNavigation();
  const { t } = useLocale();
  const mainController = useController(MainController);
  const { data: languages } = useLanguages();
  const language = useGetRAppLanguage();
  const fiat = useGetRAppCurrencyFiat();
  const crypto = useGetRAppCurrencyCrypto();
  const isDark = useGetRAppSchemaIsDark();
  const isFontScale = useGetRAppIsFontScale();
  const landing = landingLabels[useGetRAppDefaultLanding()];

  const openSetting = (screen: RouteName) =>
    navigation.navigate(RouteNames.SETTINGS_STACK, { screen, params: { isDirectionHorizontal: true } });
  const toggleScheme = () => (isDark ? mainController.setLightSchema() : mainController.setDarkSchema());

  return (
    <BlockView label={isHideLabel ? undefined : t('settings')}>
      <BlockButton
        icon="language"
        title={t('language')}
        right={{ text: languages?.find(({ key }) => key === language)?.name, icon: 'arrow' }}
        onPress={() => openSetting(RouteNames.SETTINGS__SELECT_LANGUAGE)}
      />
      <BlockButton
        icon="currency"
        title={t('main_currency')}
        right={{ text: `${fiat.symbol} / ${crypto.symbol}`, icon: 'arrow' }}
        onPress={() => openSetting(RouteNames.SETTINGS__MAIN_CURRENCY)}
      />
      <BlockButton
        icon="dark_mode"
        title={t('dark_mode')}
        rightRenderFunction={() => (
          <SettingsSwitch label={t('dark_mode')} value={isDark} onChange={toggleScheme} />
        )}
      />
      <BlockButton
        icon="default_landing"
        title={t('default_landing')}
        right={{ text: t(`default_landing_labels.${landing}`), icon: 'arrow' }}
        onPress={() => openSetting(RouteNames.SETTINGS__SELECT_DEFAULT_LANDING)}
      />
      <BlockButton
        icon="settings_notification"
        title={t('notifications')}
        right={{ icon: 'arrow' }}
        onPress={() => navigation.navigate(RouteNames.NOTIFICATION_SETTINGS_STACK)}
      />
      <BlockButton
        icon="white_paper"
        title={t('font_scale')}
        rightRenderFunction={() => (
          <SettingsSwitch
            label={t('font_scale')}
            value={isFontScale}
            onChange={() => mainController.toggleIsFontScale()}
          />
        )}
      />
    </BlockView>
  );
}

const landingLabels = {
  TABS_HOME: 'home',
  TABS_COINS: 'coins',
  TABS_PORTFOLIO: 'portfolio',
  TABS_WATCHLIST: 'watchlist',
} as const;
