import { ExchangeType } from '@/core/enums';
import type { TCoinTicker } from '@/core/records';

import { hasMarketsFilters, initialMarketsFilters, toTickersQuery } from './marketsFilters';
import { readTicker, writeSpread } from './readTicker';

const ticker: TCoinTicker = {
  id: 1,
  exchange: { name: 'Exchange' },
  baseSymbol: 'ETH',
  quoteSymbol: 'BTC',
  last: '0.05',
  lastUSD: 4000,
  high: 0.0625,
  low: 0.04,
};

test('a market is read as it is, or turned round for the coin that it is priced in', () => {
  const { toUSD, ...seenFromEther } = readTicker(ticker, 'ETH');
  expect(seenFromEther).toMatchObject({
    pair: 'ETH/BTC',
    symbol: 'BTC',
    last: 0.05,
    high: 0.0625,
    low: 0.04,
  });
  expect([toUSD(0.0625), toUSD(0.04)]).toEqual([5000, 3200]);

  const seenFromBitcoin = readTicker({ ...ticker, lastUSD: 80_000 }, 'BTC');
  expect(seenFromBitcoin).toMatchObject({ pair: 'ETH/BTC', symbol: 'ETH', last: 20, high: 25, low: 16 });
  expect([seenFromBitcoin.toUSD(25), seenFromBitcoin.toUSD(16)]).toEqual([100_000, 64_000]);
  expect(readTicker(ticker, 'btc').last).toBe(0.05);
});

test('unknown figures stay unknown, but for the price and the volume', () => {
  const { exchange, baseSymbol, quoteSymbol } = ticker;
  const { toUSD, ...figures } = readTicker({ id: 1, exchange, baseSymbol, quoteSymbol, high: '' }, 'ETH');
  expect(figures).toEqual({ pair: 'ETH/BTC', symbol: 'BTC', last: 0, lastUSD: 0, volumeUSD: 0 });
  expect(toUSD(1)).toBeUndefined();
});

test.each([
  [0, '<0.001%'],
  [0.0004, '<0.001%'],
  [1.23456, '1.235%'],
])('a spread of %d reads %s', (spread, text) => expect(writeSpread(spread)).toBe(text));

test.each([
  ['all markets', {}, { type: 'spot' }, false],
  ['those of one kind', { exchangeType: ExchangeType.DEX }, { type: 'spot', exchangeTypes: 'dex' }, true],
  ['futures', { exchangeType: ExchangeType.FUTURES }, { type: 'futures' }, true],
  ['a few exchanges', { exchanges: ['a', 'b'] }, { type: 'spot', exchangeKeys: ['a', 'b'] }, true],
  ['a range', { volume: { from: 0, to: 5 } }, { type: 'spot', volumeUSD24hTo: 5 }, true],
  ['a range from nothing', { spread: { from: 0 } }, { type: 'spot' }, false],
])('%s are asked for with their fields alone', (_name, chosen, query, isFiltered) => {
  const filters = { ...initialMarketsFilters, ...chosen };
  expect(toTickersQuery(filters)).toEqual(query);
  expect(hasMarketsFilters(filters)).toBe(isFiltered);
});
