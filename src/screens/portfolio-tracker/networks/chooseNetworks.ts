import { evmNetworks } from '@/core/constants';
import { EnumNetworks } from '@/core/enums';
import type { TPortfolioTrackerWallet } from '@/core/records';

/** Without a list all networks are chosen, with an empty one none. */
export type NetworkChoice = EnumNetworks[] | undefined;

/** The offered networks that the wallets can be on, and the others. */
export function splitNetworks(
  offered: readonly EnumNetworks[],
  wallets: readonly Pick<TPortfolioTrackerWallet, 'network'>[] | undefined,
) {
  const reached = wallets?.flatMap(({ network }) => (network === EnumNetworks.ETH ? evmNetworks : [network]));
  const isAvailable = (network: EnumNetworks) => !reached || reached.includes(network);
  return {
    available: offered.filter(isAvailable),
    disable: offered.filter((network) => !isAvailable(network)),
  };
}

/** The choice after a press on a network, or on all of them at once. */
export function toggleNetwork(
  chosen: NetworkChoice,
  network: EnumNetworks | undefined,
  available: readonly EnumNetworks[],
): NetworkChoice {
  if (!network) return chosen ? undefined : [];
  if (!chosen) return available.filter((other) => other !== network);
  if (chosen.includes(network)) return chosen.filter((other) => other !== network);
  const added = [...chosen, network];
  // Some of them may be left over from another portfolio, so their number says nothing.
  return available.every((other) => added.includes(other)) ? undefined : added;
}
