import type { TPriceChangePeriods } from '@/core/store';

/** Over how many periods a price-change filter has a bound. */
export const countNonEmptyPeriods = (periods: TPriceChangePeriods) =>
  Object.values(periods).filter(({ from, to }) => from !== '' || to !== '').length;
