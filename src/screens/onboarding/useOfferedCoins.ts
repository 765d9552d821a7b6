import useSWR from 'swr';

import { CoinsController } from '@/controllers/CoinsController';
import { useController } from '@/controllers/useController';
import { DedupingIntervals } from '@/core/constants';
import { COINS_LIST_MODE, EnumPeriod, TListSort, TSortDirection } from '@/core/enums';

export const offeredLists = ['top100', 'market_leaders', 'memes'] as const;
export type OfferedList = (typeof offeredLists)[number];

/** Coins that many people follow. All lists are asked for at once, so that each is there when it is looked at. */
export function useOfferedCoins(selected: OfferedList) {
  const coinsController = useController(CoinsController);

  const top100 = useSWR('coins/compact-list/all', () => coinsController.fetchCoinsList(TOP_100), KEEP_LONG);
  const marketLeaders = useSWR(
    'coins/compact-list/market_leaders',
    () => coinsController.fetchCoinsList(MARKET_LEADERS),
    KEEP_LONG,
  );
  const memes = useSWR(
    'coins/compact-list/memes',
    () => coinsController.fetchCoinsByCategoryId(MEMES_CATEGORY),
    KEEP_LONG,
  );

  return {
    top100: { coins: top100.data?.data, isLoading: top100.isLoading },
    market_leaders: { coins: marketLeaders.data?.data, isLoading: marketLeaders.isLoading },
    memes: { coins: memes.data?.slice(0, 100), isLoading: memes.isLoading },
  }[selected];
}

const KEEP_LONG = { dedupingInterval: DedupingIntervals.EXTRA_LONG };

const TOP_100 = {
  mode: COINS_LIST_MODE.all,
  page: 1,
  count: 100,
  orderBy: TListSort.RANK,
  orderDirection: TSortDirection.ASC,
  period: EnumPeriod['24H'],
};
const MARKET_LEADERS = {
  ...TOP_100,
  mode: COINS_LIST_MODE.gainers,
  count: 50,
  orderBy: TListSort.PRICE_CHANGE,
  orderDirection: TSortDirection.DESC,
};
const MEMES_CATEGORY = 59;
