export { getCoinsResult, prepareCoinSearch } from './coinSearch';
export { getIcoResult, getSearchResult } from './entrySearch';
export { prepareGlobalSearch, searchGlobally } from './globalSearch';
export { holdsText } from './holdsText';
