import { CoinsController } from '@/controllers/CoinsController';
import { useController } from '@/controllers/useController';
import { DedupingIntervals } from '@/core/constants';
import { useLoaded } from '@/hooks/useLoaded';

const options = { keepFor: DedupingIntervals.SHORT };

/** All categories and all tags with the figures of their coins. Both load at once, so that the switch answers. */
export function useSummaries() {
  const coinsController = useController(CoinsController);
  return {
    categories: useLoaded(
      'coin-categories?withSummary',
      () => coinsController.fetchCoinsCategoriesWithSummary(),
      options,
    ),
    tags: useLoaded('coin-tags?withSummary', () => coinsController.fetchCoinTagsWithSummary(), options),
  };
}
