import type { TPortfolioTrackerTransaction, TPortfolioTrackerTransactionCoin } from '@/core/records';

/** The coins that were moved, each with its address on every network where it was. */
export function findCoinOptions(
  transactions: readonly TPortfolioTrackerTransaction[] = [],
): TPortfolioTrackerTransactionCoin[] {
  const options = new Map<string, TPortfolioTrackerTransactionCoin>();
  for (const { coin, network, assetAddress } of transactions) {
    if (!coin?.key || !coin.name || !coin.symbol) continue;
    const { key, name, symbol, icon } = coin;
    const option = options.get(key) ?? {
      text: `${name} (${symbol})`,
      value: { name, symbol, icon, tokens: {} },
    };
    option.value.tokens[network] ??= assetAddress;
    options.set(key, option);
  }
  return [...options.values()];
}
