import { EnumPeriod } from '@/core/enums';
import { getPercentChange, getPrice } from '@/core/format';
import type { TCoinListItem } from '@/core/records';

/** The list of a fund's coins leaves the change to its reader, and counts the volume in coins. */
export const toRow = (coin: TCoinListItem): TCoinListItem => ({
  ...coin,
  percentChange: getPercentChange(coin, EnumPeriod['24H'], 'USD'),
  volume24h: (getPrice(coin) ?? 0) * (coin.volume24h ?? 0) || undefined,
});
