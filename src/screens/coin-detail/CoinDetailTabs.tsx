import { useRoute, type RouteProp } from '@react-navigation/native';
import { useEffect, type ComponentType } from 'react';

import { TopTabs } from '@/components/layout/TopTabs';
import { lazyScreen } from '@/components/navigation/lazyScreen';
import { preloadInTurn } from '@/components/navigation/preloadInTurn';
import { analyticsLogEvent } from '@/core/analytics';
import type { TCoinDetail } from '@/core/records';
import type { RouteParams } from '@/core/routeParams';
import { useLocaleGlobal } from '@/i18n';

import { tabsOf, type CoinTabName } from './coinTabs';
import { CoinDetailOverview } from './overview/CoinDetailOverview';

/** Their code is loaded while somebody reads the first tab. */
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
  const { params } = useRoute<RouteProp<RouteParams, 'COIN_DETAIL__MAIN'>>();
  const tabs = tabsOf(coin);

  useEffect(() => void preloadInTurn(Object.values(lateTabs).map(({ preload }) => preload)), []);

  return (
    <TopTabs
      isScrolled
      initialTab={params?.initialTab}
      tabs={tabs.map(({ name, label }) => ({ name, title: t(label(coin)), component: screens[name] }))}
      onTurn={(index) => analyticsLogEvent(tabs[index]?.event, [coin.name])}
    />
  );
}
