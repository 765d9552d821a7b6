import { hasActiveFilter } from './hasActiveFilter';

test.each<[string, object, boolean]>([
  ['nothing', {}, false],
  ['parts that are not set', { notListed: false, coins: [], statuses: '', raise: { min: undefined } }, false],
  ['a condition of nothing', { tags: { condition: 'and', data: [] } }, false],
  ['a bound of 0', { raise: { min: 0 } }, true],
  ['a choice', { tags: { condition: 'or', data: ['defi'] } }, true],
  ['a parameter', { tagIds: '4,7' }, true],
])('%s', (_case, sent, expected) => expect(hasActiveFilter(sent)).toBe(expected));
