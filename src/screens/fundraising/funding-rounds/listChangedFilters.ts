import type { TFundingRoundsListFilter } from '@/core/store';

/** The filters that the analytics tell apart; each has its place as its number. */
const told = ['funds', 'fundType', 'stage', 'date', 'category', 'tags', 'raise'] as const;

/** The numbers of the filters that differ, joined by commas; empty when none of the told ones does. */
export const listChangedFilters = (before: TFundingRoundsListFilter, after: TFundingRoundsListFilter) =>
  told
    .flatMap((name, index) => (JSON.stringify(before[name]) === JSON.stringify(after[name]) ? [] : index + 1))
    .join();
