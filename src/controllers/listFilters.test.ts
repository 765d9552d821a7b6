/*
 * Checks that taking away a filter's chip changes that one filter in the store and leaves the
 * rest. The controllers come from one container and write to the app's shared store, so each test
 * first sets the filters it needs and then reads them back from there.
 */
import { store } from '@/core/store';

import { Container } from './container';
import { FundingRoundsListController } from './FundingRoundsListController';
import { FundsController } from './FundsController';
import { ICOListController } from './ICOListController';

const container = new Container();

test('token sales: a chip takes away its own filter of its own status', async () => {
  const sales = container.get(ICOListController);
  const filters = () => store.getState().icoList.upcoming.filters;
  const launchpads = { condition: 'or' as const, data: ['12', '7'] };
  // Both statuses get the same values, so a removal that reached the wrong one would show in
  // `past`.
  for (const status of ['upcoming', 'past'] as const) {
    await sales.setFilters(status, { ...filters(), launchpads, raise: { min: 1, max: 2 } });
  }

  // The chip gives the number 12 while the list holds the text '12', so they have to be compared
  // as texts.
  await sales.removeFilterById('upcoming', 'launchpads', 12);
  await sales.removeFilterById('upcoming', 'raise');
  expect(filters()).toMatchObject({ launchpads: { data: ['7'] }, raise: { min: undefined, max: undefined } });
  expect(store.getState().icoList.past.filters).toMatchObject({ launchpads, raise: { min: 1, max: 2 } });
});

test('funding rounds: a chip takes away one choice or a whole range', async () => {
  const rounds = container.get(FundingRoundsListController);
  const filters = () => store.getState().fundingRoundsList.filters;
  await rounds.setFilters({
    ...filters(),
    tiers: { condition: 'and', data: ['1', '2'] },
    stage: ['SEED', 'IPO'],
    valuation: { from: 5 },
    tokenAvailability: 'Traded',
    earlyStageOnly: true,
  });
  // A pair takes one choice out of a list; a field without a value is reset as a whole.
  for (const [field, value] of [
    ['tiers', '1'],
    ['stage', 'IPO'],
    ['valuation'],
    ['tokenAvailability'],
    ['earlyStageOnly'],
  ] as const) {
    await rounds.removeFilterById(field, value);
  }
  // Each kind of field has its own empty state: a list keeps its other choices and its condition,
  // a range loses its bounds, the availability returns to 'All' and the flag to false.
  expect(filters()).toMatchObject({
    tiers: { condition: 'and', data: ['2'] },
    stage: ['SEED'],
    valuation: { from: undefined, to: undefined },
    tokenAvailability: 'All',
    earlyStageOnly: false,
  });
});

test('funds: a tier goes by its text', async () => {
  const funds = container.get(FundsController);
  funds.setFilters({ ...store.getState().fundsList.filters, tier: [1, 2], retailRoi: { from: 3 } });
  // The other way round from the launchpads: here the filter holds numbers and the chip a text,
  // and '1' still removes 1.
  await funds.removeFilterById('tier', 'checkbox', '1');
  await funds.removeFilterById('retailRoi', 'range');
  expect(store.getState().fundsList.filters).toMatchObject({ tier: [2], retailRoi: { from: undefined } });
});
