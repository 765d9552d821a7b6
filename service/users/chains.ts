import { setTimeout } from 'node:timers/promises';

import type { EnumNetworks } from '@/core/enums';

import { seedOf } from '../data/random';

/** Some chains answer at once, others take most of a second. */
export const waitForChains = (networks: readonly EnumNetworks[]) =>
  setTimeout(Math.max(0, ...networks.map((network) => 100 + (seedOf(network) % 800))));

/** Wallets whose own network fails: the first one's answers when it is asked again, the second one's never does. */
export const FORGETFUL_WALLET = 'bc1q7k0vztw5x9u2n4dh8s3ymjfgra6lpe0cqxw2t4';
export const SILENT_WALLET = 'TVx8Lr3oQdHk5nWb2YcPz7EmJ9sGfA4uKt';

/** The networks, among those asked for, that can't be read for a wallet. */
export function failingNetworks(
  address: string,
  networks: readonly EnumNetworks[],
  { isRepeated = false } = {},
): EnumNetworks[] {
  if (address === FORGETFUL_WALLET && !isRepeated) return networks.filter((network) => network === 'BTC');
  if (address === SILENT_WALLET) return networks.filter((network) => network === 'TRON');
  return [];
}
