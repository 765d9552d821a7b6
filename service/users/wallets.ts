import { COVALENT_NETWORKS_LIST, evmNetworks } from '@/core/constants/networks';
import type { EnumNetworks } from '@/core/enums';
import type {
  TPortfolioTrackerHolding,
  TPortfolioTrackerWallet,
  TPortfolioTrackerWalletInfo,
} from '@/core/records';

import { platforms } from '../data/catalogue';
import { market } from '../data/live';
import type { MarketCoin } from '../data/market';
import { Random, seedOf } from '../data/random';
import { coinRecord, priceOf } from './coinPrices';

/** Balance changes are given for the periods of which the market keeps prices. */
const PERIODS = ['24H', '7D', '30D', '3M', '6M', 'YTD', '1Y'] as const;

/** Chains whose transactions can be listed: native coin, the chain's entry among the token platforms, and explorer. */
const chains: Partial<Record<EnumNetworks, { native: string; platform?: string; explorer: string }>> = {
  BTC: { native: 'bitcoin', explorer: 'https://mempool.space/tx/' },
  ETH: { native: 'ethereum', platform: 'ethereum', explorer: 'https://etherscan.io/tx/' },
  BSC: { native: 'bnb', platform: 'bnb-smart-chain', explorer: 'https://bscscan.com/tx/' },
  BASE: { native: 'ethereum', platform: 'base', explorer: 'https://basescan.org/tx/' },
  ARBITRUM: { native: 'ethereum', platform: 'arbitrum', explorer: 'https://arbiscan.io/tx/' },
  OPTIMISM: {
    native: 'ethereum',
    platform: 'optimism',
    explorer: 'https://optimistic.etherscan.io/tx/',
  },
  ZKSYNC: { native: 'ethereum', explorer: 'https://explorer.zksync.io/tx' },
  LINEA: { native: 'ethereum', explorer: 'https://lineascan.build/tx' },
  SCROLL: { native: 'ethereum', explorer: 'https://scrollscan.com/tx' },
  BLAST: { native: 'ethereum', explorer: 'https://blastscan.io/tx' },
  MATIC: { native: 'polygon', platform: 'polygon', explorer: 'https://polygonscan.com/tx/' },
  AVA: { native: 'avalanche', platform: 'avalanche', explorer: 'https://snowtrace.io/tx/' },
  SOL: { native: 'solana', platform: 'solana', explorer: 'https://solscan.io/tx/' },
  TRON: { native: 'tron', platform: 'tron', explorer: 'https://tronscan.org/#/transaction/' },
  TON: { native: 'toncoin', platform: 'ton', explorer: 'https://tonviewer.com/transaction/' },
  APTOS: { native: 'aptos', platform: 'aptos', explorer: 'https://aptoscan.com/transaction/' },
};

const addressForms: [network: EnumNetworks, form: RegExp][] = [
  ['ETH', /^0x[0-9a-f]{40}$/i],
  ['APTOS', /^0x[0-9a-f]{64}$/i],
  ['BTC', /^(bc1[0-9a-z]{25,62}|[13][1-9A-HJ-NP-Za-km-z]{25,34})$/],
  ['TRON', /^T[1-9A-HJ-NP-Za-km-z]{33}$/],
  ['TON', /^[EU]Q[\w-]{46}$/],
  ['SOL', /^[1-9A-HJ-NP-Za-km-z]{32,44}$/],
];

/** Hexadecimal letters may be small or large, and a wallet that is written in both ways must not count twice. */
export const isSameAddress = (one: string, other: string) =>
  one === other || (one.startsWith('0x') && one.toLowerCase() === other.toLowerCase());

/** The network that an address belongs to; nothing for a text that is no address. */
export const homeOf = (address: string) => addressForms.find(([, form]) => form.test(address))?.[0];

/** The wallet behind an address. */
export function toWallet(id: number, address: string): TPortfolioTrackerWallet | undefined {
  const network = homeOf(address);
  return (
    network && {
      id,
      address,
      network,
      covalentNetworks: COVALENT_NETWORKS_LIST.filter((other) => coinsOf(address, other).length > 0),
      isContract: false,
      isSpamWallet: false,
      isDisabled: false,
    }
  );
}

export const isNativeOf = (network: EnumNetworks, coinKey: string) => chains[network]?.native === coinKey;

export function tokenAddress(network: EnumNetworks, coinKey: string) {
  const random = new Random(seedOf(`${network} ${coinKey}`));
  return `0x${Array.from({ length: 40 }, () => random.whole(0, 15).toString(16)).join('')}`;
}

/** The coins that a wallet has on a network, the native one first. Not every wallet is used on every network. */
export function coinsOf(address: string, network: EnumNetworks): MarketCoin[] {
  const chain = chains[network];
  const native = chain && market().coin(chain.native);
  if (!native) return [];
  const random = new Random(seedOf(`${address} ${network}`));
  const home = homeOf(address);
  const isHome = home === network;
  const isNearHome = home === 'ETH' && evmNetworks.includes(network);
  if (!isHome && (!isNearHome || random.chance(0.4))) return [];
  const platformId = platforms.find(({ slug }) => slug === chain.platform)?.id ?? 0;
  const tokens = market()
    .coins.slice(0, 400)
    .filter(({ platformIds }) => platformIds.includes(platformId))
    .sort((a, b) => (a.key < b.key ? -1 : 1));
  // A coin that isn't traded yet.
  const promised = market().coins.find(
    ({ course, platformIds }) => !course && platformIds.includes(platformId),
  );
  return [native, ...random.some(tokens, random.whole(1, 5)), ...(isHome && promised ? [promised] : [])];
}

export function holdingsOf(address: string, network: EnumNetworks): TPortfolioTrackerHolding[] {
  return coinsOf(address, network).flatMap(({ key, course }) => {
    const coin = coinRecord(key);
    if (!coin) return [];
    const random = new Random(seedOf(`${address} ${network} ${key}`));
    const dollars = random.chance(0.2) ? random.between(0.05, 5) : random.between(20, 6000);
    const isNative = isNativeOf(network, key);
    return {
      // Neither the anchor price nor the quantity changes while the service runs.
      quantity: Number((dollars / (course?.anchor ?? 1)).toPrecision(6)),
      network,
      address: isNative ? '' : tokenAddress(network, key),
      isNative,
      coin,
    };
  });
}

export function walletInfoOf(holdings: TPortfolioTrackerHolding[]): TPortfolioTrackerWalletInfo {
  const valueAt = (period?: (typeof PERIODS)[number]) =>
    holdings.reduce((sum, { quantity, coin }) => {
      const now = priceOf(coin.key);
      return sum + quantity * (period ? (market().coin(coin.key)?.past[period] ?? now) : now);
    }, 0);
  const balanceUSD = valueAt();
  const changes = PERIODS.map((period) => {
    const before = valueAt(period);
    const USD = balanceUSD - before;
    return [period, { USD, percent: before === 0 ? 0 : (USD / before) * 100 }] as const;
  });
  return { balanceUSD, balanceChange: Object.fromEntries(changes) };
}

export const explorerOf = (network: EnumNetworks) => chains[network]?.explorer;
