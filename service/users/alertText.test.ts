import type { TPriceAlertBody } from '@/core/records';

import { market } from '../data/live';
import { tickersOf } from '../data/tickers';
import { describeAlert } from './alertText';

const alert: TPriceAlertBody = {
  coinKey: 'ethereum',
  alertType: 'PRICE_ABOVE',
  value1: 9_000_000,
  value2: null,
  currency: 'USD',
  deliveryTg: false,
  deliveryMail: false,
  deliveryPush: true,
};

test('a price is written to be read, with all of its digits', () => {
  expect(describeAlert(alert)).toBe('Price moves above $\u00a09,000,000');
  expect(describeAlert({ ...alert, value1: 0.3, currency: 'BTC' })).toBe('Price moves above Ƀ\u00a00.3');
  expect(describeAlert({ ...alert, value1: 0.00001234 })).toBe('Price moves above $\u00a00.00001234');
});

test('what a pair is traded for counts, whatever the alert was begun with', () => {
  const ethereum = market().coin('ethereum');
  const pairs = ethereum ? tickersOf(market(), ethereum, 'spot') : [];
  const pairWith = (symbol: string) => pairs.find(({ quote }) => quote.symbol === symbol)?.id;
  const on = (tickerId: number | undefined, currency: 'USD' | 'BTC') =>
    describeAlert({ ...alert, value1: 0.03, currency, tickerId });
  expect(on(pairWith('BTC'), 'USD')).toBe('Price moves above BTC\u00a00.03');
  expect(on(pairWith('USDT'), 'BTC')).toBe('Price moves above USDT\u00a00.03');
});
