import { EnumPeriod } from '@/core/enums';
import type { TCoinDetail } from '@/core/records';

const { '7D': WEEK, '30D': MONTH, '3M': QUARTER, '6M': HALF_YEAR, YTD, '1Y': YEAR } = EnumPeriod;

/** The periods of which everything is known: the price at their start, and the highest and lowest since. */
export function findPricePeriods({ histPrices, histData }: TCoinDetail) {
  return [WEEK, MONTH, QUARTER, HALF_YEAR, YTD, YEAR].flatMap((code) => {
    const start = histPrices?.[code]?.USD;
    const high = histData?.high?.[code]?.USD;
    const low = histData?.low?.[code]?.USD;
    return start && high && low ? [{ code, start, high, low }] : [];
  });
}

type PricePeriod = ReturnType<typeof findPricePeriods>[number];

/** One scale for the bars of all periods. Even the lowest price stands a little above its bottom. */
export function findScale(periods: PricePeriod[]) {
  const bottom = Math.min(...periods.map(({ low }) => low)) * 0.95;
  const top = Math.max(...periods.map(({ high }) => high));
  return {
    shareOf: (price: number) => (price - bottom) / (top - bottom),
    /** Prices at equal distances, from the bottom to the top. */
    steps: (count: number) =>
      Array.from({ length: count }, (_, step) => bottom + ((top - bottom) * step) / (count - 1)),
  };
}
