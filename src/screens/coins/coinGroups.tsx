import {
  useGetRCoinsCategoriesFilter,
  useGetRCoinsTags,
  useGetRCoinsTagsFilter,
  useRGetRCoinsCategories,
} from '@/core/store';

import { CoinGroupScreen } from './CoinGroupScreen';
import type { GroupKind } from './useGroupCoins';

const category: GroupKind = {
  groupPath: 'fetchCoinCategoryBySlug',
  loadGroup: (coinsController, slug) => coinsController.fetchCoinCategoryBySlug(slug),
  coinsPath: 'coins/v2?categoryIds',
  loadCoins: (coinsController, id) => coinsController.fetchCoinsByCategoryId(id),
};

const tag: GroupKind = {
  groupPath: 'fetchCoinTagBySlug',
  loadGroup: (coinsController, slug) => coinsController.fetchCoinTagBySlug(slug),
  coinsPath: 'coins?tagsIds=',
  loadCoins: (coinsController, id) => coinsController.fetchCoinsByTagId(id),
};

/** The coins of one category. All categories share a filter. */
export const CoinsCategories = () => (
  <CoinGroupScreen
    kind={category}
    groups={useRGetRCoinsCategories()}
    filter={useGetRCoinsCategoriesFilter()}
    saveFilter={(coinsController, filter) => coinsController.setCoinsCategoriesFilters(filter)}
    hiddenFilter="category"
  />
);

/** The coins of one tag. All tags share a filter. */
export const CoinsTags = () => (
  <CoinGroupScreen
    kind={tag}
    groups={useGetRCoinsTags()}
    filter={useGetRCoinsTagsFilter()}
    saveFilter={(coinsController, filter) => coinsController.setCoinsTagsFilters(filter)}
    hiddenFilter="tags"
  />
);
