import { RGlobalSearchItemType } from '@/core/enums';
import type { TGlobalSearchData, TGlobalSearchHit } from '@/core/records';

import { getCoinsResult, prepareCoinSearch } from './coinSearch';
import { getIcoResult, getSearchResult, prepareEntrySearch } from './entrySearch';
import { foldCase } from './foldCase';

/** Makes the whole index ready, so that the first typed letter is as quick as the others. */
export function prepareGlobalSearch({ coins, ...others }: TGlobalSearchData): void {
  prepareCoinSearch(coins);
  Object.values(others).forEach(prepareEntrySearch);
}

/** Everything that the text finds, in the order in which it is shown. */
export function searchGlobally(text: string, data: TGlobalSearchData | undefined): TGlobalSearchHit[] {
  const query = foldCase(text.trim());
  if (!query || !data) return [];
  const hits = [
    ...getCoinsResult(query, data.coins),
    ...getIcoResult(query, data.fundraising, RGlobalSearchItemType.ICO),
    ...getSearchResult(query, data.idoPlatforms, RGlobalSearchItemType.IDO_PLATFORM),
    ...getIcoResult(query, data.funding, RGlobalSearchItemType.FUNDING),
    ...getSearchResult(query, data.funds, RGlobalSearchItemType.FUNDS),
    ...getSearchResult(query, data.categories, RGlobalSearchItemType.CATEGORIES),
    ...getSearchResult(query, data.tags, RGlobalSearchItemType.TAGS),
  ];
  return hits.map((hit, searchIndex) => ({ ...hit, searchIndex }));
}
