import type { ComponentType } from 'react';

import { lazyScreen } from '@/components/navigation/lazyScreen';
import { EnumAnalyticsEventType } from '@/core/analytics';
import { RouteNames } from '@/core/routes';
import type { TextKey } from '@/i18n';
import CoinsStack from '@/screens/coins/CoinsStack';
import HomeStack from '@/screens/home/HomeStack';
import type { ImageName } from '@/theme';

export type Tab = {
  name: 'TABS_HOME' | 'TABS_COINS' | 'TABS_PORTFOLIO' | 'TABS_WATCHLIST';
  component: ComponentType;
  icon: ImageName;
  label: TextKey;
  event: EnumAnalyticsEventType;
};

const portfolio = lazyScreen(async () => {
  const stack = await import('./PortfolioStack');
  await stack.preloadPortfolio();
  return stack;
});
const watchlist = lazyScreen(() => import('@/screens/watchlist/WatchListCoinsStack'));

export const preloadTabs = [portfolio.preload, watchlist.preload];

export const tabs: Tab[] = [
  {
    name: RouteNames.TABS_HOME,
    // Most people start here or on the coins: another script would keep them waiting.
    component: HomeStack,
    icon: 'tab_home',
    label: 'TABS.home',
    event: EnumAnalyticsEventType.TAB_CLICK_HOME,
  },
  {
    name: RouteNames.TABS_COINS,
    component: CoinsStack,
    icon: 'tab_coins',
    label: 'TABS.coins',
    event: EnumAnalyticsEventType.TAB_CLICK_COINS,
  },
  {
    name: RouteNames.TABS_PORTFOLIO,
    component: portfolio,
    icon: 'tab_portfolio',
    label: 'TABS.portfolio',
    event: EnumAnalyticsEventType.TAB_CLICK_PORTFOLIO,
  },
  {
    name: RouteNames.TABS_WATCHLIST,
    component: watchlist,
    icon: 'tab_watchlist',
    label: 'TABS.watchlist',
    event: EnumAnalyticsEventType.TAB_CLICK_WATCHLIST,
  },
];
