import { FundsController } from '@/controllers/FundsController';
import { useController } from '@/controllers/useController';
import { useLoaded } from '@/hooks/useLoaded';

import { findStartDate, type TrackPeriod } from './trackPeriods';

/** How many investments a fund made in each month of a period. */
export function useInvestmentTrack(slug: string, period: TrackPeriod | undefined) {
  const controller = useController(FundsController);

  return useLoaded(period && ['fund-track', slug, period], () => {
    const startDate = period && findStartDate(period);
    return controller.getFundDetailInvestmentTrack(slug, [
      { groupBy: 'month' },
      { slug },
      ...(startDate ? [{ startDate }] : []),
    ]);
  });
}
