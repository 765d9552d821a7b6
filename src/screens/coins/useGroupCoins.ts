import { useState } from 'react';
import useSWR from 'swr';

import { CoinsController } from '@/controllers/CoinsController';
import { useController } from '@/controllers/useController';
import { DedupingIntervals } from '@/core/constants';
import type { TCoinListItem } from '@/core/records';
import type { TCoinsCategoriesFilter } from '@/core/store';

import { keepFiltered } from './groupCoins';
import { readList } from './readList';
import { transformFiltersForRequest } from './transformFiltersForRequest';

type Group = { id: number; name: string };

/** How the groups of a kind, categories or tags, are found and what belongs to them. */
export type GroupKind = {
  groupPath: string;
  loadGroup: (coinsController: CoinsController, slug: string) => Promise<Group | undefined>;
  coinsPath: string;
  loadCoins: (coinsController: CoinsController, id: number) => Promise<TCoinListItem[] | undefined>;
};

const options = { dedupingInterval: DedupingIntervals.MEDIUM };

/** The coins of one category or tag; while a filter is set, only those that pass it. */
export function useGroupCoins(kind: GroupKind, slug: string, filter: TCoinsCategoriesFilter) {
  const coinsController = useController(CoinsController);
  const [isRefreshing, setIsRefreshing] = useState(false);
  const parameters = transformFiltersForRequest(filter);
  const isActiveFilter = Object.keys(parameters).length > 0;

  const group = useSWR<Group, Error>(
    { path: kind.groupPath, key: slug },
    async () => readGroup(await kind.loadGroup(coinsController, slug)),
    options,
  );
  const id = group.data?.id;
  const coins = useSWR<TCoinListItem[], Error>(
    id === undefined ? null : { path: kind.coinsPath, key: id },
    async () => readList(id === undefined ? [] : await kind.loadCoins(coinsController, id)),
    options,
  );
  const filtered = useSWR<{ key: string }[], Error>(
    isActiveFilter ? { path: 'coins/filters2', parameters } : null,
    async () => readList(await coinsController.fetchFilteredCoins(parameters)),
    options,
  );

  const refresh = async () => {
    setIsRefreshing(true);
    // The coins follow by themselves once the group is known.
    await Promise.all([group.data ? coins.mutate() : group.mutate(), isActiveFilter && filtered.mutate()]);
    setIsRefreshing(false);
  };

  const all = coins.data ?? [];
  return {
    name: group.data?.name ?? '',
    coins: isActiveFilter ? keepFiltered(all, filtered.data ?? []) : all,
    isActiveFilter,
    isLoading: group.isLoading || coins.isLoading || filtered.isLoading,
    isFailed: !coins.data && Boolean(group.error ?? coins.error),
    isRefreshing,
    refresh,
  };
}

function readGroup(group: Group | undefined) {
  if (typeof group?.id !== 'number') throw new Error('The reply holds no category or tag');
  return group;
}
