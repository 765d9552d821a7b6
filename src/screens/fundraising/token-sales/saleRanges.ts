import type { RangeBounds } from '@/components/filters/RangeFilterRow';
import { DEFAULT_MAX_VALUES } from '@/components/filters/rangeStops';

const bounds = (marks: readonly number[], more: RangeBounds = {}): RangeBounds => ({
  min: 0,
  max: marks.at(-1),
  marks,
  sliceMarks: true,
  ...more,
});

const K = 1000;
const M = 1000 * K;

const raise = bounds([50 * K, 200 * K, 400 * K, 600 * K, 800 * K, M, DEFAULT_MAX_VALUES.raise2]);

/** Between which bounds the sales can be filtered, by the name of the filter. */
export const saleRanges = {
  roi: bounds([0.1, 1, 5, 10, 20, 50], { isDecimal: true, inputPreSymbol: '' }),
  athRoi: bounds([1, 10, 50, 100, 200, 500], { isDecimal: true, inputPreSymbol: '' }),
  raise,
  totalRaise: raise,
  marketCap: bounds([500 * K, M, 5 * M, 10 * M, 100 * M, 500 * M, DEFAULT_MAX_VALUES.marketCap], {
    isDecimal: true,
  }),
  initialCap: bounds([100 * K, 500 * K, M, 5 * M, 10 * M, 50 * M, DEFAULT_MAX_VALUES.initialCap]),
  volume24h: bounds([100 * K, M, 5 * M, 10 * M, 100 * M, 500 * M, DEFAULT_MAX_VALUES.volume], {
    isDecimal: true,
  }),
  salePrice: bounds([0.01, 0.1, 0.5, 1, 2, DEFAULT_MAX_VALUES.salePrice], { isDecimal: true }),
  twitterScore: bounds([0, 1000, 4000, 16_000], { inputPreSymbol: '', isHideDefaultMarksSymbol: true }),
};
