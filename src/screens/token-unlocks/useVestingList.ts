import { hasActiveFilter } from '@/components/filters/hasActiveFilter';
import { CoinDetailController } from '@/controllers/CoinDetailController';
import { useController } from '@/controllers/useController';
import { DedupingIntervals } from '@/core/constants';
import { useRTokenUnlockListFilter, useRTokenUnlockListSort } from '@/core/store';
import { useFundingRoundPagination } from '@/hooks/useFundingRoundPagination';

import { prepareFilters } from './unlockFilters';

const PAGE = 20;
/** More than have unlocks: a filter may leave only the last of those that a text finds. */
const MOST_FOUND = 10_000;

/** The market's next unlocks: in the order and with the filter of the person, and those that a text finds. */
export function useVestingList(enableSmallUnlocks: boolean) {
  const controller = useController(CoinDetailController);
  const { value: sortingColumn, direction: sortingDirection } = useRTokenUnlockListSort();
  const filters = prepareFilters(useRTokenUnlockListFilter());
  const question = { enableSmallUnlocks, sortingColumn, sortingDirection, ...filters };

  const unlocks = useFundingRoundPagination({
    mainRequest: ({ skip, searchKeys }) =>
      controller.getConsolidatedVesting({
        ...question,
        watchlistCoins: false,
        skip,
        limit: PAGE,
        coins: searchKeys,
      }),
    searchRequest: async ({ query: search }) => {
      const found = await controller.getConsolidatedVestingFind({
        limit: MOST_FOUND,
        search,
        enableSmallUnlocks,
      });
      return found.map(({ key }) => key);
    },
    mainRequestDependencies: question,
    itemsPerPage: PAGE,
    searchDelay: 350,
    keepFor: DedupingIntervals.SHORT,
  });
  return { unlocks, hasFilters: hasActiveFilter(filters) };
}
