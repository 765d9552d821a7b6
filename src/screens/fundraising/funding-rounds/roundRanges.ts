import { DEFAULT_MAX_VALUES } from '@/components/filters/rangeStops';
import { upTo } from '@/components/filters/upTo';

const M = 1_000_000;

const large = upTo([M, 10 * M, 100 * M, 1000 * M, 10_000 * M], { min: 1 });

/** Between which bounds the funding rounds can be filtered, by the name of the filter. */
export const roundRanges = {
  raise: upTo([0.1 * M, 0.5 * M, M, 10 * M, 50 * M, 100 * M, DEFAULT_MAX_VALUES.raise]),
  totalRaise: large,
  valuation: large,
  twitterScore: upTo([0, 1000, 4000, 16_000], { inputPreSymbol: '', isHideDefaultMarksSymbol: true }),
};
