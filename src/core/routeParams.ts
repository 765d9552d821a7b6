import type {
  AlertTypesEnum,
  CoinIcoRoundsType,
  CrowdsaleStatus,
  EnumPortfolioType,
  LaunchpadDetailTabType,
  PlatformsType,
} from './enums';
import type {
  TEditedPriceAlert,
  TGamificationNotificationSettings,
  TImageSizes,
  TLink,
  TPortfolioManual,
  TPortfolioTracker,
  TPortfolioTrackerTransactionCoin,
  TShopItem,
  TTwitterSignInBody,
  TUserNotificationSettings,
  TWatchList,
} from './records';
import type { RouteName } from './routes';

/** Opens a screen inside the stack that a route stands for. */
export type NestedRoute = { screen?: RouteName; params?: object };

/** What a pressed row or card shows of a coin, a fund or a launchpad: the header of its page shows it at once. */
export type Pressed = {
  key: string;
  name?: string;
  symbol?: string;
  icon?: string | null;
  image?: string | TImageSizes;
  rank?: number;
};

/** `initialTab` is the tab on which the coin opens; `screen` changes the tab of a coin that is already open. */
type CoinDetailParams = {
  coinKey?: string;
  pressed?: Pressed;
  initialTab?: RouteName;
  screen?: RouteName;
};

/** Links of a coin, a fund or a launchpad, shown under the title. */
type LinksParams = { links?: TLink[]; title?: string };

type LaunchpadParams = { key: string; pressed?: Pressed };

type Params = {
  /** The address of a new account. */
  AUTH__SIGN_IN: { email: string } | undefined;
  AUTH__WEBVIEW_TWITTER: { onSubmit: (code: string) => void };
  AUTH__SIGN_UP_SET_EMAIL: { twitter: TTwitterSignInBody; screenFrom?: RouteName };
  AUTH__SIGN_UP_SET_EMAIL_CONFIRM: { twitter: TTwitterSignInBody; screenFrom?: RouteName };
  COIN_DETAIL_STACK: { screen: 'COIN_DETAIL__MAIN'; params: CoinDetailParams } | NestedRoute;
  COIN_DETAIL__MAIN: CoinDetailParams;
  COIN_DETAIL__LINKS: LinksParams;
  COIN_DETAIL__DESCRIPTION: { title?: string; html?: string };
  /** The view on which it opens. */
  COIN_DETAIL__VESTING_SCHEDULE_FULL_SCREEN: { scheduleType: 'table' | 'timeline' | 'chart' };
  COIN_DETAIL__TOKEN_SALE_CARDS_BY_TYPE: { type: CoinIcoRoundsType };
  COIN_DETAIL__CONVERTER_SELECT_COIN: {
    defaultCoinKey?: string;
    onSubmit: (key: string, type: 'fiat' | 'coin') => void;
  };
  TOKEN_SALES__LIST_SETTINGS: { status: CrowdsaleStatus };
  /** Lists one kind of portfolio, or both. */
  PORTFOLIO__LIST: { portfolioType?: EnumPortfolioType } | undefined;
  PORTFOLIO__RENAME: { portfolio: TPortfolioTracker | TPortfolioManual };
  PORTFOLIO_TRACKER__ADD_WALLET: { previousScreen?: RouteName } | undefined;
  PORTFOLIO_TRACKER__TRANSACTIONS_SELECT_COIN: { coins: TPortfolioTrackerTransactionCoin[] };
  LAUNCHPAD_DETAIL_STACK: { screen: 'LAUNCHPAD_DETAIL__MAIN'; params: LaunchpadParams } | NestedRoute;
  LAUNCHPAD_DETAIL__MAIN: LaunchpadParams;
  /** Each tab, and its filter, is for one kind of launchpad. */
  LAUNCHPAD__LIST_TAB_IDO: { type: PlatformsType };
  LAUNCHPAD__LIST_FILTERS: { type: PlatformsType };
  LAUNCHPAD_DETAIL__TAB_PAST: { type: LaunchpadDetailTabType };
  LAUNCHPAD_DETAIL__FILTER_LIST: { type: LaunchpadDetailTabType };
  CONTENT_CENTER__NEWS_DETAIL: { urlId: string };
  FUND_DETAIL: { slug: string; pressed?: Pressed };
  CONTENT_CENTER__ARTICLE_DETAIL: { slug: string };
  SETTINGS__SCAN_QR_CODE: { title?: string } | undefined;
  WATCHLIST_COINS__RENAME_WATCHLIST: { watchList: TWatchList };
  WATCHLIST_COINS__ADD_COINS: { watchList: TWatchList };
  EARN_HUB__REWARD_DETAIL: { reward: TShopItem };
  PORTFOLIO_MANUAL__HOLDING: { holdingKey: string };
  // Each of these hands back its values when it closes.
  NOTIFICATION_SETTINGS__PORTFOLIO_TRACKER: {
    onSubmit: (settings: Partial<TUserNotificationSettings>) => void;
  };
  NOTIFICATION_SETTINGS__EARN_HUB: { onSubmit: (settings: TGamificationNotificationSettings) => void };
  NOTIFICATION_SETTINGS__WATCHLIST: { onSubmit: (settings: Partial<TUserNotificationSettings>) => void };
  NOTIFICATION_SETTINGS__SELECT_SOUND: { selectedSound?: string; onSubmit: (file: string) => void };
  NOTIFICATION_SETTINGS__PORTFOLIO_WALLETS: {
    selectedWallets: number[];
    onSubmit: (walletIds: number[]) => void;
  };
  /** An activity, and the coin on the card that was pressed. */
  DROP_HUNTING__DETAIL: { key: string; pressed?: { name: string; symbol?: string; icon?: string } };
  /** The coin, and the alert if one is to be edited. */
  PRICE_ALERT_CREATE__CREATING: { key: string; data?: TEditedPriceAlert };
  PRICE_ALERT_CREATE__SELECT_TYPE: {
    selectedId: AlertTypesEnum;
    onPress: (chosen: { type: AlertTypesEnum }) => void;
  };
  /** The portfolio that takes the transaction. A first purchase has none: one is made for it. */
  PORTFOLIO_MANUAL__SELECT_COIN: { portfolioId?: number } | undefined;
  /** The same, with the coin of a new transaction, or the transaction to edit. */
  PORTFOLIO_MANUAL__TRANSACTION_ACTION: {
    portfolioId?: number;
    coinKey?: string;
    transaction?: { id: number };
  };
};

/** What each route takes. A route that isn't listed takes any record, which its own area describes. */
export type RouteParams = Omit<Record<RouteName, object | undefined>, keyof Params> & Params;

declare global {
  // The navigation toolkit looks for the routes of the app under this name.

  namespace ReactNavigation {
    // eslint-disable-next-line @typescript-eslint/no-empty-object-type
    interface RootParamList extends RouteParams {}
  }
}
