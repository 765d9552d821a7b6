import { AlertTypesEnum } from '@/core/enums';

/** The types that the alert form offers, each with its picture in the image table. The form opens with the first. */
export const alertTypes = [
  { type: AlertTypesEnum.PriceExtRange, icon: 'alert_price_range' },
  { type: AlertTypesEnum.PriceAbove, icon: 'alert_moves_above' },
  { type: AlertTypesEnum.PriceBelow, icon: 'alert_moves_below' },
  { type: AlertTypesEnum.PriceChangeRel, icon: 'alert_price_change_percent' },
  { type: AlertTypesEnum.PriceChangeAbs, icon: 'alert_price_change_abs' },
  { type: AlertTypesEnum.UnusualVolume, icon: 'alert_unusual_volume' },
  { type: AlertTypesEnum.CoinComboAlert, icon: 'alert_coin_tracking' },
  { type: AlertTypesEnum.ATHReached, icon: 'alert_new_ath' },
] as const;
