import type { TGlobalSearchHit } from '@/core/records';

import { findCandidates, whatChanged } from './candidates';

const hit = (key: string, searchType: TGlobalSearchHit['searchType']): TGlobalSearchHit => ({
  key,
  name: `${key} ${searchType}`,
  fullName: key,
  searchType,
});

test('a search offers each coin once, and nothing that is no coin', () => {
  const hits = [hit('a', 'coin'), hit('a', 'ico'), hit('b', 'funding'), hit('c', 'funds')];
  expect(findCandidates('x', [], hits).map(({ name }) => name)).toEqual(['a coin', 'b funding']);
});

test('blanks are no search: the first fifty coins are offered', () => {
  const coins = Array.from({ length: 60 }, (_, index) => ({ key: `${index}`, name: '' }));
  expect(findCandidates('  ', coins, [hit('a', 'coin')])).toHaveLength(50);
});

test('only the difference is saved, and coins out of sight stay', () => {
  const before = ['a', 'unseen', 'b'];
  expect(whatChanged([before], ['unseen', 'b', 'd', 'c'])).toEqual({ add: ['d', 'c'], remove: ['a'] });
  expect(whatChanged([before], ['b', 'unseen', 'a'])).toEqual({ add: [], remove: [] });
});

test('a choice that may have been saved is taken back where it was changed since', () => {
  const [before, sent] = [['a', 'b'], ['c']];
  expect(whatChanged([before, sent], ['a', 'b'])).toEqual({ add: ['a', 'b'], remove: ['c'] });
});
