import type { SortRecord } from '@/components/lists/sortRecord';
import { CoinDetailController } from '@/controllers/CoinDetailController';
import { useController } from '@/controllers/useController';
import { DedupingIntervals } from '@/core/constants';
import type { TCoinTickersQuery } from '@/core/records';
import { usePages } from '@/hooks/usePages';

import { useCoinDetail } from '../CoinDetailContext';
import { toTickersQuery } from './marketsFilters';

/** The keys that the service sorts a coin's markets by. */
export const CoinDetailMarketsSortValue = {
  NAME: 'exchangeName',
  VOLUME: 'volumeUSD',
  PRICE_CHANGE: 'changePercent',
} as const;

export type MarketsSort = SortRecord<NonNullable<TCoinTickersQuery['sortBy']>>;

const PAGE_SIZE = 50;

/** The markets of the coin that pass its filters. */
export function useTickers({ value, direction }: MarketsSort) {
  const controller = useController(CoinDetailController);
  const { key = '', markets } = useCoinDetail();
  const query = { ...toTickersQuery(markets.filters), sortBy: value, sortDirection: direction };
  const question = ['tickers', key, query] as const;

  const tickers = usePages(key ? question : undefined, {
    loadPage: async (page) => {
      const place = { limit: PAGE_SIZE, offset: page * PAGE_SIZE };
      const { data, total } = await controller.getTickersByCoin({ key, query: { ...query, ...place } });
      return { rows: data, total };
    },
    idOf: ({ id }) => id,
    keepFor: DedupingIntervals.SHORT,
  });
  return { tickers, question: JSON.stringify(question) };
}
