import { useEffect, useState } from 'react';

import { CoinDetailController } from '@/controllers/CoinDetailController';
import { useController } from '@/controllers/useController';
import type { TTokenUnlock } from '@/core/records';
import { useRTokenUnlockListFilter, useRTokenUnlockListSort } from '@/core/store';
import { useCursorList } from '@/hooks/useCursorList';

import { prepareFilters } from './unlockFilters';

/** Where a page begins, among the coins that the search has found. */
type Place = { skip: number; coins?: string[] };

const PAGE = 20;

/** The market's next unlocks: in the order and with the filter of the person, and those that a text finds. */
export function useTokenUnlocks(text: string, enableSmallUnlocks: boolean) {
  const controller = useController(CoinDetailController);
  const { value: sortingColumn, direction: sortingDirection } = useRTokenUnlockListSort();
  const filters = prepareFilters(useRTokenUnlockListFilter());
  const search = useSettled(text);
  const query = { enableSmallUnlocks, sortingColumn, sortingDirection, ...filters };

  const findCoins = async () => {
    if (!search.trim()) return undefined;
    const found = await controller.getConsolidatedVestingFind({ limit: PAGE, search, enableSmallUnlocks });
    return found.map(({ key }) => key);
  };

  return useCursorList<TTokenUnlock, Place>(['token-unlocks', search, query], async (place) => {
    const { skip, coins } = place ?? { skip: 0, coins: await findCoins() };
    if (coins && !coins.length) return { items: [] };

    const { data, total } = await controller.getConsolidatedVesting({
      ...query,
      watchlistCoins: false,
      skip,
      limit: PAGE,
      coins,
    });
    const hasMore = data.length === PAGE && skip + PAGE < total;
    return { items: data, next: hasMore ? { skip: skip + PAGE, coins } : undefined };
  });
}

const PAUSE_MS = 350;

/** The text once somebody has stopped typing. */
function useSettled(text: string) {
  const [settled, setSettled] = useState(text);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(text), PAUSE_MS);
    return () => clearTimeout(timer);
  }, [text]);
  return settled;
}
