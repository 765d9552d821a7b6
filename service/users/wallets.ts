import type { EnumNetworks } from '@/core/enums';
import type {
  TPortfolioTrackerHolding,
  TPortfolioTrackerTransaction,
  TPortfolioTrackerWallet,
  TPortfolioTrackerWalletInfo,
} from '@/core/records';

import { platforms } from '../data/catalogue';
import { market } from '../data/live';
import type { MarketCoin } from '../data/market';
import { Random, seedOf } from '../data/random';
import { coinRecord, priceOf } from './coinPrices';

const HOUR = 60 * 60 * 1000;

/** Balance changes are told for the periods that the market keeps prices of. */
const PERIODS = ['24H', '7D', '30D', '3M', '6M', 'YTD', '1Y'] as const;

/** Chains with transactions to see: native coin, the chain's entry among the token platforms, explorer. */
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

/** The wallet behind an address; nothing for a text that is no address. */
export function toWallet(id: number, address: string): TPortfolioTrackerWallet | undefined {
  const network = addressForms.find(([, form]) => form.test(address))?.[0];
  return network && { id, address, network, isContract: false, isSpamWallet: false, isDisabled: false };
}

const isNativeOf = (network: EnumNetworks, coinKey: string) => chains[network]?.native === coinKey;

function tokenAddress(network: EnumNetworks, coinKey: string) {
  const random = new Random(seedOf(`${network} ${coinKey}`));
  return `0x${Array.from({ length: 40 }, () => random.whole(0, 15).toString(16)).join('')}`;
}

/** The coins that a wallet deals with on a network, the native one first. A wallet isn't at home on every network. */
function coinsOf(address: string, network: EnumNetworks): MarketCoin[] {
  const chain = chains[network];
  const native = chain && market().coin(chain.native);
  if (!native) return [];
  const random = new Random(seedOf(`${address} ${network}`));
  const isHome = toWallet(0, address)?.network === network;
  if (!isHome && random.chance(0.5)) return [];
  const platformId = platforms.find(({ slug }) => slug === chain.platform)?.id ?? 0;
  const tokens = market()
    .coins.slice(0, 400)
    .filter(({ platformIds }) => platformIds.includes(platformId))
    .sort((a, b) => (a.key < b.key ? -1 : 1));
  return [native, ...random.some(tokens, random.whole(1, 5))];
}

export function holdingsOf(address: string, network: EnumNetworks): TPortfolioTrackerHolding[] {
  return coinsOf(address, network).flatMap(({ key, course }) => {
    const coin = coinRecord(key);
    if (!coin || !course) return [];
    const random = new Random(seedOf(`${address} ${network} ${key}`));
    const dollars = random.chance(0.2) ? random.between(0.05, 5) : random.between(20, 6000);
    const isNative = isNativeOf(network, key);
    return {
      // The anchor price stands still while the service runs, and so does the quantity.
      quantity: Number((dollars / course.anchor).toPrecision(6)),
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

/** The transfers of the last months, some of them swaps, some of tokens that nobody knows. */
export function transfersOf(address: string, network: EnumNetworks): TPortfolioTrackerTransaction[] {
  const coins = coinsOf(address, network);
  if (coins.length === 0) return [];
  const random = new Random(seedOf(`transfers ${address} ${network}`));
  const today = Math.floor(market().time / (24 * HOUR)) * 24 * HOUR;

  const transfer = (
    hash: string,
    timestamp: number,
    coin: MarketCoin | undefined,
    dollars: number,
    isSent: boolean,
  ) => {
    const price = coin ? priceOf(coin.key, timestamp) : 0;
    const other = { address: tokenAddress(network, hash) };
    const own = { address };
    const record = coin && coinRecord(coin.key);
    return {
      hash,
      network,
      timestamp,
      from: isSent ? own : other,
      to: isSent ? other : own,
      coin: record && {
        key: record.key,
        name: record.name,
        symbol: coin.symbol,
        icon: record.image.x60,
      },
      price,
      value: price > 0 ? dollars / price : dollars,
      tokenStandard: coin && isNativeOf(network, coin.key) ? 'native' : 'ERC20',
      assetAddress:
        coin && isNativeOf(network, coin.key) ? '-' : tokenAddress(network, coin?.key ?? `unknown ${hash}`),
    } satisfies TPortfolioTrackerTransaction;
  };

  return Array.from({ length: random.whole(8, 40) }, (_, index) => {
    const hash = `${tokenAddress(network, `${address} ${index}`)}${index.toString(16).padStart(24, '0')}`;
    const timestamp = today - Math.floor(random.next() ** 1.5 * 120 * 24) * HOUR;
    const coin = random.chance(0.1) ? undefined : random.pick(coins);
    const dollars = random.chance(0.1) ? 0.02 : random.between(1, 2500);
    const isSent = random.chance(0.5);
    const paidWith = random.chance(0.25) ? coins.find((one) => one !== coin) : undefined;
    const first = transfer(hash, timestamp, coin, dollars, isSent);
    return coin && paidWith
      ? [first, transfer(hash, timestamp, paidWith, dollars * 0.997, !isSent)]
      : [first];
  }).flat();
}

export const explorerOf = (network: EnumNetworks) => chains[network]?.explorer;
