export { getCoinsResult, prepareCoinSearch } from './coinSearch';
export { getIcoResult, getSearchResult } from './entrySearch';
export { foldCase } from './foldCase';
export { prepareGlobalSearch, searchGlobally } from './globalSearch';
export { holdsText } from './holdsText';
