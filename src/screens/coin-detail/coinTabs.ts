import { EnumAnalyticsEventType } from '@/core/analytics';
import { EnumCoinDetailRestApiTabs } from '@/core/enums';
import type { TCoinDetail } from '@/core/records';
import { RouteNames, type RouteName } from '@/core/routes';
import type { TextKey } from '@/i18n';

export type CoinTab = {
  name: RouteName;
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
const coinTabs: CoinTab[] = [overview];

/** The coin's tabs; the overview stands in for a coin that is offered none. */
export function tabsOf(coin: TCoinDetail) {
  const offered = coinTabs.filter(({ isOffered }) => isOffered(coin));
  return offered.length > 0 ? offered : [overview];
}
