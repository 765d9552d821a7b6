import { convertEnumPeriodToGQL, type EnumPeriod } from '@/core/enums';

import { NOT_AVAILABLE } from './numbers';
import { type Priced, type PriceMap, readPrice } from './prices';
import { roundTo, writeDecimals } from './rounding';

/** A record with its past prices, in either of the two forms that the service sends. */
export type PricedWithHistory = Priced & {
  symbol?: string | null;
  historicalPrices?: readonly { period: string; price?: PriceMap | null }[] | null;
  histPrices?: { readonly [period: string]: PriceMap | null | undefined } | null;
};

/** A percent as it is shown: two decimals below 10, one from there on. */
export const formatPercent = (percent: number) => roundTo(percent, Math.abs(percent) < 10 ? 2 : 1);

/** A return as a multiple of the money: "0.50x" means that half of it is left. Without decimals from a thousand on. */
export const writeMultiple = (ratio: number) => `${ratio.toFixed(ratio > 999 ? 0 : 2)}x`;

export const calcPercentChange = (oldValue: number, newValue: number) =>
  formatPercent(((newValue - oldValue) / oldValue) * 100);

/** The change of a record's price over the period, in the currency; nothing when either price is unknown. */
export function getPercentChange(
  record: PricedWithHistory | null | undefined,
  period: EnumPeriod,
  currency: string,
): number | undefined {
  if (!record || record.symbol?.toLowerCase() === currency.toLowerCase()) return undefined;
  const current = typeof record.price === 'number' ? undefined : readPrice(record, currency);
  const past = readPastPrices(record, period)?.[currency];
  return past && current ? calcPercentChange(past, current) : undefined;
}

export function getCoinPercent(
  coin: PricedWithHistory | null | undefined,
  period: EnumPeriod,
  prices: readonly number[] = [],
): number | undefined {
  const price = coin?.price;
  const hasPrice =
    typeof price === 'object' && price !== null && 'USD' in price && typeof price.USD === 'number';
  if (!hasPrice) return undefined;
  const [first, last] = [prices[0], prices.at(-1)];
  return prices.length > 1 && first !== undefined && last !== undefined
    ? calcPercentChange(first, last)
    : getPercentChange(coin, period, 'USD');
}

export function getPercentage(part: number, whole: number): string {
  const percent = (part / whole) * 100;
  if (!Number.isFinite(percent)) return NOT_AVAILABLE;
  return `${percent < 0 ? '-' : ''}${writeDecimals(Math.abs(percent), 2)}%`;
}

function readPastPrices({ historicalPrices, histPrices }: PricedWithHistory, period: EnumPeriod) {
  if (!historicalPrices) return histPrices?.[period];
  const code: string = convertEnumPeriodToGQL(period);
  return historicalPrices.find((entry) => entry.period === code)?.price;
}
