import type { TPortfolioTrackerTransaction, TPortfolioTrackerTransactionCoin } from '@/core/records';

/** The coins that were moved. */
export function findCoinOptions(
  transactions: readonly TPortfolioTrackerTransaction[] = [],
): TPortfolioTrackerTransactionCoin[] {
  const options = new Map<string, TPortfolioTrackerTransactionCoin>();
  for (const { coin } of transactions) {
    if (!coin?.key || !coin.name || !coin.symbol || options.has(coin.key)) continue;
    const { key, name, symbol, icon } = coin;
    options.set(key, { text: `${name} (${symbol})`, value: { key, name, symbol, icon } });
  }
  return [...options.values()];
}
