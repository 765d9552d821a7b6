import { DropHuntingController } from '@/controllers/DropHuntingController';
import { toDropHuntingQuery } from '@/controllers/filters/toDropHuntingQuery';
import { useController } from '@/controllers/useController';
import type { DropHuntingActivityStatus } from '@/core/enums';
import type { TDropHuntingActivity, TDropHuntingAvailableFilters } from '@/core/records';
import { foldCase } from '@/core/search';
import { useRDropHuntingTableFilters } from '@/core/store';
import type { LoadedRows } from '@/hooks/loaded';
import { usePages } from '@/hooks/usePages';

import { useGetDropHuntingAvailableFilters } from './useGetDropHuntingAvailableFilters';

const PAGE = 50;

interface Wanted {
  text: string;
  /** These two take the place of what the filter says of them. */
  type?: string;
  status?: DropHuntingActivityStatus;
}

/** The activities that the filter, the quick choices and the search leave, page by page. */
export function useActivities({ text, type, status }: Wanted): LoadedRows<TDropHuntingActivity> {
  const controller = useController(DropHuntingController);
  const filters = useRDropHuntingTableFilters();
  const options = useGetDropHuntingAvailableFilters();
  const isSearch = text.trim() !== '';
  const coins = isSearch ? findCoins(text, options.data?.coins) : undefined;

  const activities = usePages<TDropHuntingActivity>(
    isSearch && !coins?.length ? undefined : ['drop-hunting/activities/table', filters, type, status, coins],
    {
      loadPage: async (page) => {
        const { data, count } = await controller.fetchActivityTable({
          ...toDropHuntingQuery(filters),
          ...(type && { activityTypesAny: [type] }),
          ...(status && { statuses: status }),
          coins,
          offset: page * PAGE,
          limit: PAGE,
        });
        return { rows: data, total: count };
      },
      idOf: ({ key }) => key,
    },
  );

  // A text that is typed before the coins are loaded waits for them.
  return isSearch && !options.data ? { ...activities, ...options, data: undefined } : activities;
}

/** The keys of the coins that a text finds: those of that symbol or name, then those that begin with it. */
export function findCoins(text: string, coins: TDropHuntingAvailableFilters['coins'] = []) {
  const wanted = foldCase(text.trim());
  const fits = [
    (word: string) => word === wanted,
    (word: string) => word.startsWith(wanted),
    (word: string) => word.includes(wanted),
  ];
  return coins
    .map(({ key, name = '', symbol = '' }) => {
      const words = [foldCase(symbol), foldCase(name)];
      return { key: key.toLowerCase(), place: fits.findIndex((fit) => words.some(fit)) };
    })
    .filter(({ place }) => place >= 0)
    .sort((a, b) => a.place - b.place)
    .map(({ key }) => key);
}
