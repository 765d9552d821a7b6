import type { ValueOf } from './valueOf';

/** Kinds of search results; the stored search history keeps these words. */
export const RGlobalSearchItemType = {
  DERIVATIVE: 'derivative',
  COIN: 'coin',
  ICO: 'ico',
  EXCHANGE: 'exchange',
  IDO_PLATFORM: 'ido-platform',
  FUNDING: 'funding',
  CATEGORIES: 'categories',
  TAGS: 'tags',
  FUNDS: 'funds',
  TRENDING: 'trending',
} as const;
export type RGlobalSearchItemType = ValueOf<typeof RGlobalSearchItemType>;
