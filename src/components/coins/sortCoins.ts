import type { SortRecord } from '@/components/lists/sortRecord';
import { TListSort, type EnumPeriod } from '@/core/enums';
import { getPercentChange } from '@/core/format';
import type { TCoinListItem } from '@/core/records';
import { orderByFunctions } from '@/core/sorting';

/** Coins in the order of a column of their table; those without a value come last. */
export const sortCoins = (coins: readonly TCoinListItem[], sort: SortRecord<TListSort>, period: EnumPeriod) =>
  orderByFunctions(coins, [(coin) => readValue(coin, sort.value, period)], [sort.direction]);

function readValue(coin: TCoinListItem, key: TListSort, period: EnumPeriod) {
  // "iExec" stands among the names with I.
  if (key === TListSort.NAME) return coin.name.toLowerCase();
  return key === TListSort.PRICE_CHANGE ? getPercentChange(coin, period, 'USD') : coin.marketCap;
}
