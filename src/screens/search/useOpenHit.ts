import { StackActions, useNavigation } from '@react-navigation/native';
import { Keyboard } from 'react-native';

import { GlobalSearchController } from '@/controllers/GlobalSearchController';
import { MainController } from '@/controllers/MainController';
import { useController } from '@/controllers/useController';
import { RGlobalSearchItemType as Kind } from '@/core/enums';
import type { TGlobalSearchHit } from '@/core/records';
import type { Pressed } from '@/core/routeParams';
import { RouteNames, type RouteName } from '@/core/routes';

type Target = { stack: RouteName; screen: RouteName; params: object };

const coin = (pressed: Pressed): Target => ({
  stack: RouteNames.COIN_DETAIL_STACK,
  screen: RouteNames.COIN_DETAIL__MAIN,
  params: { coinKey: pressed.key, pressed },
});
const tokenSale = (pressed: Pressed): Target => ({
  ...coin(pressed),
  params: { coinKey: pressed.key, pressed, initialTab: RouteNames.COIN_DETAIL__TAB_TOKEN_SALE },
});
const coinsOf =
  (screen: RouteName) =>
  ({ key }: Pressed): Target => ({ stack: RouteNames.COINS_CATEGORIES_STACK, screen, params: { slug: key } });

/** Where each kind of result leads; an exchange has its page on the web site. */
const targets: Partial<Record<Kind, (hit: Pressed) => Target>> = {
  [Kind.COIN]: coin,
  [Kind.DERIVATIVE]: coin,
  [Kind.TRENDING]: coin,
  [Kind.ICO]: tokenSale,
  [Kind.FUNDING]: tokenSale,
  [Kind.CATEGORIES]: coinsOf(RouteNames.COINS_CATEGORIES__CATEGORIES),
  [Kind.TAGS]: coinsOf(RouteNames.COINS_CATEGORIES__TAGS),
  [Kind.IDO_PLATFORM]: (pressed) => ({
    stack: RouteNames.LAUNCHPAD_DETAIL_STACK,
    screen: RouteNames.LAUNCHPAD_DETAIL__MAIN,
    params: { key: pressed.key, pressed },
  }),
  [Kind.FUNDS]: (pressed) => ({
    stack: RouteNames.FUND_DETAIL_STACK,
    screen: RouteNames.FUND_DETAIL,
    params: { slug: pressed.key, pressed },
  }),
};

/** Opens what was picked and remembers it among the recent picks. */
export function useOpenHit() {
  const navigation = useNavigation();
  const searchController = useController(GlobalSearchController);
  const mainController = useController(MainController);

  return (hit: TGlobalSearchHit) => {
    // The second tap of a double one finds the next screen already in front.
    if (!navigation.isFocused()) return;
    Keyboard.dismiss();
    searchController.updateSearchHistory(hit);

    const { key, searchType } = hit;
    if (searchType === Kind.EXCHANGE) {
      const slug = `exchanges/${encodeURIComponent(key)}`;
      return mainController.openOvalixSite({ slug, isInAppBrowser: true, screen: RouteNames.SEARCH__MAIN });
    }
    const target = targets[searchType]?.(hit);
    if (!target) return;
    const { stack, screen, params } = target;
    // Always a new screen: the same kind of list may lie open below the search.
    navigation.dispatch(StackActions.push(stack, { screen, params }));
  };
}
