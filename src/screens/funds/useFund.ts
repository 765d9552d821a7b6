import { FundsController } from '@/controllers/FundsController';
import { useController } from '@/controllers/useController';
import { useLoaded } from '@/hooks/useLoaded';

import { findTop } from './findTop';

/** Whoever comes back within a minute finds the fund as it was. */
const FRESH = { keepFor: 60_000 };

/** A fund and the figures about it, asked for side by side. */
export function useFund(slug: string) {
  const controller = useController(FundsController);
  const fund = useLoaded(
    ['fund', slug],
    async () => {
      const data = await controller.getFundDetail(slug);
      if (!data) throw new Error('The reply holds no fund');
      return data;
    },
    FRESH,
  );
  const focusArea = useLoaded(['fund-focus', slug], () => controller.getFundDetailFocusArea(slug), FRESH);
  const avgRoundRaise = useLoaded(
    ['fund-round-sizes', slug],
    () => controller.getFundDetailAvgRoundRaise(slug),
    FRESH,
  );
  const mainCountries = useLoaded(
    ['fund-countries', slug],
    () => controller.getFundDetailMainCountries(slug),
    FRESH,
  );
  const preferredStage = useLoaded(
    ['fund-stages', slug],
    () => controller.getFundDetailPreferredStage(slug),
    FRESH,
  );
  const team = useLoaded(['fund-team', slug], () => controller.getFundDetailTeam(slug), FRESH);

  return {
    fund,
    figures: {
      focusArea,
      avgRoundRaise,
      maxRoundRaise: findTop(avgRoundRaise.data),
      mainCountries,
      preferredStage,
      team,
    },
  };
}
