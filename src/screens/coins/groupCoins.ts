import type { SortRecord } from '@/components/filters/sortRecord';
import { TListSort, type EnumPeriod } from '@/core/enums';
import { getPercentChange } from '@/core/format';
import type { TCoinListItem } from '@/core/records';
import { orderByFunctions } from '@/core/sorting';

/** The coins that are also among the filtered ones, in their own order. */
export function keepFiltered(coins: readonly TCoinListItem[], filtered: readonly { key: string }[]) {
  const keys = new Set(filtered.map(({ key }) => key));
  return coins.filter(({ key }) => keys.has(key));
}

export function sortCoins(coins: readonly TCoinListItem[], sort: SortRecord<TListSort>, period: EnumPeriod) {
  return orderByFunctions(coins, [(coin) => readValue(coin, sort.value, period)], [sort.direction]);
}

function readValue(coin: TCoinListItem, key: TListSort, period: EnumPeriod) {
  if (key === TListSort.NAME) return coin.name;
  return key === TListSort.PRICE_CHANGE ? getPercentChange(coin, period, 'USD') : coin.marketCap;
}
