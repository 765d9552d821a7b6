import type { TPortfolioTrackerTransaction } from '@/core/records';

import { getModifiedTransactions } from './getModifiedTransactions';

const OWN = '0xAbC';
const NOON = new Date(2024, 2, 5, 12).getTime();

const coinOf = (key: string) => ({ key, name: key, symbol: key.toUpperCase() });

/** A coin received for a dollar a unit, unless a test says otherwise. */
const transfer = (fields: Partial<TPortfolioTrackerTransaction> = {}): TPortfolioTrackerTransaction => ({
  hash: '0x1',
  network: 'ETH',
  timestamp: NOON,
  from: { address: '0xother' },
  to: { address: OWN },
  coin: coinOf('eth'),
  price: 1,
  value: 100,
  assetAddress: '-',
  ...fields,
});
const sent = (fields: Partial<TPortfolioTrackerTransaction> = {}) =>
  transfer({ from: { address: OWN.toLowerCase() }, to: { address: '0xother' }, ...fields });

const group = (
  transactions: TPortfolioTrackerTransaction[],
  { filters = { unknownTokens: false, smallValues: false }, limit = 100 } = {},
) =>
  getModifiedTransactions(
    { transactions },
    OWN,
    [{ address: OWN }, { address: '0xMine' }],
    ['ETH'],
    filters,
    limit,
  );
const rowsOf = (...question: Parameters<typeof group>) => group(...question).flatMap(({ data }) => data);

test.each([
  ['3000 for 2950 dollars', 3000, 2950, true],
  ['100 for 80 dollars', 100, 80, false],
  // Measured by the larger of the two it is less than a fifth.
  ['100 for 120 dollars', 100, 120, true],
  ['something without a price', 100, 0, false],
])('a swap or not: %s', (_, out, back, isSwap) => {
  const rows = rowsOf(
    [sent({ price: out, value: 1 }), transfer({ coin: coinOf('usdc'), price: back, value: 1 })],
    { filters: { unknownTokens: false, smallValues: true } },
  );
  expect(rows.map(({ swapRowSpan }) => swapRowSpan)).toEqual(isSwap ? [2, null] : [undefined, undefined]);
});

test('all that a swap moves stands together, also beside others of the same moment', () => {
  const rows = rowsOf([
    transfer({ hash: '0x2', coin: coinOf('btc') }),
    transfer({ hash: '0x1', coin: coinOf('dust'), value: 1 }),
    sent({ hash: '0x1' }),
    transfer({ hash: '0x3' }),
    transfer({ hash: '0x1', coin: coinOf('usdc') }),
  ]);
  expect(rows.map(({ hash, coin }) => `${hash} ${coin?.key}`)).toEqual([
    '0x1 eth',
    '0x1 dust',
    '0x1 usdc',
    '0x3 eth',
    '0x2 btc',
  ]);
  expect(rows[1]).toMatchObject({ swapId: rows[0]?.swapId, swapRowSpan: null });
  expect(rows[1]?.swapTransactions?.map(({ coin }) => coin?.key)).toEqual(['eth', 'dust', 'usdc']);
});

test('parts of one coin are summed, different unknown tokens are not, and the reply stays as it was', () => {
  const unknown = { coin: undefined, price: 0, value: 5 };
  const transactions = [
    transfer({ price: 2 }),
    transfer({ price: 3 }),
    transfer({ ...unknown, assetAddress: '0xa' }),
    transfer({ ...unknown, assetAddress: '0xb' }),
  ];
  const before = structuredClone(transactions);
  const rows = rowsOf(transactions, { filters: { unknownTokens: true, smallValues: false } });
  expect(rows.map(({ price, value }) => [price, value])).toEqual([
    [2, 200],
    [0, 5],
    [0, 5],
  ]);
  expect(transactions).toEqual(before);
});

test('moves between own wallets are marked, whatever the case of the letters', () => {
  const rows = rowsOf([
    sent({ hash: '0x3', to: { address: '0xMINE' } }),
    transfer({ hash: '0x2', from: { address: '0xmine' } }),
    sent({ hash: '0x1' }),
  ]);
  expect(rows.map(({ type, transferRowSpan }) => [type, transferRowSpan])).toEqual([
    ['SENT', 1],
    ['RECEIVED', 1],
    ['SENT', undefined],
  ]);
});

test('filters, then the page, then days by the local calendar', () => {
  const at = (day: number, hour: number, minute: number) => new Date(2024, 2, day, hour, minute);
  const transactions = [
    transfer({ hash: '0x1', timestamp: at(5, 23, 59).getTime() }),
    transfer({ hash: '0x2', timestamp: at(6, 0, 1).toISOString() }),
    transfer({ hash: '0x3', timestamp: at(7, 0, 0).getTime(), value: 0.01 }),
    transfer({ hash: '0x4', timestamp: at(8, 0, 0).getTime(), tokenStandard: 'ERC721' }),
    transfer({ hash: '0x5', timestamp: at(8, 0, 0).getTime(), coin: undefined, value: 0.01 }),
    transfer({ hash: '0x6', timestamp: at(9, 0, 0).getTime(), network: 'BSC' }),
    transfer({ hash: '0x7', timestamp: at(1, 0, 0).getTime() }),
  ];
  const days = group(transactions, { limit: 2 });
  expect(days.map(({ title, data }) => [new Date(title).getDate(), data[0]?.hash])).toEqual([
    [6, '0x2'],
    [5, '0x1'],
  ]);
  const withUnknown = group(transactions, { filters: { unknownTokens: true, smallValues: false } });
  expect(withUnknown[0]?.data.map(({ hash }) => hash)).toEqual(['0x5']);
});
