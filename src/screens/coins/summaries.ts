import type { SortRecord } from '@/components/lists/sortRecord';
import { TListSort, type EnumPeriod } from '@/core/enums';
import type { TCoinCategorySummary } from '@/core/records';
import { orderByFunctions } from '@/core/sorting';

/** Categories or tags in the order of their names, sizes or changes over the period. */
export function sortSummaries(
  summaries: readonly TCoinCategorySummary[],
  sort: SortRecord<TListSort>,
  period: EnumPeriod,
) {
  return orderByFunctions(summaries, [(summary) => readValue(summary, sort.value, period)], [sort.direction]);
}

function readValue(
  { name, marketCap, avgPriceChange }: TCoinCategorySummary,
  key: TListSort,
  period: EnumPeriod,
) {
  if (key === TListSort.NAME) return name;
  return key === TListSort.PRICE_CHANGE ? avgPriceChange?.[period] : marketCap;
}
