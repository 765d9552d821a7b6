import type { StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentType } from 'react';

import { lazyScreen } from '@/components/navigation/lazyScreen';
import {
  ScreenOptionsModal,
  ScreenOptionsModalFromBottom,
  ScreenOptionsSlideIOS,
} from '@/components/navigation/screenOptions';
import { RouteNames, type RouteName } from '@/core/routes';

import { TabNavigator } from './tabs/TabNavigator';

type RootScreen = {
  name: RouteName;
  component: ComponentType;
  options?: StackNavigationOptions | ((visit: { route: { params?: object } }) => StackNavigationOptions);
};

/** The settings come from the left edge, where their button is, unless a row of another screen opens them. */
const settingsOptions = ({ route }: { route: { params?: object } }): StackNavigationOptions => ({
  ...ScreenOptionsSlideIOS,
  gestureDirection: comesFromTheRight(route.params) ? 'horizontal' : 'horizontal-inverted',
});

function comesFromTheRight(stackParams: object | undefined) {
  const params = stackParams && 'params' in stackParams ? stackParams.params : undefined;
  return typeof params === 'object' && params !== null && 'isDirectionHorizontal' in params
    ? params.isDirectionHorizontal === true
    : false;
}

const coinDetail = lazyScreen(() => import('@/screens/coin-detail/CoinDetailStack'));

export const preloadCoinDetail = coinDetail.preload;

