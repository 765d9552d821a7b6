import type { ValueOf } from './valueOf';

/** What a push message opens. */
export const enumNotificationTypes = {
  priceAlert: 'priceAlert',
  webview: 'webview',
  gamificationDaily: 'gamificationDaily',
  coinDetail: 'coinDetail',
  content_news_detail: 'content_news_detail',
  content_article_detail: 'content_article_detail',
  coinDetailVesting: 'coinDetailVesting',
  dropHuntingDetail: 'dropHuntingDetail',
} as const;
export type enumNotificationTypes = ValueOf<typeof enumNotificationTypes>;

export const AlertTypesEnum = {
  PumpDump: 'PUMP_DUMP',
  PriceExtRange: 'PRICE_EXT_RANGE',
  PriceAbove: 'PRICE_ABOVE',
  PriceBelow: 'PRICE_BELOW',
  PriceChangeRel: 'PRICE_CHANGE_REL',
  PriceChangeAbs: 'PRICE_CHANGE_ABS',
  UnusualVolume: 'UNUSUAL_VOLUME',
  CoinComboAlert: 'COIN_COMBO_ALERT',
  ATHReached: 'NEW_ATH_REACHED',
} as const;
export type AlertTypesEnum = ValueOf<typeof AlertTypesEnum>;

/** The market news that every device may listen to. */
export const ENUM_NOTIFICATIONS_TOPICS = {
  altcoin_index: 'altcoin_index',
  coin_ath_and_price_change: 'coin_ath_and_price_change',
} as const;
export type ENUM_NOTIFICATIONS_TOPICS = ValueOf<typeof ENUM_NOTIFICATIONS_TOPICS>;
