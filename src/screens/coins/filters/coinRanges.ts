import { DEFAULT_MAX_VALUES } from '@/components/filters/rangeStops';
import type { RangeBounds } from '@/components/filters/RangeFilterRow';

/** The ranges that every filter of coins offers. */
export const coinRanges = {
  marketCap: {
    min: 0,
    max: DEFAULT_MAX_VALUES.marketCap,
    marks: [1e6, 5e6, 1e7, 1e8, 5e8, 1e9, 1e10],
    sliceMarks: true,
  },
  volume: {
    min: 0,
    max: DEFAULT_MAX_VALUES.volume,
    // The highest is a stop as well as the name of the open end.
    marks: [1e5, 1e6, 5e6, 1e7, 1e8, 5e8, 1e9, 1e9],
    sliceMarks: true,
  },
  circulatingSupply: {
    min: 0,
    max: 1e11,
    marks: [1e5, 1e6, 1e7, 1e8, 1e9, 1e10, 1e11],
    sliceMarks: true,
    inputPreSymbol: '',
  },
  fullyDilutedValuation: {
    min: 0,
    max: 1e11,
    marks: [1e8, 5e8, 1e9, 5e9, 1e10, 5e10, 1e11],
    sliceMarks: true,
  },
} satisfies Record<string, RangeBounds>;
