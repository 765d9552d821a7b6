import { FundsController } from '@/controllers/FundsController';
import { useController } from '@/controllers/useController';
import { EnumConditions } from '@/core/enums';
import type { TFundingRoundListItem } from '@/core/records';
import { useFundingRoundPagination } from '@/hooks/useFundingRoundPagination';

/** The rounds that a fund took part in, the latest first. */
export function useFundRounds(slug: string) {
  const controller = useController(FundsController);
  const funds = { condition: EnumConditions.or, data: [slug] };

  return useFundingRoundPagination<TFundingRoundListItem>({
    mainRequest: ({ searchKeys, skip }) =>
      controller.geFundDetailFundingRounds(searchKeys ? { funds, coins: searchKeys } : { funds }, skip),
    searchRequest: async ({ query }) => {
      if (!query.trim()) return [];
      const found = await controller.getFundDetailFundingRoundsSearch(slug, query.toLowerCase());
      return found.map(({ key }) => key);
    },
    mainRequestDependencies: ['fund rounds', slug],
    itemsPerPage: 10,
  });
}
