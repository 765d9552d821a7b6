import type { EnumNetworks } from '@/core/enums';
import type { TPortfolioTrackerHolding } from '@/core/records';

import { mergeHoldings, type HoldingsQuestion } from './mergeHoldings';
import { sortHoldings, type TPortfolioTrackerHoldingsSort } from './sortHoldings';

const holding = (
  name: string,
  quantity: number,
  USD: number | undefined = 1,
  network: EnumNetworks = 'ETH',
  before?: number,
): TPortfolioTrackerHolding => ({
  quantity,
  network,
  coin: {
    key: name.toLowerCase(),
    name,
    symbol: name.slice(0, 3),
    price: { USD },
    histPrices: { '24H': { USD: before } },
  },
});

const balance = {
  totalBalanceUSD: 0,
  wallets: {
    a: [holding('Bit Coin', 2), holding('Dust', 0.6), holding('Dust', 0.6, 1, 'BSC'), holding('Gone', 0)],
    b: [holding('Bit Coin', 3, 2, 'BSC'), holding('Unpriced', 5, NaN)],
  },
};

const merge = (question: Partial<HoldingsQuestion> = {}) =>
  mergeHoldings(balance, { threshold: 0, search: '', ...question });

test('each coin stands once, with what each wallet holds of it', () => {
  const [coin] = merge();
  expect(coin).toMatchObject({
    coin: { price: { USD: 2 } },
    quantity: 5,
    wallets: { a: [{ quantity: 2 }], b: [{ quantity: 3 }] },
  });
});

test.each<[string, Partial<HoldingsQuestion>, string[]]>([
  ['nothing is left out', {}, ['Bit Coin', 'Dust', 'Unpriced']],
  ['each holding is measured on its own', { threshold: 1 }, ['Bit Coin', 'Unpriced']],
  ['a wallet is hidden', { hiddenWallets: ['a'] }, ['Bit Coin', 'Unpriced']],
  ['a hidden wallet is looked at alone', { hiddenWallets: ['a'], wallet: 'a' }, ['Bit Coin', 'Dust']],
  ['a network is chosen', { networks: ['BSC'] }, ['Dust', 'Bit Coin']],
  ['no network is chosen', { networks: [] }, []],
  ['the search is blank', { search: '  ' }, ['Bit Coin', 'Dust', 'Unpriced']],
  ['a blank is part of the name', { search: 't C' }, ['Bit Coin']],
  ['a blank is not part of the name', { search: ' bit' }, []],
])('%s', (_, question, names) => {
  expect(merge(question).map(({ coin }) => coin.name)).toEqual(names);
});

test.each<[TPortfolioTrackerHoldingsSort, string, string]>([
  ['NAME', 'C b A ?', 'A b C ?'],
  ['HOLDING', 'b C A ?', 'A C b ?'],
  // The coin without a past has no change, which is neither great nor small.
  ['PRICE_CHANGE', 'A C b ?', 'C A b ?'],
])('%s in both directions, coins without a price last', (value, falling, rising) => {
  const rows = mergeHoldings(
    {
      totalBalanceUSD: 0,
      wallets: {
        a: [
          holding('?', 100, NaN),
          holding('A', 1, 2, 'ETH', 1),
          holding('b', 9, 1),
          holding('C', 3, 1, 'ETH', 2),
        ],
      },
    },
    { threshold: 0, search: '' },
  );
  const names = (direction: 'ASC' | 'DESC') =>
    sortHoldings(rows, { value, direction }, '24H')
      .map(({ coin }) => coin.name)
      .join(' ');
  expect([names('DESC'), names('ASC')]).toEqual([falling, rising]);
});
