import { CoinsController } from '@/controllers/CoinsController';
import { useController } from '@/controllers/useController';
import { DedupingIntervals } from '@/core/constants';
import type { TCoinListItem } from '@/core/records';
import type { TCoinsCategoriesFilter } from '@/core/store';
import { arrange, type Loaded } from '@/hooks/loaded';
import { useLoaded } from '@/hooks/useLoaded';

import { transformFiltersForRequest } from './transformFiltersForRequest';

type Group = { id: number; name: string };

/** How the groups of a kind, categories or tags, are found and what belongs to them. */
export type GroupKind = {
  groupPath: string;
  loadGroup: (coinsController: CoinsController, slug: string) => Promise<Group | undefined>;
  coinsPath: string;
  loadCoins: (coinsController: CoinsController, id: number) => Promise<TCoinListItem[]>;
};

/** The coins of one category or tag; while a filter is set, only those that pass it. */
export function useGroupCoins(kind: GroupKind, slug: string, filter: TCoinsCategoriesFilter) {
  const coinsController = useController(CoinsController);
  const parameters = transformFiltersForRequest(filter);
  const isActiveFilter = Object.keys(parameters).length > 0;

  const group = useLoaded([kind.groupPath, slug], async () =>
    readGroup(await kind.loadGroup(coinsController, slug)),
  );
  const id = group.data?.id;
  const all = useLoaded(
    id === undefined ? undefined : [kind.coinsPath, id],
    async () => (id === undefined ? [] : kind.loadCoins(coinsController, id)),
    { keepFor: DedupingIntervals.SHORT },
  );
  const filtered = useLoaded(isActiveFilter ? ['coins/filters2', parameters] : undefined, () =>
    coinsController.fetchFilteredCoins(parameters),
  );

  const steps = [group, all, filtered];
  const known: Loaded<TCoinListItem[]> = {
    data: isActiveFilter && !filtered.data ? undefined : all.data,
    isLoading: steps.some(({ isLoading }) => isLoading),
    isFailed: steps.some(({ isFailed }) => isFailed),
    isRefreshing: steps.some(({ isRefreshing }) => isRefreshing),
    refresh: async () => {
      // The coins follow by themselves once the group is known.
      await Promise.all([group.data ? all.refresh() : group.refresh(), isActiveFilter && filtered.refresh()]);
    },
  };
  const coins = arrange(known, (list) => (filtered.data ? keepFiltered(list, filtered.data) : list));
  return { name: group.data?.name, isActiveFilter, coins };
}

function readGroup(group: Group | undefined) {
  if (typeof group?.id !== 'number') throw new Error('The reply holds no category or tag');
  return group;
}

/** The coins that are also among the filtered ones, in their own order. */
function keepFiltered(coins: TCoinListItem[], filtered: readonly { key: string }[]) {
  const keys = new Set(filtered.map(({ key }) => key));
  return coins.filter(({ key }) => keys.has(key));
}
