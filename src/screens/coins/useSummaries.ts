import useSWR from 'swr';

import { CoinsController } from '@/controllers/CoinsController';
import { useController } from '@/controllers/useController';
import { DedupingIntervals } from '@/core/constants';
import type { TCoinCategorySummary } from '@/core/records';

import { readList } from './readList';

const options = { dedupingInterval: DedupingIntervals.EXTRA_LONG };

/** All categories and all tags with the figures of their coins. Both load at once, so that the switch answers. */
export function useSummaries() {
  const coinsController = useController(CoinsController);
  const categories = useSWR<TCoinCategorySummary[], Error>(
    { path: '/coin-categories?withSummary=true' },
    async () => readList(await coinsController.fetchCoinsCategoriesWithSummary()),
    options,
  );
  const tags = useSWR<TCoinCategorySummary[], Error>(
    { path: '/coin-tags?withSummary=true' },
    async () => readList(await coinsController.fetchCoinTagsWithSummary()),
    options,
  );
  return { categories, tags };
}
