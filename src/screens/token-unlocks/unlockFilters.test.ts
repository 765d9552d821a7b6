import { TokenUnlockListFilterDefault } from '@/core/store';

import { changePrice, prepareFilters } from './unlockFilters';

it('tells the service only what narrows the list', () => {
  expect(prepareFilters(TokenUnlockListFilterDefault)).toEqual({});
  const tags = { condition: 'and', data: ['defi'] } as const;
  const filters = {
    ...TokenUnlockListFilterDefault,
    marketCap: { from: 0, to: undefined },
    fdv: { from: undefined, to: undefined },
    categories: { condition: 'or', data: [] } as const,
    tags: { ...tags, data: [...tags.data] },
  };
  expect(prepareFilters({ ...filters, categories: { ...filters.categories, data: [] } })).toEqual({
    marketCap: { from: 0, to: undefined },
    tags,
  });
});

it('keeps a price change for each period that has a range', () => {
  const empty = { from: undefined, to: undefined };
  // The screen tells all of its ranges when it opens.
  expect(changePrice(undefined, '24H', empty)).toBeUndefined();
  const day = changePrice(undefined, '24H', { from: 5 });
  const both = changePrice(day, '7D', { to: 50 });
  expect(both).toEqual([
    { period: '24H', range: { from: 5 } },
    { period: '7D', range: { to: 50 } },
  ]);
  expect(changePrice(both, '24H', {})).toEqual([{ period: '7D', range: { to: 50 } }]);
  expect(changePrice(day, '24H', empty)).toBeUndefined();
});
