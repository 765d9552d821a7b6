import { FundingRoundsListFilterInitialState as initial } from '@/core/store';

import { listChangedFilters } from './listChangedFilters';

it('names the changed filters by their numbers, and keeps silent about the others', () => {
  expect(listChangedFilters(initial, { ...initial, tiers: { condition: 'or', data: ['1'] } })).toBe('');
  expect(
    listChangedFilters(initial, {
      ...initial,
      raise: { from: 5, to: undefined },
      fundType: ['dao'],
      date: { from: '2026-01-31', to: undefined },
    }),
  ).toBe('2,4,7');
});
