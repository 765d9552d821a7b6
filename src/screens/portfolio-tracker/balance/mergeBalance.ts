import type { EnumNetworks } from '@/core/enums';
import { getPrice, type PricedWithHistory } from '@/core/format';
import type {
  TPortfolioTrackerBalance,
  TPortfolioTrackerHolding,
  TPortfolioTrackerWalletBalance,
  TPortfolioTrackerWalletInfo,
} from '@/core/records';

import { valueOf } from '../valueOf';

type WalletsInfo = Record<string, TPortfolioTrackerWalletInfo>;
type BalanceChange = TPortfolioTrackerWalletInfo['balanceChange'];

/** Adds what one network holds to what the others hold. */
export function mergeBalance(
  balance: TPortfolioTrackerBalance | undefined,
  reply: TPortfolioTrackerBalance,
): TPortfolioTrackerBalance {
  if (!balance) return reply;
  return {
    ...balance,
    totalBalanceUSD: balance.totalBalanceUSD + reply.totalBalanceUSD,
    wallets: mergeObjects(balance.wallets, reply.wallets),
    walletsInfo: mergeWalletsInfo(balance.walletsInfo, reply.walletsInfo),
    failedWalletRequests: mergeObjects(balance.failedWalletRequests, reply.failedWalletRequests),
  };
}

/** Puts what a wallet holds on some networks in the place of what was known of them. */
export function replaceNetworks(
  balance: TPortfolioTrackerBalance,
  address: string,
  networks: readonly EnumNetworks[],
  { result, walletInfo }: TPortfolioTrackerWalletBalance,
): TPortfolioTrackerBalance {
  const isReplaced = ({ network }: TPortfolioTrackerHolding) => networks.includes(network);
  const known = balance.wallets[address] ?? [];
  const replaced = known.filter(isReplaced);
  const walletsInfo = { ...balance.walletsInfo };
  const info = walletsInfo[address];
  if (info) walletsInfo[address] = takeOut(info, replaced);
  return {
    ...balance,
    totalBalanceUSD: balance.totalBalanceUSD + sumValues(result) - sumValues(replaced),
    wallets: {
      ...balance.wallets,
      [address]: [...known.filter((holding) => !isReplaced(holding)), ...result],
    },
    walletsInfo: mergeWalletsInfo(walletsInfo, { [address]: walletInfo }),
  };
}

/** The value of a wallet and its changes without these holdings, whose part in both follows from their own prices. */
function takeOut(
  { balanceUSD, balanceChange = {} }: TPortfolioTrackerWalletInfo,
  holdings: readonly TPortfolioTrackerHolding[],
): TPortfolioTrackerWalletInfo {
  const rest = Object.entries(balanceChange).map(([period, change]) => [
    period,
    { ...change, USD: change.USD - sumChanges(holdings, period) },
  ]);
  return { balanceUSD: balanceUSD - sumValues(holdings), balanceChange: Object.fromEntries(rest) };
}

function sumChanges(holdings: readonly { quantity: number; coin: PricedWithHistory }[], period: string) {
  return holdings.reduce((sum, { quantity, coin }) => {
    const [price, before] = [getPrice(coin), getPrice({ price: coin.histPrices?.[period] })];
    return price && before ? sum + quantity * (price - before) : sum;
  }, 0);
}

const sumValues = (holdings: readonly TPortfolioTrackerHolding[]) =>
  holdings.reduce((sum, holding) => sum + valueOf(holding), 0);

/** Key by key: lists are joined, records merged, and of plain values the last one stays. */
export function mergeObjects<Item>(
  ...maps: (Partial<Record<string, Item[]>> | undefined)[]
): Record<string, Item[]>;
export function mergeObjects(...maps: (object | undefined)[]): Record<string, unknown>;
export function mergeObjects(...maps: (object | undefined)[]): Record<string, unknown> {
  const merged: Record<string, unknown> = {};
  for (const map of maps) {
    for (const [key, value] of Object.entries(map ?? {})) merged[key] = join(merged[key], value);
  }
  return merged;
}

function join(before: unknown, value: unknown): unknown {
  if (Array.isArray(value)) return Array.isArray(before) ? [...before, ...value] : [...value];
  if (typeof value !== 'object' || value === null) return value;
  return typeof before === 'object' ? { ...before, ...value } : { ...value };
}

/** The value of each wallet and its changes, summed over the networks of both. */
export function mergeWalletsInfo(a: WalletsInfo = {}, b: WalletsInfo = {}): WalletsInfo {
  const merged = { ...a };
  for (const [address, info] of Object.entries(b)) {
    const known = a[address];
    const balanceUSD = (known?.balanceUSD ?? 0) + info.balanceUSD;
    merged[address] = known
      ? { balanceUSD, balanceChange: mergeBalances(known.balanceChange, info.balanceChange, balanceUSD) }
      : info;
  }
  return merged;
}

/** `total` is the value of both parts together, of which the changes are a share. */
export function mergeBalances(a: BalanceChange = {}, b: BalanceChange = {}, total = 0): BalanceChange {
  const known = new Map(Object.entries(a));
  const summed = Object.entries(b).map(([period, change]) => {
    const USD = (known.get(period)?.USD ?? 0) + change.USD;
    return [period, { USD, percent: (USD / total) * 100 }];
  });
  return { ...a, ...Object.fromEntries(summed) };
}
