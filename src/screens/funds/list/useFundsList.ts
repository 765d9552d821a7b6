import { FundsController } from '@/controllers/FundsController';
import { GlobalSearchController } from '@/controllers/GlobalSearchController';
import { useController } from '@/controllers/useController';
import { DedupingIntervals } from '@/core/constants';
import { FundsListSortValue } from '@/core/enums';
import type { TFundListItem } from '@/core/records';
import { useRFundsListFilters, useRFundsListSort } from '@/core/store';
import type { LoadedRows } from '@/hooks/loaded';
import { useLoaded } from '@/hooks/useLoaded';
import { usePages } from '@/hooks/usePages';

import { findFundNames } from './findFunds';

const PAGE = 50;

/** The funds in the order and with the filter of the person, and those that a text finds. */
export function useFundsList(text: string): LoadedRows<TFundListItem> {
  const controller = useController(FundsController);
  const searchController = useController(GlobalSearchController);
  const filters = controller.prepareFiltersForRequest(useRFundsListFilters());
  const { value, direction: orderDirection } = useRFundsListSort();
  const orderBy = value === FundsListSortValue.default ? undefined : value;

  // The service finds funds by whole names only, so their parts are looked up in the index of the global search.
  const index = useLoaded('search', () => searchController.getGlobalSearchData(), {
    keepFor: DedupingIntervals.EXTRA_LONG,
  });
  const names = findFundNames(text, index.data?.funds ?? []);
  const isWaiting = names !== undefined && !index.data;

  const funds = usePages<TFundListItem>(
    isWaiting ? undefined : ['funds/table', filters, orderBy, orderDirection, names],
    {
      loadPage: async (page) => {
        const { data: rows } = await controller.getFundingRounds({
          offset: page,
          limit: PAGE,
          // A blank finds none; without the field the service would send all.
          name: names && (names.join(',') || ' '),
          ...filters,
          orderDirection,
          orderBy,
        });
        // The service doesn't say how many there are: a page with room left is the last one.
        return { rows, hasMore: rows.length === PAGE };
      },
      idOf: ({ slug }) => slug,
    },
  );
  return isWaiting ? { ...index, data: undefined } : funds;
}
