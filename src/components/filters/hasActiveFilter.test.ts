import { initialFilter, type TCoinsListFilter } from '@/core/store';

import { hasActiveFilter } from './hasActiveFilter';

const { conditions, priceChange } = initialFilter;
const yearFrom5 = { ...priceChange.periods, '1Y': { period: '1Y' as const, from: '5', to: '' } };

test.each<[string, Partial<TCoinsListFilter>, boolean]>([
  ['nothing set', {}, false],
  ['only another condition', { conditions: { ...conditions, tags: 'and' } }, false],
  ['a range from 0', { marketCap: { from: 0 } }, false],
  ['a range up to a value', { marketCap: { to: 5 } }, true],
  ['one category', { categories: ['3'] }, true],
  ['a price change over one period', { priceChange: { ...priceChange, periods: yearFrom5 } }, true],
])('%s', (_case, change, expected) => {
  expect(hasActiveFilter({ ...initialFilter, ...change })).toBe(expected);
});
