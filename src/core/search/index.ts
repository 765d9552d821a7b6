export { getCoinsResult, prepareCoinSearch, type CoinHit, type SearchableCoin } from './coinSearch';
export { getIcoResult, getSearchResult } from './entrySearch';
export { prepareGlobalSearch, searchGlobally } from './globalSearch';
