import { splitPages } from './transactionTimes';

test('a page ends with the day in which it is full', () => {
  const at = (day: number, hour: number) => ({ timestamp: new Date(2024, 2, day, hour).getTime() });
  const sizes = (transactions: ReturnType<typeof at>[], size: number) =>
    Array.from(splitPages(transactions, size), (page) => page.length);
  const transactions = [at(9, 20), at(8, 15), at(8, 3), at(8, 0), at(7, 23), at(1, 1)];
  expect(sizes(transactions, 2)).toEqual([4, 2]);
  expect(sizes(transactions, 100)).toEqual([6]);
  expect(sizes([], 2)).toEqual([]);
});
