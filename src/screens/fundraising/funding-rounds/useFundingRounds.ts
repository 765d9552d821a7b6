/*
 * Joins the stored filter and sort of the funding rounds to a paged request, and returns the pages
 * together with whether a filter is active. A search takes two steps: the text first yields
 * project keys, which then narrow the same list request through its `coins` filter.
 */
import { hasActiveFilter } from '@/components/filters/hasActiveFilter';
import { CoinsController } from '@/controllers/CoinsController';
import { useController } from '@/controllers/useController';
import type { TFundingRoundListItem } from '@/core/records';
import { useRFundingRoundsListFilters, useRFundingRoundsListSort } from '@/core/store';
import { useFundingRoundPagination } from '@/hooks/useFundingRoundPagination';

/** The funding rounds of all projects, in the order and with the filter that somebody chose. */
export function useFundingRounds() {
  const controller = useController(CoinsController);
  const filters = controller.filtersFundingRounds(useRFundingRoundsListFilters());
  const sort = useRFundingRoundsListSort();

  const rounds = useFundingRoundPagination<TFundingRoundListItem>({
    // Found keys are spread last, so they replace any `coins` of the stored filter while its other
    // fields stay in force.
    mainRequest: ({ searchKeys, skip }) =>
      controller.getFundingRounds({
        limit: 50,
        skip,
        sortingColumn: sort.value,
        sortingDirection: sort.direction,
        filters: searchKeys ? { ...filters, coins: searchKeys } : filters,
      }),
    searchRequest: async ({ query }) => (await controller.searchFundingRounds(query)).map(({ key }) => key),
    mainRequestDependencies: ['funding rounds', filters, sort],
  });
  return { rounds, hasFilters: hasActiveFilter(filters) };
}
