/*
 * Builds the stops of the range filters once, when the module loads. The settings form uses the
 * property names as names of filter fields too, so renaming one here means renaming it there.
 */
import { DEFAULT_MAX_VALUES } from '@/components/filters/rangeStops';
import { upTo } from '@/components/filters/upTo';

const K = 1000;
const M = 1000 * K;

/**
 * Shared by the raise of a single sale and the total raise, so a changed stop moves both filters.
 */
const raise = upTo([50 * K, 200 * K, 400 * K, 600 * K, 800 * K, M, DEFAULT_MAX_VALUES.raise2]);

/** Between which bounds the sales can be filtered, by the name of the filter. */
export const saleRanges = {
  roi: upTo([0.1, 1, 5, 10, 20, 50], { isDecimal: true, inputPreSymbol: '' }),
  athRoi: upTo([1, 10, 50, 100, 200, 500], { isDecimal: true, inputPreSymbol: '' }),
  raise,
  totalRaise: raise,
  marketCap: upTo([500 * K, M, 5 * M, 10 * M, 100 * M, 500 * M, DEFAULT_MAX_VALUES.marketCap], {
    isDecimal: true,
  }),
  initialCap: upTo([100 * K, 500 * K, M, 5 * M, 10 * M, 50 * M, DEFAULT_MAX_VALUES.initialCap]),
  volume24h: upTo([100 * K, M, 5 * M, 10 * M, 100 * M, 500 * M, DEFAULT_MAX_VALUES.volume], {
    isDecimal: true,
  }),
  salePrice: upTo([0.01, 0.1, 0.5, 1, 2, DEFAULT_MAX_VALUES.salePrice], { isDecimal: true }),
  twitterScore: upTo([0, 1000, 4000, 16_000], { inputPreSymbol: '', isHideDefaultMarksSymbol: true }),
};
