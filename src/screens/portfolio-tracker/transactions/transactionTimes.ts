import type { TPortfolioTrackerTransaction } from '@/core/records';

type Timed = Pick<TPortfolioTrackerTransaction, 'timestamp'>;

export const timeOf = ({ timestamp }: Timed) =>
  typeof timestamp === 'number' ? timestamp : Date.parse(timestamp);

/** The beginning of the day by the local calendar. */
export const findMidnight = (time: number) => new Date(time).setHours(0, 0, 0, 0);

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

/** As a rule they come so. */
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
export function splitPages<Transaction extends Timed>(transactions: readonly Transaction[], size: number) {
  const pages: Transaction[][] = [];
  let start = 0;
  while (start < transactions.length) {
    let end = Math.min(start + size, transactions.length);
    const last = transactions[end - 1];
    const midnight = last ? findMidnight(timeOf(last)) : 0;
    for (let next = transactions[end]; next && timeOf(next) >= midnight; next = transactions[end]) end += 1;
    pages.push(transactions.slice(start, end));
    start = end;
  }
  return pages;
}
