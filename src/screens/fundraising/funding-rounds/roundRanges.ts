import type { RangeBounds } from '@/components/filters/RangeFilterRow';
import { DEFAULT_MAX_VALUES } from '@/components/filters/rangeStops';

const M = 1_000_000;

const large: RangeBounds = {
  min: 1,
  max: 10_000 * M,
  marks: [M, 10 * M, 100 * M, 1000 * M, 10_000 * M],
  sliceMarks: true,
};

/** Between which bounds the funding rounds can be filtered, by the name of the filter. */
export const roundRanges = {
  raise: {
    min: 0,
    max: DEFAULT_MAX_VALUES.raise,
    marks: [0.1 * M, 0.5 * M, M, 10 * M, 50 * M, 100 * M, DEFAULT_MAX_VALUES.raise],
    sliceMarks: true,
  },
  totalRaise: large,
  valuation: large,
  twitterScore: {
    min: 0,
    max: 16_000,
    marks: [0, 1000, 4000, 16_000],
    sliceMarks: true,
    inputPreSymbol: '',
    isHideDefaultMarksSymbol: true,
  },
} satisfies Record<string, RangeBounds>;
