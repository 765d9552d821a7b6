import { EnumAnalyticsEventType } from '@/core/analytics';
import { EnumCoinDetailRestApiTabs } from '@/core/enums';
import type { TCoinDetail } from '@/core/records';
import { RouteNames, type RouteName } from '@/core/routes';
import type { TextKey } from '@/i18n';

import { isPriced } from './isPriced';

export type CoinTabName = Extract<RouteName, `COIN_DETAIL__TAB_${string}`>;

type CoinTab = {
  name: CoinTabName;
  /** Among the texts of the coin screen. */
  label: (coin: TCoinDetail) => TextKey;
  isOffered: (coin: TCoinDetail) => boolean;
  /** Logged when somebody turns to the tab. */
  event?: EnumAnalyticsEventType;
};

const overview: CoinTab = {
  name: RouteNames.COIN_DETAIL__TAB_OVERVIEW,
  label: () => 'tab_label_overview',
  isOffered: ({ tabs }) => Boolean(tabs?.includes(EnumCoinDetailRestApiTabs.overview)),
  event: EnumAnalyticsEventType.COIN_DETAIL_SCREEN_TAB_OVERVIEW_CLICK,
};

/** In the order of the tab bar; `CoinDetailTabs` knows their screens. */
const coinTabs: CoinTab[] = [
  overview,
  {
    name: RouteNames.COIN_DETAIL__TAB_TOKEN_SALE,
    label: ({ hasFundingRounds }) => (hasFundingRounds ? 'tab_label_fundraising' : 'tab_label_token_sale'),
    isOffered: ({ tabs }) => Boolean(tabs?.includes(EnumCoinDetailRestApiTabs.ico)),
    event: EnumAnalyticsEventType.COIN_DETAIL_SCREEN_TAB_TOKEN_SALE_CLICK,
  },
  {
    name: RouteNames.COIN_DETAIL__TAB_VESTING,
    label: () => 'tab_label_vesting',
    isOffered: ({ tabs }) => Boolean(tabs?.includes(EnumCoinDetailRestApiTabs.vesting)),
  },
  {
    name: RouteNames.COIN_DETAIL__TAB_MARKETS,
    label: () => 'tab_label_markets',
    isOffered: ({ tabs }) => Boolean(tabs?.includes(EnumCoinDetailRestApiTabs.exchanges)),
    event: EnumAnalyticsEventType.COIN_DETAIL_SCREEN_TAB_MARKETS_CLICK,
  },
  {
    name: RouteNames.COIN_DETAIL__TAB_ANALYTICS,
    label: () => 'tab_label_analytics',
    isOffered: (coin) => isPriced(coin) && overview.isOffered(coin),
  },
  {
    name: RouteNames.COIN_DETAIL__TAB_TEAM,
    label: () => 'tab_label_team',
    isOffered: ({ tabs }) => Boolean(tabs?.includes(EnumCoinDetailRestApiTabs.team)),
  },
  {
    name: RouteNames.COIN_DETAIL__TAB_NEWS,
    label: () => 'tab_label_news',
    isOffered: ({ tabs }) => Boolean(tabs?.includes(EnumCoinDetailRestApiTabs.news)),
  },
];

/** The coin's tabs; the overview stands in for a coin that is offered none. */
export function tabsOf(coin: TCoinDetail) {
  const offered = coinTabs.filter(({ isOffered }) => isOffered(coin));
  return offered.length > 0 ? offered : [overview];
}
