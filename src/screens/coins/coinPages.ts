import type { SortRecord } from '@/components/filters/sortRecord';
import type { CoinsController } from '@/controllers/CoinsController';
import type { COINS_LIST_MODE, EnumPeriod, TListSort } from '@/core/enums';
import type { TCoinListItem } from '@/core/records';

export type LoadedPages = { coins: TCoinListItem[]; pageCount: number; total: number };

/** What the pages of a list have in common. */
export type CoinListQuestion = ReturnType<typeof toQuestion>;

const PAGE_SIZE = 50;

export const toQuestion = (
  mode: COINS_LIST_MODE,
  sort: SortRecord<TListSort> | undefined,
  period: EnumPeriod,
  filters?: Record<string, string | number | undefined>,
) => ({ mode, orderBy: sort?.value, orderDirection: sort?.direction, period, ...filters });

/** Where the request cache keeps the pages of a question. */
export const keyOfPages = (question: CoinListQuestion) => ['mobile/v1/coins', question];

/** The pages that are there and the one after them; without any, the first page. */
export async function loadNextPage(
  coinsController: CoinsController,
  question: CoinListQuestion,
  loaded?: LoadedPages,
): Promise<LoadedPages> {
  const page = (loaded?.pageCount ?? 0) + 1;
  const { data, meta } = await coinsController.fetchCoinsList({ ...question, page, count: PAGE_SIZE });
  return {
    coins: [...(loaded?.coins ?? []), ...data],
    pageCount: page,
    total: meta?.count ?? data.length,
  };
}
