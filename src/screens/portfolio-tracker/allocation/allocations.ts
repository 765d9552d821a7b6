import type { Holding } from '@/components/pie/calcCoinsAllocation';
import { Networks } from '@/core/constants';
import type { EnumNetworks } from '@/core/enums';
import { getPrice } from '@/core/format';
import type { TPortfolioTrackerBalance, TPortfolioTrackerHolding } from '@/core/records';

import { valueOf } from '../valueOf';

/** How the value of the wallets spreads over networks and over coins. */
export function findAllocations(
  balance: TPortfolioTrackerBalance | undefined,
  excludedWallets: readonly string[],
) {
  const holdings = Object.entries(balance?.wallets ?? {})
    .filter(([address]) => !excludedWallets.includes(address))
    .flatMap(([, ofWallet]) => ofWallet);
  return { chains: findChains(holdings), tokens: findTokens(holdings) };
}

function findChains(holdings: readonly TPortfolioTrackerHolding[]): Holding[] {
  const values = new Map<EnumNetworks, number>();
  for (const holding of holdings)
    values.set(holding.network, (values.get(holding.network) ?? 0) + valueOf(holding));
  return [...values].map(([network, quantity]) => ({
    key: network,
    price: 1,
    quantity,
    symbol: Networks[network]?.name ?? network,
    icon: Networks[network]?.icon,
  }));
}

function findTokens(holdings: readonly TPortfolioTrackerHolding[]): Holding[] {
  const tokens = new Map<string, TPortfolioTrackerHolding>();
  const quantities = new Map<string, number>();
  for (const holding of holdings) {
    const { key } = holding.coin;
    tokens.set(key, holding);
    quantities.set(key, (quantities.get(key) ?? 0) + (holding.quantity || 0));
  }
  return [...tokens.values()].map(({ coin }) => ({
    key: coin.key,
    price: getPrice(coin) ?? 0,
    quantity: quantities.get(coin.key),
    symbol: coin.symbol || coin.name,
    icon: coin.image?.x60,
  }));
}
