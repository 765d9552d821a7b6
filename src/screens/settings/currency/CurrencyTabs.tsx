import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { useWindowDimensions } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Header } from '@/components/layout/Header';
import { PagerFrame } from '@/components/layout/PagerFrame';
import { ScreenContainer } from '@/components/layout/ScreenContainer';
import { RouteNames } from '@/core/routes';
import { useMaterialTopTabNavigatorStyle } from '@/hooks/useMaterialTopTabNavigatorStyle';
import { useLocale } from '@/i18n';
import { StyleGuide } from '@/theme';

import { CryptoTab } from './CryptoTab';
import { FiatTab } from './FiatTab';

const Tabs = createMaterialTopTabNavigator();

/** The two currencies in which the app shows money. */
export function CurrencyTabs() {
  const { t } = useLocale();
  const { width } = useWindowDimensions();
  const { screenOptions } = useMaterialTopTabNavigatorStyle({
    screenOptions: { lazy: true, tabBarBounces: true, tabBarItemStyle: { width: width / 2 } },
  });

  return (
    <ScreenContainer>
      <SafeAreaView edges={['top']} style={StyleGuide.commonStyles.fl1}>
        <Header left={{ goBack: true, title: t('header.title') }} />
        <PagerFrame>
          <Tabs.Navigator screenOptions={screenOptions} initialLayout={{ width }}>
            <Tabs.Screen
              name={RouteNames.SETTINGS__MAIN_CURRENCY_TAB_FIAT}
              component={FiatTab}
              options={{ title: t('tabs.labels.fiat') }}
            />
            <Tabs.Screen
              name={RouteNames.SETTINGS__MAIN_CURRENCY_TAB_CRYPTO}
              component={CryptoTab}
              options={{ title: t('tabs.labels.crypto') }}
            />
          </Tabs.Navigator>
        </PagerFrame>
      </SafeAreaView>
    </ScreenContainer>
  );
}
