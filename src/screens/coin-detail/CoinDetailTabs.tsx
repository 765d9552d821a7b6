import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { useRoute, type RouteProp } from '@react-navigation/native';
import { useRef, type ComponentType } from 'react';

import { analyticsLogEvent } from '@/core/analytics';
import type { TCoinDetail } from '@/core/records';
import type { RouteParams } from '@/core/routeParams';
import type { RouteName } from '@/core/routes';
import { useMaterialTopTabNavigatorStyle } from '@/hooks/useMaterialTopTabNavigatorStyle';
import { useLocaleGlobal } from '@/i18n';

import { tabsOf } from './coinTabs';
import { CoinDetailOverview } from './overview/CoinDetailOverview';

const Tabs = createMaterialTopTabNavigator();

const screens: Partial<Record<RouteName, ComponentType>> = {
  COIN_DETAIL__TAB_OVERVIEW: CoinDetailOverview,
};

export function CoinDetailTabs({ coin }: { coin: TCoinDetail }) {
  const { t } = useLocaleGlobal({ screen: 'COIN_DETAIL.MAIN' });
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

  /** The navigator also reports the tab that it opens on, and changes that leave the tab as it is. */
  const logTab = (name: string | undefined) => {
    const hasTurned = shownTab.current !== undefined && shownTab.current !== name;
    shownTab.current = name;
    if (hasTurned) analyticsLogEvent(tabs.find((tab) => tab.name === name)?.event, [coin.name]);
  };

  return (
    <Tabs.Navigator
      initialRouteName={tabs.find(({ name }) => name === params?.initialTab)?.name}
      screenOptions={screenOptions}
      screenListeners={{ state: ({ data: { state } }) => logTab(state.routes[state.index]?.name) }}
    >
      {tabs.map(({ name, label }) => (
        <Tabs.Screen
          key={name}
          name={name}
          component={screens[name] ?? CoinDetailOverview}
          options={{ title: t(label(coin)) }}
        />
      ))}
    </Tabs.Navigator>
  );
}
