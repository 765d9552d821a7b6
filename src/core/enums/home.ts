import type { ValueOf } from './valueOf';

/** The second market widget of the home screen; the number is stored on the device. */
export const EnumHomeMarketWidgetType = {
  altcoin_index: 0,
  market_cap: 1,
  btc_dominance: 2,
} as const;
export type EnumHomeMarketWidgetType = ValueOf<typeof EnumHomeMarketWidgetType>;

export const enumAdBannerType = {
  'header app': 'header app',
  'button app': 'button app',
} as const;
export type enumAdBannerType = ValueOf<typeof enumAdBannerType>;

/** A story opens a screen of the app or a page outside it. */
export const EnumStoryActionType = {
  app: 'app',
  web: 'web',
} as const;
export type EnumStoryActionType = ValueOf<typeof EnumStoryActionType>;
