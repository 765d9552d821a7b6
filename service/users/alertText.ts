import { getCurrencySymbol } from '@/core/constants/currencySymbols';
import type { TPriceAlert, TPriceAlertBody } from '@/core/records';

import { market } from '../data/live';
import { tickersOf } from '../data/tickers';
import type { Sent } from '../Sent';
import { nextId } from './accounts';
import { coinRecord } from './coinPrices';

/** The currency of a price, as the alert's form shows it. For an alert on a pair, the pair decides. */
function unitOf({ coinKey, tickerId, currency }: TPriceAlertBody) {
  const coin = tickerId === undefined ? undefined : market().coin(coinKey);
  const pair = coin && tickersOf(market(), coin, 'spot').find(({ id }) => id === tickerId);
  return pair?.quote.symbol ?? getCurrencySymbol(currency);
}

/** The condition of an alert in words, as the alert list shows it. */
export function describeAlert(alert: TPriceAlertBody): string {
  const { alertType, value1, value2 } = alert;
  // All digits that somebody has typed, and the currency's sign always on the same line.
  const price = (value: number | null) =>
    `${unitOf(alert)}\u00a0${(value ?? 0).toLocaleString('en-US', { maximumFractionDigits: 20 })}`;
  switch (alertType) {
    case 'PRICE_EXT_RANGE':
      return `Price leaves the range from ${price(value1)} to ${price(value2)}`;
    case 'PRICE_ABOVE':
      return `Price moves above ${price(value1)}`;
    case 'PRICE_BELOW':
      return `Price moves below ${price(value1)}`;
    case 'PRICE_CHANGE_REL':
      return `Price changes by ${value1}%`;
    case 'PRICE_CHANGE_ABS':
      return `Price changes by ${price(value1)}`;
    case 'UNUSUAL_VOLUME':
      return `Volume grows by ${value1}%`;
    case 'COIN_COMBO_ALERT':
      return `Price changes by ${value1}%, or volume grows by ${value2}%`;
    case 'NEW_ATH_REACHED':
      return 'Price reaches a new all-time high';
    case 'PUMP_DUMP':
      return 'Price rises or falls sharply';
  }
}

/** An alert with what the service knows of its coin; nothing when it doesn't know the coin. */
export function withCoin(alert: TPriceAlertBody) {
  const coin = coinRecord(alert.coinKey);
  return (
    coin && {
      ...alert,
      coin: { image: coin.image, fullName: coin.name },
      conditionDesc: describeAlert(alert),
      customProperties: null,
    }
  );
}

export function newAlert(body: TPriceAlertBody, createdAt = new Date()): Sent<TPriceAlert> | undefined {
  const alert = withCoin(body);
  return alert && { ...alert, id: nextId(), isActive: true, createdAt: createdAt.toISOString() };
}
