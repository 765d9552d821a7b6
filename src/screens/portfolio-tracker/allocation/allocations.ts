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
  const tokens = new Map<string, Holding>();
  for (const { coin, quantity } of holdings) {
    tokens.set(coin.key, {
      key: coin.key,
      price: getPrice(coin) ?? 0,
      quantity: (tokens.get(coin.key)?.quantity ?? 0) + (quantity || 0),
      symbol: coin.symbol || coin.name,
      icon: coin.image?.x60,
    });
  }
  return [...tokens.values()];
}
