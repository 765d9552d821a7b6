import type { EnumNetworks } from '@/core/enums';
import { getPrice } from '@/core/format';
import type {
  TPortfolioTrackerBalance,
  TPortfolioTrackerHolding,
  TPortfolioTrackerHoldingCoin,
} from '@/core/records';
import { holdsText } from '@/core/search';

import { valueOf } from '../valueOf';

/** A coin with all that the wallets hold of it, wherever that is. */
export type TPortfolioTrackerMergedHolding = {
  /** As the last of its holdings tells it. */
  coin: TPortfolioTrackerHoldingCoin;
  quantity: number;
  /** By wallet address; each network of a wallet is a holding of its own. */
  wallets: Record<string, TPortfolioTrackerHolding[]>;
};

export type HoldingsQuestion = {
  /** Shows this wallet alone, also when it is left out elsewhere. */
  wallet?: string;
  hiddenWallets?: readonly string[];
  /** Without a choice all networks count. */
  networks?: readonly EnumNetworks[];
  /** In US dollars; smaller holdings are hidden, unless nobody knows their price. */
  threshold: number;
  search: string;
};

/** The holdings that answer the question, each coin once. */
export function mergeHoldings(
  balance: TPortfolioTrackerBalance | undefined,
  { wallet, hiddenWallets = [], networks, threshold, search }: HoldingsQuestion,
): TPortfolioTrackerMergedHolding[] {
  const isShown = (holding: TPortfolioTrackerHolding) => {
    const { quantity, network, coin } = holding;
    if (!quantity || networks?.includes(network) === false) return false;
    if (threshold && getPrice(coin) && valueOf(holding) < threshold) return false;
    return !search.trim() || holdsText(search, coin.symbol, coin.name);
  };

  const rows = new Map<string, TPortfolioTrackerMergedHolding>();
  for (const [address, holdings] of Object.entries(balance?.wallets ?? {})) {
    if (wallet ? address !== wallet : hiddenWallets.includes(address)) continue;
    for (const holding of holdings.filter(isShown)) {
      const { coin, quantity } = holding;
      const row = rows.get(coin.key) ?? { coin, quantity: 0, wallets: {} };
      row.coin = coin;
      row.quantity += quantity;
      (row.wallets[address] ??= []).push(holding);
      rows.set(coin.key, row);
    }
  }
  return [...rows.values()];
}

export const sumValues = (holdings: readonly Parameters<typeof valueOf>[0][]) =>
  holdings.reduce((sum, holding) => sum + valueOf(holding), 0);