/** Every route of the root stack. The code of a feature is loaded when it is first opened. */
export const rootScreens: RootScreen[] = [
  {
    name: RouteNames.ONBOARDING_STACK,
    component: lazyScreen(() => import('@/screens/onboarding/OnboardingStack')),
  },
  { name: RouteNames.TABS_BOTTOM_STACK, component: TabNavigator },
  { name: RouteNames.AUTH_STACK, component: lazyScreen(() => import('@/screens/auth/AuthStack')) },
  {
    name: RouteNames.COINS_LIST__FILTERS,
    component: lazyScreen(() => import('@/screens/coins/CoinsSettingsStack')),
  },
  {
    name: RouteNames.SEARCH_STACK,
    component: lazyScreen(() => import('@/screens/search/SearchStack')),
    options: ScreenOptionsModal,
  },
  {
    name: RouteNames.SETTINGS_STACK,
    component: lazyScreen(() => import('@/screens/settings/SettingsStack')),
    options: settingsOptions,
  },
  {
    name: RouteNames.WATCHLIST_COINS_STACK,
    component: lazyScreen(() => import('@/screens/watchlist/WatchListCoinsStack')),
  },
  {
    name: RouteNames.COIN_DETAIL_STACK,
    component: coinDetail,
  },
  {
    name: RouteNames.MODAL_WATCHLIST_INTRO,
    component: lazyScreen(() => import('@/screens/watchlist/ModalWatchListIntro')),
    options: ScreenOptionsModalFromBottom,
  },
  {
    name: RouteNames.PRICE_ALERT_CREATE_STACK,
    component: lazyScreen(() => import('@/screens/price-alerts/PriceAlertCreateStack')),
  },
  {
    name: RouteNames.MODAL_PRICE_ALERT_UN_AUTH,
    component: lazyScreen(() => import('@/screens/price-alerts/ModalPriceAlertUnAuth')),
    options: ScreenOptionsModalFromBottom,
  },
  {
    name: RouteNames.TOKEN_SALES_STACK,
    component: lazyScreen(() => import('@/screens/fundraising/token-sales/TokenSalesStack')),
  },
  {
    name: RouteNames.COMMON_FILTER_STACK,
    component: lazyScreen(() => import('@/components/filters/CommonFiltersStack')),
  },
  {
    name: RouteNames.FUNDING_ROUNDS_STACK,
    component: lazyScreen(() => import('@/screens/fundraising/funding-rounds/FundingRoundsStack')),
  },
  {
    name: RouteNames.COIN_DETAIL_CHART_FULL_SCREEN,
    component: lazyScreen(() => import('@/screens/coin-detail/chart/FullScreenChart')),
    options: ScreenOptionsModal,
  },
  {
    name: RouteNames.PRICE_ALERTS_STACK,
    component: lazyScreen(() => import('@/screens/price-alerts/PriceAlertsStack')),
  },
  {
    name: RouteNames.NOTIFICATION_SETTINGS_STACK,
    component: lazyScreen(() => import('@/screens/notification-settings/NotificationSettingsStack')),
  },
  {
    name: RouteNames.EARN_HUB_STACK,
    component: lazyScreen(() => import('@/screens/earn-hub/GamificationStack')),
  },
  {
    name: RouteNames.CONTENT_CENTER_STACK,
    component: lazyScreen(() => import('@/screens/content-center/ContentCenterStack')),
  },
  {
    name: RouteNames.PORTFOLIO__LIST,
    component: lazyScreen(() => import('@/screens/portfolio/PortfolioList')),
  },
  {
    name: RouteNames.PORTFOLIO_TRACKER__WALLET_MANAGEMENT,
    component: lazyScreen(
      () => import('@/screens/portfolio-tracker/wallets/PortfolioTrackerWalletManagement'),
    ),
  },
  {
    name: RouteNames.PORTFOLIO_TRACKER__ADD_WALLET,
    component: lazyScreen(() => import('@/screens/portfolio-tracker/wallets/PortfolioTrackerAddWallet')),
  },
  {
    name: RouteNames.PORTFOLIO_TRACKER__ADD_WALLET_FIRST,
    component: lazyScreen(() => import('@/screens/portfolio-tracker/wallets/PortfolioTrackerAddFirstWallet')),
  },
  {
    name: RouteNames.PORTFOLIO_TRACKER__TRANSACTIONS_SELECT_COIN,
    component: lazyScreen(
      () => import('@/screens/portfolio-tracker/transactions/PortfolioTrackerTransactionSelectCoin'),
    ),
  },
  {
    name: RouteNames.PORTFOLIO__ADD_PORTFOLIO,
    component: lazyScreen(() => import('@/screens/portfolio/PortfolioAddPortfolio')),
  },
  {
    name: RouteNames.PORTFOLIO__RENAME,
    component: lazyScreen(() => import('@/screens/portfolio/PortfolioRename')),
  },
  {
    name: RouteNames.PORTFOLIO_MANUAL__HOLDING,
    component: lazyScreen(() => import('@/screens/portfolio-manual/holding/PortfolioManualHolding')),
  },
  {
    name: RouteNames.PORTFOLIO_MANUAL__TRANSACTION_ACTION,
    component: lazyScreen(() => import('@/screens/portfolio-manual/form/PortfolioManualTransactionAction')),
  },
  {
    name: RouteNames.PORTFOLIO_MANUAL__SELECT_COIN,
    component: lazyScreen(() => import('@/screens/portfolio-manual/PortfolioManualSelectCoin')),
  },
  {
    name: RouteNames.FUNDS_LIST_STACK,
    component: lazyScreen(() => import('@/screens/funds/list/FundsListStack')),
  },
  {
    name: RouteNames.FUND_DETAIL_STACK,
    component: lazyScreen(() => import('@/screens/funds/FundDetailStack')),
  },
  {
    name: RouteNames.TOKEN_UNLOCK_STACK,
    component: lazyScreen(() => import('@/screens/token-unlocks/VestingStack')),
  },
  {
    name: RouteNames.COINS_CATEGORIES_STACK,
    component: lazyScreen(() => import('@/screens/coins/CategoryDetailStack')),
  },
  {
    name: RouteNames.DROP_HUNTING_STACK,
    component: lazyScreen(() => import('@/screens/drop-hunting/DropHuntingStack')),
  },
  {
    name: RouteNames.LAUNCHPAD_STACK,
    component: lazyScreen(() => import('@/screens/launchpads/LaunchpadListStack')),
  },
  {
    name: RouteNames.LAUNCHPAD_DETAIL_STACK,
    component: lazyScreen(() => import('@/screens/launchpads/LaunchpadDetailStack')),
  },
  {
    name: RouteNames.LAUNCHPOOLS_STACK,
    component: lazyScreen(() => import('@/screens/fundraising/launchpools/LaunchpoolsStack')),
  },
  {
    name: RouteNames.NODE_SALE_STACK,
    component: lazyScreen(() => import('@/screens/fundraising/node-sales/NodeSalesStack')),
  },
];
