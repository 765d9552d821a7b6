import { SafeAreaView } from 'react-native-safe-area-context';

import { Header } from '@/components/layout/Header';
import { ScreenContainer } from '@/components/layout/ScreenContainer';
import { TopTabs } from '@/components/layout/TopTabs';
import { RouteNames } from '@/core/routes';
import { useLocale } from '@/i18n';
import { StyleGuide } from '@/theme';

import { CryptoTab } from './CryptoTab';
import { FiatTab } from './FiatTab';

/** The two currencies in which the app shows money. */
export function CurrencyTabs() {
  const { t } = useLocale();

  return (
    <ScreenContainer>
      <SafeAreaView edges={['top']} style={StyleGuide.commonStyles.fl1}>
        <Header left={{ goBack: true, title: t('header.title') }} />
        <TopTabs
          tabs={[
            {
              name: RouteNames.SETTINGS__MAIN_CURRENCY_TAB_FIAT,
              title: t('tabs.labels.fiat'),
              component: FiatTab,
            },
            {
              name: RouteNames.SETTINGS__MAIN_CURRENCY_TAB_CRYPTO,
              title: t('tabs.labels.crypto'),
              component: CryptoTab,
            },
          ]}
        />
      </SafeAreaView>
    </ScreenContainer>
  );
}
