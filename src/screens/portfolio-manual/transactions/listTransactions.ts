import { MONTH_NAMES } from '@/core/format';
import type { TPortfolioManualCoin, TPortfolioManualTransaction } from '@/core/records';

export type TransactionRow = {
  transaction: TPortfolioManualTransaction;
  coin: TPortfolioManualCoin;
  /** Above the first transaction of a day. */
  day?: string;
};

/** The transactions whose coins are known, the oldest first. Of the two sides of a trade the linked one leads. */
export function listTransactions(
  transactions: readonly TPortfolioManualTransaction[],
  coins: readonly TPortfolioManualCoin[],
): TransactionRow[] {
  const coinOf = new Map(coins.map((coin) => [coin.key, coin]));
  const isAlone = ({ relatedTransaction }: TPortfolioManualTransaction) =>
    Number(relatedTransaction === null);
  let lastDay = '';

  return [...transactions]
    .sort((a, b) => a.date - b.date || isAlone(a) - isAlone(b))
    .flatMap((transaction) => {
      const coin = coinOf.get(transaction.baseCurrencyKey);
      if (!coin) return [];
      const day = writeDay(transaction.date);
      const isNewDay = day !== lastDay;
      lastDay = day;
      return [{ transaction, coin, day: isNewDay ? day : undefined }];
    });
}

function writeDay(time: number) {
  const date = new Date(time);
  return `${date.getDate()} ${MONTH_NAMES[date.getMonth()]} ${date.getFullYear()}`;
}
