import { splitPages } from './transactionTimes';

test('a page ends with the day in which it is full', () => {
  const at = (day: number, hour: number) => ({ timestamp: new Date(2024, 2, day, hour).getTime() });
  const transactions = [at(9, 20), at(8, 15), at(8, 3), at(8, 0), at(7, 23), at(1, 1)];
  expect(splitPages(transactions, 2).map((page) => page.length)).toEqual([4, 2]);
  expect(splitPages(transactions, 100).map((page) => page.length)).toEqual([6]);
  expect(splitPages([], 2)).toEqual([]);
});
