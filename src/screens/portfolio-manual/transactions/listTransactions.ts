import type { TRANSACTION_TYPES } from '@/core/enums';
import type { TPortfolioManualCoin, TPortfolioManualTransaction } from '@/core/records';

import { writeLongDay } from '../dates';

export type TransactionRow = { transaction: TPortfolioManualTransaction; coin: TPortfolioManualCoin };

/** Whether the coin came into the portfolio. */
export const isIncoming = (type: TRANSACTION_TYPES) => type === 'BUY' || type === 'TRANSFER_IN';

/** The transactions whose coins are known, the oldest first. Of a trade, the side that names the other comes first. */
export function listTransactions(
  transactions: readonly TPortfolioManualTransaction[],
  coins: readonly TPortfolioManualCoin[],
): TransactionRow[] {
  const coinOf = new Map(coins.map((coin) => [coin.key, coin]));
  const isAlone = ({ relatedTransaction }: TPortfolioManualTransaction) =>
    Number(relatedTransaction === null);

  return [...transactions]
    .sort((a, b) => a.date - b.date || isAlone(a) - isAlone(b))
    .flatMap((transaction) => {
      const coin = coinOf.get(transaction.baseCurrencyKey);
      return coin ? [{ transaction, coin }] : [];
    });
}

/** All that goes with a transaction when it is deleted: both sides of a trade that moved two holdings, or itself. */
export function findSides(
  { id, relatedTransaction }: TPortfolioManualTransaction,
  transactions: readonly TPortfolioManualTransaction[] = [],
) {
  const whole = relatedTransaction ?? id;
  return transactions.filter((other) => other.id === whole || other.relatedTransaction === whole);
}

/** The coins whose holdings change along when this one is deleted with all of its transactions. */
export function findTradedFor(coinKey: string, transactions: readonly TPortfolioManualTransaction[] = []) {
  const own = new Set(
    transactions.filter(({ baseCurrencyKey }) => baseCurrencyKey === coinKey).map(({ id }) => id),
  );
  const others = transactions.filter(
    ({ relatedTransaction }) => relatedTransaction !== null && own.has(relatedTransaction),
  );
  return [...new Set(others.map(({ baseCurrencyKey }) => baseCurrencyKey))];
}

/** The title above a row; none where the row before it is of the same day. */
export function findDayTitle(row: TransactionRow, before: TransactionRow | undefined) {
  const dayOf = ({ transaction }: TransactionRow) => writeLongDay(transaction.date);
  const day = dayOf(row);
  return before && day === dayOf(before) ? undefined : day;
}
