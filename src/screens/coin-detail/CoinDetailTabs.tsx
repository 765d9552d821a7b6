import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { useRoute, type RouteProp } from '@react-navigation/native';
import { useEffect, useRef, type ComponentType } from 'react';
import { useWindowDimensions } from 'react-native';

import { PagerFrame } from '@/components/layout/PagerFrame';
import { lazyScreen } from '@/components/navigation/lazyScreen';
import { preloadInTurn } from '@/components/navigation/preloadInTurn';
import { ScreenLoader } from '@/components/navigation/ScreenLoader';
import { analyticsLogEvent } from '@/core/analytics';
import type { TCoinDetail } from '@/core/records';
import type { RouteParams } from '@/core/routeParams';
import { useMaterialTopTabNavigatorStyle } from '@/hooks/useMaterialTopTabNavigatorStyle';
import { useLocaleGlobal } from '@/i18n';

import { tabsOf, type CoinTabName } from './coinTabs';
import { CoinDetailOverview } from './overview/CoinDetailOverview';

const Tabs = createMaterialTopTabNavigator();

/** Their code comes while the first tab is read. */
const lateTabs = {
  COIN_DETAIL__TAB_TOKEN_SALE: lazyScreen(() => import('./token-sale/CoinDetailTokenSale')),
  COIN_DETAIL__TAB_VESTING: lazyScreen(() => import('./vesting/CoinDetailVesting')),
  COIN_DETAIL__TAB_MARKETS: lazyScreen(() => import('./markets/CoinDetailMarkets')),
  COIN_DETAIL__TAB_ANALYTICS: lazyScreen(() => import('./analytics/CoinDetailAnalytics')),
  COIN_DETAIL__TAB_TEAM: lazyScreen(() => import('./team/CoinDetailTeam')),
  COIN_DETAIL__TAB_NEWS: lazyScreen(() => import('./news/CoinDetailNews')),
};
const screens: Record<CoinTabName, ComponentType> = {
  COIN_DETAIL__TAB_OVERVIEW: CoinDetailOverview,
  ...lateTabs,
};

export function CoinDetailTabs({ coin }: { coin: TCoinDetail }) {
  const { t } = useLocaleGlobal({ screen: 'COIN_DETAIL.MAIN' });
  // Known from the start, the width needn't be measured before the first tab is drawn.
  const { width } = useWindowDimensions();
  const { params } = useRoute<RouteProp<RouteParams, 'COIN_DETAIL__MAIN'>>();
  const { screenOptions } = useMaterialTopTabNavigatorStyle({
    screenOptions: {
      lazy: true,
      tabBarScrollEnabled: true,
      tabBarBounces: true,
      tabBarItemStyle: { width: 'auto', minWidth: 66, paddingHorizontal: 8 },
    },
  });
  const tabs = tabsOf(coin);
  const shownTab = useRef<string>(undefined);

  useEffect(() => void preloadInTurn(Object.values(lateTabs).map(({ preload }) => preload)), []);

  /** The navigator also reports the tab that it opens on, and changes that leave the tab as it is. */
  const logTab = (name: string | undefined) => {
    const hasTurned = shownTab.current !== undefined && shownTab.current !== name;
    shownTab.current = name;
    if (hasTurned) analyticsLogEvent(tabs.find((tab) => tab.name === name)?.event, [coin.name]);
  };

  return (
    <PagerFrame>
      <Tabs.Navigator
        initialRouteName={tabs.find(({ name }) => name === params?.initialTab)?.name}
        initialLayout={{ width }}
        screenOptions={screenOptions}
        screenLayout={ScreenLoader}
        screenListeners={{
          state: ({ data: { state } }) => logTab(state.routes[state.index]?.name),
        }}
      >
        {tabs.map(({ name, label }) => (
          <Tabs.Screen key={name} name={name} component={screens[name]} options={{ title: t(label(coin)) }} />
        ))}
      </Tabs.Navigator>
    </PagerFrame>
  );
}
