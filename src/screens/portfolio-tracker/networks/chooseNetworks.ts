import { evmNetworks } from '@/core/constants';
import { EnumNetworks } from '@/core/enums';
import type { TPortfolioTrackerWallet } from '@/core/records';

/**
 * The ticked networks; without a list all of them. Those that no wallet is on stay ticked in it, so that a wallet that
 * is added later shows what it holds.
 */
export type NetworkChoice = EnumNetworks[] | undefined;

type Wallets = readonly Pick<TPortfolioTrackerWallet, 'network'>[] | undefined;

const allNetworks = Object.values(EnumNetworks);

/** The offered networks that the wallets can be on, and the others. */
export function splitNetworks(offered: readonly EnumNetworks[], wallets: Wallets) {
  const reached = wallets?.flatMap(({ network }) => (network === EnumNetworks.ETH ? evmNetworks : [network]));
  const isAvailable = (network: EnumNetworks) => !reached || reached.includes(network);
  return {
    available: offered.filter(isAvailable),
    disable: offered.filter((network) => !isAvailable(network)),
  };
}

/** What a choice comes to among these networks: nothing when all of them are ticked. */
export const narrowChoice = (chosen: NetworkChoice, available: readonly EnumNetworks[]): NetworkChoice =>
  chosen && !available.every((network) => chosen.includes(network))
    ? available.filter((network) => chosen.includes(network))
    : undefined;

/** Ticks no other networks of the wallets than these. */
export const tickOnly = (networks: readonly EnumNetworks[], wallets: Wallets) =>
  allNetworks.filter(
    (network) => networks.includes(network) || !splitNetworks([network], wallets).available.length,
  );

/** The choice after a press on an offered network, or on all of them at once. */
export function toggleNetwork(
  chosen: NetworkChoice,
  network: EnumNetworks | undefined,
  offered: readonly EnumNetworks[],
  wallets: Wallets,
): NetworkChoice {
  const { available } = splitNetworks(offered, wallets);
  if (!network) return narrowChoice(chosen, available) ? undefined : tickOnly([], wallets);
  const ticked = chosen ?? allNetworks;
  const next = ticked.includes(network) ? ticked.filter((other) => other !== network) : [...ticked, network];
  const shown = narrowChoice(next, available);
  // Networks that aren't offered go with the last one that is.
  return shown?.length === 0 ? tickOnly([], wallets) : shown && next;
}
