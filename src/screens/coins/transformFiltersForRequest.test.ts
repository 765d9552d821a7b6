import { initialCoinsCategoriesFilter } from '@/core/store';

import { transformFiltersForRequest } from './transformFiltersForRequest';

test('an untouched filter asks for nothing', () => {
  expect(transformFiltersForRequest(initialCoinsCategoriesFilter)).toEqual({});
});

test('only what is set is sent', () => {
  const filter = {
    ...initialCoinsCategoriesFilter,
    marketCap: { from: 1e6, to: 1e7 },
    fdmc: { from: 0 },
    supply: { to: 500 },
    platform: [3, 7],
    type: 'token' as const,
  };
  expect(transformFiltersForRequest(filter)).toEqual({
    marketCapFrom: 1e6,
    marketCapTo: 1e7,
    availableSupplyTo: 500,
    orTokenPlatformIds: '3,7',
    types: 'token',
  });
});
