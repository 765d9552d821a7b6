import type { TCoinListItem } from '@/core/records';

import { findShownCoins, volumeInDollars } from './shownCoins';

const coin = (key: string, fields: Partial<TCoinListItem> = {}): TCoinListItem => ({
  key,
  name: key,
  symbol: key.slice(0, 3),
  price: { USD: 10 },
  ...fields,
});
const daily = (changePercent: number) => ({ changePercent: [{ period: 'H24' as const, changePercent }] });

const coins = [
  coin('alpha', { rank: 2, marketCap: 50, ...daily(1) }),
  coin('Beta', { rank: 1, marketCap: 900, ...daily(-5) }),
  coin('gamma', { volume24h: 7 }),
  coin('delta', { rank: 3, volume24h: 9, ...daily(20) }),
];
const keysOf = (question: Partial<Parameters<typeof findShownCoins>[0]>) =>
  findShownCoins({
    coins,
    query: '',
    sort: { value: 'priceChange', direction: 'DESC' },
    period: '24H',
    ...question,
  }).map(({ key }) => key);

test.each([
  ['priceChange', 'DESC', ['delta', 'alpha', 'Beta', 'gamma']],
  ['priceChange', 'ASC', ['Beta', 'alpha', 'delta', 'gamma']],
  ['rank', 'ASC', ['Beta', 'alpha', 'delta', 'gamma']],
  ['rank', 'DESC', ['delta', 'alpha', 'Beta', 'gamma']],
  ['name', 'ASC', ['alpha', 'Beta', 'delta', 'gamma']],
  ['marketCap', 'DESC', ['Beta', 'alpha', 'delta', 'gamma']],
] as const)('by %s %s, what is unknown comes last', (value, direction, keys) =>
  expect(keysOf({ sort: { value, direction } })).toEqual(keys),
);

test('what prices are shown in never changes', () => {
  expect(keysOf({ currency: 'del' })).toEqual(['alpha', 'delta', 'Beta', 'gamma']);
});

test('a loaded history decides over the own change of a coin, where it has two prices', () => {
  const history = { Beta: { prices: [1, 3] }, delta: { prices: [1] } };
  expect(keysOf({ history })).toEqual(['Beta', 'delta', 'alpha', 'gamma']);
});

test('the search looks at names and symbols, blanks alone find everything', () => {
  expect(keysOf({ query: 'BET' })).toEqual(['Beta']);
  expect(keysOf({ query: 'beta ' })).toEqual(['Beta']);
  expect(keysOf({ query: '  ' })).toHaveLength(4);
});

test('a volume without a price is unknown', () => {
  expect(volumeInDollars(coin('a', { volume24h: 3 }))).toBe(30);
  expect(volumeInDollars(coin('a', { volume24h: 3, price: {} }))).toBeUndefined();
});
