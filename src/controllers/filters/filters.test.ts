/*
 * Checks what each list's filter in the store becomes on its way to the service. The cases dwell
 * on what counts as unset, since that differs: 0 is a bound for coins, funding rounds and token
 * sales but not for funds. Expected objects leave out the unset fields.
 */
import {
  FundingRoundsListFilterInitialState,
  FundsListFilterInitialState,
  ICOListFilterInitialState,
  initialFilter,
} from '@/core/store';

import { toCoinsListQuery } from './toCoinsListQuery';
import { toDropHuntingQuery } from './toDropHuntingQuery';
import { toFundingRoundsFilters } from './toFundingRoundsFilters';
import { toFundsQuery } from './toFundsQuery';
import { toTokenSalesFilters } from './toTokenSalesFilters';

test('an untouched filter asks for nothing', () => {
  const asked = [
    toCoinsListQuery(initialFilter),
    toFundingRoundsFilters(FundingRoundsListFilterInitialState),
    toTokenSalesFilters(ICOListFilterInitialState),
    toFundsQuery(FundsListFilterInitialState),
    toDropHuntingQuery({}),
  ];
  // Compares the keys because `toEqual` passes over fields that are undefined; a key left behind
  // without a value would show here.
  expect(asked.map((filters) => Object.keys(filters))).toEqual([[], [], [], [], []]);
});

test('coins: the condition names the parameter, 0 is a bound and a lone minus is none', () => {
  const { conditions, priceChange } = initialFilter;
  // A lone minus is what a half-typed negative number looks like. `Number('-')` is NaN, so this
  // bound is dropped while the text '0' beside it stays.
  const periods = { ...priceChange.periods, '6M': { period: '6M' as const, from: '0', to: '-' } };
  // Only parameters made by `choice` carry the condition: tags turn into `andTagIds`, ecosystems
  // keep the initial `or`, and `categoryIds` has no prefix whatever its condition.
  expect(
    toCoinsListQuery({
      ...initialFilter,
      categories: ['3', '15'],
      tags: ['1', '2'],
      ecosystems: ['solana'],
      conditions: { ...conditions, tags: 'and', categories: 'and' },
      marketCap: { from: 0 },
      priceChange: { ...priceChange, periods },
    }),
  ).toEqual({
    categoryIds: '3,15',
    andTagIds: '1,2',
    orEcosystemKeys: 'solana',
    marketCapFrom: 0,
    priceChange6MFrom: '0',
  });
});

test('funding rounds: some fields have another name for the service', () => {
  const category = { condition: 'or' as const, data: ['defi'] };
  // `toStrictEqual` also fails on a key that is undefined, so the date must come out as `end`
  // alone and the raise as `min` alone.
  expect(
    toFundingRoundsFilters({
      ...FundingRoundsListFilterInitialState,
      category,
      fundType: ['venture'],
      jurisdiction: { data: ['ch'] },
      date: { to: '2026-01-31' },
      raise: { from: 1e6 },
      tokenAvailability: 'Not Traded',
    }),
  ).toStrictEqual({
    categories: category,
    fundCategories: ['venture'],
    jurisdiction: ['ch'],
    date: { end: '2026-01-31' },
    raise: { min: 1e6 },
    tokenAvailability: 'noToken',
  });
});

test('token sales: a flag is sent only when it is on', () => {
  const filter = { ...ICOListFilterInitialState, notListed: true, roi: { min: 0 } };
  // `roi` keeps its 0 because only undefined means no bound here; the other flags and ranges are
  // still unset and vanish.
  expect(toTokenSalesFilters(filter)).toStrictEqual({ notListed: true, roi: { min: 0 } });
});

test('funds: a bound of 0 counts as none', () => {
  const filters = {
    ...FundsListFilterInitialState,
    tier: [1, 2],
    retailRoi: { from: 0, to: 10 },
    latestDealMaxDaysAgo: 7,
  };
  // The falsy 0 of `retailRoi.from` is skipped, so only `retailRoiTo` remains of that range.
  expect(toFundsQuery(filters)).toEqual({ tier: '1,2', retailRoiTo: 10, latestDealMaxDaysAgo: 7 });
});

test('drop hunting: choices go by their ids, ages as moments', () => {
  // The clock stands still, so that seven days before now is an exact moment: 10 June 15:00 gives
  // 3 June 15:00.
  jest.useFakeTimers({ now: new Date('2026-06-10T15:00:00Z') });
  expect(
    toDropHuntingQuery({
      statuses: [],
      activityTypesAny: [],
      rewardTypes: ['points'],
      tags: [{ id: 4, name: 'AI' }],
      ecosystems: ['solana', 'base'],
      conditions: { ecosystems: 'and' },
      activityCreatedFrom: '7',
    }),
  ).toEqual({
    rewardTypes: ['points'],
    tagIdsAny: [4],
    andEcosystemKeys: 'solana,base',
    activityCreatedFrom: '2026-06-03T15:00:00.000Z',
  });
  jest.useRealTimers();
});
