/*
 * Joins the stored filter and sort of one status to a paged request for its token sales, and tells
 * whether a filter is active. A search first finds project keys within that status, which then
 * narrow the list request.
 */
import { hasActiveFilter } from '@/components/filters/hasActiveFilter';
import { CoinsController } from '@/controllers/CoinsController';
import { useController } from '@/controllers/useController';
import { DedupingIntervals } from '@/core/constants';
import type { CrowdsaleStatus } from '@/core/enums';
import type { TTokenSaleListItem } from '@/core/records';
import { useRICOListFilters, useRICOListSort } from '@/core/store';
import { useFundingRoundPagination } from '@/hooks/useFundingRoundPagination';

/** The token sales of a status, in the order and with the filter that somebody chose for it. */
export function useTokenSales(status: CrowdsaleStatus) {
  const controller = useController(CoinsController);
  // Used for any status, whatever the name says.
  const filters = controller.filtersICOListUpcoming(useRICOListFilters(status));
  // May be undefined; column and direction then go out undefined, and no order is asked for.
  const sort = useRICOListSort(status);

  // The status, filter and sort are part of the dependencies, so the pages of one choice are not
  // mixed with those of another.
  const sales = useFundingRoundPagination<TTokenSaleListItem>({
    mainRequest: ({ searchKeys, skip }) =>
      controller.getTokenSaleList(status, {
        limit: 50,
        filters: searchKeys ? { ...filters, coins: searchKeys } : filters,
        skip,
        sortingColumn: sort?.value,
        sortingDirection: sort?.direction,
      }),
    searchRequest: async ({ query }) =>
      (await controller.searchTokenSale(status, query)).map(({ key }) => key),
    mainRequestDependencies: ['token sales', status, filters, sort],
    keepFor: DedupingIntervals.SHORT,
  });
  return { sales, hasFilters: hasActiveFilter(filters) };
}
