import type { SortRecord } from '@/components/lists/sortRecord';
import type { CoinsController } from '@/controllers/CoinsController';
import { DedupingIntervals } from '@/core/constants';
import type { COINS_LIST_MODE, EnumPeriod, TListSort } from '@/core/enums';
import type { TCoinListItem } from '@/core/records';
import type { PagedRows } from '@/hooks/usePages';

/** What the pages of a list have in common. */
type CoinListQuery = ReturnType<typeof toQuery>;

const PAGE_SIZE = 50;

export const toQuery = (
  mode: COINS_LIST_MODE,
  sort: SortRecord<TListSort> | undefined,
  period: EnumPeriod,
  filters?: Record<string, string | number | undefined>,
) => ({ mode, orderBy: sort?.value, orderDirection: sort?.direction, period, ...filters });

export const questionOf = (query: CoinListQuery) => ['mobile/v1/coins', query] as const;

/** The coins that the service finds, page by page. */
export const coinPages = (
  coinsController: CoinsController,
  query: CoinListQuery,
): PagedRows<TCoinListItem> => ({
  loadPage: async (page) => {
    const { data, meta } = await coinsController.fetchCoinsList({
      ...query,
      page: page + 1,
      count: PAGE_SIZE,
    });
    return { rows: data, total: meta?.count ?? data.length };
  },
  idOf: ({ key }) => key,
  keepFor: DedupingIntervals.SHORT,
});
