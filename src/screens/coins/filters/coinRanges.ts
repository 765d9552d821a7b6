import { upTo } from '@/components/filters/upTo';

/** The ranges that every filter of coins offers. */
export const coinRanges = {
  marketCap: upTo([1e6, 5e6, 1e7, 1e8, 5e8, 1e9, 1e10]),
  // The highest is a stop as well as the name of the open end.
  volume: upTo([1e5, 1e6, 5e6, 1e7, 1e8, 5e8, 1e9, 1e9]),
  circulatingSupply: upTo([1e5, 1e6, 1e7, 1e8, 1e9, 1e10, 1e11], { inputPreSymbol: '' }),
  fullyDilutedValuation: upTo([1e8, 5e8, 1e9, 5e9, 1e10, 5e10, 1e11]),
};
