import { nextCoinSort, nextListSort, pairedSortKey, turnSort, type SortRecord } from './sortRecord';

test.each([
  ['the sorting column turns', { value: 'rank', direction: 'ASC' }, 'rank', 'rank DESC'],
  ['and turns back', { value: 'rank', direction: 'DESC' }, 'rank', 'rank ASC'],
  ['another column rises', { value: 'rank', direction: 'ASC' }, 'name', 'name ASC'],
] as const)('%s', (_case, selected, key, expected) => {
  const next = nextCoinSort(selected, key);
  expect(`${next?.value} ${next?.direction}`).toBe(expected);
});

test('a key of other tables asks for nothing', () => {
  expect(nextCoinSort({ value: 'rank', direction: 'ASC' }, 'amount')).toBeUndefined();
});

test('a column of two keys goes through both, in both directions', () => {
  let sort: SortRecord = { value: 'marketCap', direction: 'DESC' };
  const seen = [1, 2, 1, 2, 1, 2].map((press) => {
    const key = pairedSortKey(['marketCap', 'priceChange'], sort.value, press === 1 ? 1 : 2);
    sort = nextCoinSort(sort, key) ?? sort;
    return `${sort.value} ${sort.direction}`;
  });
  expect(seen).toEqual([
    'marketCap ASC',
    'priceChange ASC',
    'priceChange DESC',
    'marketCap ASC',
    'marketCap DESC',
    'priceChange ASC',
  ]);
});

test('a column of two keys starts with its first when another column sorts', () => {
  const pair = ['marketCap', 'priceChange'] as const;
  expect([pairedSortKey(pair, 'name', 1), pairedSortKey(pair, 'name', 2)]).toEqual([
    'marketCap',
    'marketCap',
  ]);
});

test.each([
  ['name', 'ASC', 'name', 'DESC'],
  ['name', 'ASC', 'priceChange', 'DESC'],
  ['priceChange', 'DESC', 'marketCap', 'ASC'],
] as const)('the sheet: from %s %s to %s %s', (value, direction, key, expected) => {
  expect(nextListSort({ value, direction }, key)).toEqual({ value: key, direction: expected });
});

test('a filter screen: every press turns the direction, also on another key', () => {
  const first = turnSort(undefined, 'date');
  const second = turnSort(first, 'raise');
  expect([first, second, turnSort(second, 'raise')]).toEqual([
    { value: 'date', direction: 'DESC' },
    { value: 'raise', direction: 'ASC' },
    { value: 'raise', direction: 'DESC' },
  ]);
});
