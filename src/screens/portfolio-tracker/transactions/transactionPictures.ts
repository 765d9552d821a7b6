import type { TPortfolioTrackerTransaction } from '@/core/records';

export const TRANSACTION_HEIGHT = 80;

/**
 * The pictures of a swap overlap in the middle of its rows: each row draws all of them, and shows those that lie in its
 * own part.
 */
export function placePictures(row: TPortfolioTrackerTransaction) {
  const { swapTransactions: transactions = [row], swapPlace = 0 } = row;
  return {
    transactions,
    top: -swapPlace * TRANSACTION_HEIGHT,
    height: transactions.length * TRANSACTION_HEIGHT,
  };
}
