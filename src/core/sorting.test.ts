import { baseSort, orderByFunctions, sortingFilteredCoins } from './sorting';

test.each(['asc', 'DESC'])('numbers, then texts, then absent values: %s', (direction) => {
  const sorted = [undefined, 'a', 3, null, 3].sort((a, b) => baseSort(a ?? null, b ?? null, direction));
  expect(sorted).toEqual([3, 3, 'a', null, undefined]);
});

test('directions of texts and numbers', () => {
  expect(baseSort('b', 'a', 'DESC')).toBeLessThan(0);
  expect(baseSort('b', 'a', 'ASC')).toBeGreaterThan(0);
  expect(baseSort(1, 2)).toBeGreaterThan(0);
});

test('the last key decides and the earlier ones break its ties', () => {
  const coins = [
    { name: 'c', rank: 2 },
    { name: 'b', rank: 1 },
    { name: 'a', rank: 2 },
  ];
  const names = (directions: string[]) =>
    orderByFunctions(coins, ['name', (coin) => coin.rank], directions).map(({ name }) => name);
  expect(names(['asc', 'asc'])).toEqual(['b', 'a', 'c']);
  expect(names(['asc'])).toEqual(['a', 'c', 'b']);
  expect(coins[0]?.name).toBe('c');
});

test('an element without the first step of a path goes last', () => {
  const coins = [{ id: 1 }, { id: 2, price: { USD: 5 } }, { id: 3, price: { USD: 7 } }];
  expect(orderByFunctions(coins, ['price.USD']).map(({ id }) => id)).toEqual([3, 2, 1]);
});

test('coins compare as numbers, absent values last', () => {
  const values = ['10', undefined, '9', 11];
  const sorted = (direction: string) =>
    values.map((value) => ({ value })).sort((a, b) => sortingFilteredCoins(a.value, b.value, direction));
  expect(sorted('ASC').map(({ value }) => value)).toEqual(['9', '10', 11, undefined]);
  expect(sorted('DESC').map(({ value }) => value)).toEqual([11, '10', '9', undefined]);
});
