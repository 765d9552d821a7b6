import type { TPortfolioManualTransaction } from '@/core/records';

import { findDayTitle, findSides, findTradedFor, listTransactions } from './listTransactions';

const transaction = (id: number, date: Date, baseCurrencyKey = 'bitcoin'): TPortfolioManualTransaction => ({
  id,
  type: 'BUY',
  date: date.getTime(),
  baseCurrencyKey,
  quoteCurrencyKey: null,
  baseQuantity: 1,
  priceForOne: 1,
  cost: 1,
  feeValue: 0,
  feeType: 'USD',
  relatedTransaction: null,
});

test('the oldest comes first, under the day of the person, and the linked side of a trade leads', () => {
  const night = new Date(2024, 0, 4, 23, 59);
  const morning = new Date(2024, 0, 5, 0, 1);
  const rows = listTransactions(
    [
      transaction(3, morning),
      { ...transaction(4, morning), relatedTransaction: 3 },
      transaction(5, new Date(2024, 0, 5, 12)),
      transaction(2, new Date(2024, 0, 5, 0, 0), 'unknown'),
      transaction(1, night),
    ],
    [{ key: 'bitcoin', name: 'Bitcoin' }],
  );
  const dayAt = (index: number) => findDayTitle(rows[index]!, rows[index - 1]);
  expect(rows.map((row, index) => [row.transaction.id, dayAt(index)])).toEqual([
    [1, '4 January 2024'],
    [4, '5 January 2024'],
    [3, undefined],
    [5, undefined],
  ]);
});

test('both sides of a trade go together, whichever is deleted', () => {
  const purchase = transaction(3, new Date(), 'chainlink');
  const payment = { ...transaction(4, new Date(), 'tether'), relatedTransaction: 3 };
  const other = transaction(5, new Date());
  const all = [purchase, payment, other];
  expect([purchase, payment, other].map((one) => findSides(one, all).map(({ id }) => id))).toEqual([
    [3, 4],
    [3, 4],
    [5],
  ]);
  // Deleting what a purchase was paid with leaves the purchase.
  expect(['chainlink', 'tether', 'bitcoin'].map((key) => findTradedFor(key, all))).toEqual([
    ['tether'],
    [],
    [],
  ]);
});
