import { CoinsController } from '@/controllers/CoinsController';
import { useController } from '@/controllers/useController';
import { DedupingIntervals } from '@/core/constants';
import { COINS_LIST_MODE, EnumPeriod, TListSort, TSortDirection } from '@/core/enums';
import { useLoaded } from '@/hooks/useLoaded';

export const offeredLists = ['top100', 'market_leaders', 'memes'] as const;
export type OfferedList = (typeof offeredLists)[number];

/** Coins that many people follow. All lists are asked for at once, so that each is there when it is looked at. */
export function useOfferedCoins(selected: OfferedList) {
  const coinsController = useController(CoinsController);
  const load = async (query: typeof TOP_100 | typeof MARKET_LEADERS) =>
    (await coinsController.fetchCoinsList(query)).data;

  return {
    top100: useLoaded('offered-coins/top100', () => load(TOP_100), KEEP_LONG),
    market_leaders: useLoaded('offered-coins/market_leaders', () => load(MARKET_LEADERS), KEEP_LONG),
    memes: useLoaded(
      'offered-coins/memes',
      async () => (await coinsController.fetchCoinsByCategoryId(MEMES_CATEGORY)).slice(0, 100),
      KEEP_LONG,
    ),
  }[selected];
}

const KEEP_LONG = { keepFor: DedupingIntervals.EXTRA_LONG };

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
