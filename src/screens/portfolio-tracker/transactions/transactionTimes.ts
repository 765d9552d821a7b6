import type { TPortfolioTrackerTransaction } from '@/core/records';

type Timed = Pick<TPortfolioTrackerTransaction, 'timestamp'>;

export const timeOf = ({ timestamp }: Timed) =>
  typeof timestamp === 'number' ? timestamp : Date.parse(timestamp);

/** The beginning of the day by the local calendar. */
export const findMidnight = ({ timestamp }: Timed) => new Date(timestamp).setHours(0, 0, 0, 0);

/** The newest first. Each time is read once: there may be thousands of them, written as dates. */
export function orderByTime<Transaction extends Timed>(
  transactions: readonly Transaction[],
): readonly Transaction[] {
  if (isOrdered(transactions)) return transactions;
  return transactions
    .map((transaction) => ({ transaction, time: timeOf(transaction) }))
    .sort((a, b) => b.time - a.time)
    .map(({ transaction }) => transaction);
}

/** Mostly they come in this order. */
function isOrdered(transactions: readonly Timed[]) {
  let before = Infinity;
  return transactions.every((transaction) => {
    const time = timeOf(transaction);
    const isOlder = time <= before;
    before = time;
    return isOlder;
  });
}

/** Cuts ordered transactions into pages of whole days, which keeps together what belongs together. */
export function* splitPages<Transaction extends Timed>(transactions: Iterable<Transaction>, size: number) {
  let page: Transaction[] = [];
  let midnight = 0;
  for (const transaction of transactions) {
    if (page.length >= size && timeOf(transaction) < midnight) {
      yield page;
      page = [];
    }
    page.push(transaction);
    if (page.length === size) midnight = findMidnight(transaction);
  }
  if (page.length) yield page;
}
