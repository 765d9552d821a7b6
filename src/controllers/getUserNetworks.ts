/*
 * Works out which networks to ask for a set of wallets.
 */
import { COVALENT_NETWORKS_LIST, evmNetworks } from '@/core/constants';
import { EnumNetworks } from '@/core/enums';
import type { TPortfolioTrackerWallet } from '@/core/records';

/**
 * The EVM networks outside the Covalent list; a wallet names its Covalent networks itself.
 */
const familyOfEth = evmNetworks.filter((network) => !COVALENT_NETWORKS_LIST.includes(network));

/** The networks to ask for these wallets, each once. */
export function getUserNetworks(
  wallets: readonly Pick<TPortfolioTrackerWallet, 'network' | 'covalentNetworks'>[],
): EnumNetworks[] {
  const networks = wallets.flatMap(({ network, covalentNetworks = [] }) => [
    ...covalentNetworks,
    ...(network === EnumNetworks.ETH ? familyOfEth : [network]),
  ]);
  // Two wallets on ETH both bring the whole family; the set keeps the first of each.
  return [...new Set(networks)];
}
