import { act, renderHook } from '@testing-library/react-native';

import { chooseTasks } from './detail/chooseTasks';
import { getTotalRaise } from './detail/raise';
import { coinKeyOf } from './detail/useActivity';
import { calculateFitActivityTypes } from './list/calculateFitActivityTypes';
import { findCoins } from './list/useActivities';
import { useQuickChoice } from './list/useQuickChoice';
import { getStatusLinkHref } from './statusLink';

test.each([
  [[7, 6, 5], 3, 0],
  [[11, 7, 6], 2, 1],
  [[20, 3], 0, 2],
  [[], 0, 0],
])('of kinds with %j letters the card names %d and counts %d', (lengths, fitCount, extraCount) => {
  const types = lengths.map((length) => 'x'.repeat(length));
  expect(calculateFitActivityTypes(types)).toEqual({ fitCount, extraCount });
});

test('only a reward that can be checked or fetched has a link', () => {
  expect(getStatusLinkHref('VERIFICATION', 'check', 'claim')).toBe('check');
  expect(getStatusLinkHref('REWARD_AVAILABLE', 'check', 'claim')).toBe('claim');
  expect(getStatusLinkHref('REWARD_AVAILABLE', 'check', undefined)).toBeUndefined();
  expect(getStatusLinkHref('DISTRIBUTED', 'check', 'claim')).toBeUndefined();
});

test('an activity belongs to the coin that its key begins with', () => {
  expect(['ondo-activity', 'ondo-activity-2-activity', 'ondo'].map(coinKeyOf)).toEqual([
    'ondo',
    'ondo',
    'ondo',
  ]);
});

test('a search finds whole symbols and names first, then beginnings, whatever their case', () => {
  const coins = [
    { key: 'near', symbol: 'NEAR', name: 'NEAR Protocol' },
    { key: 'london', name: 'London' },
    { key: 'Rondo', symbol: 'ONDOR', name: 'Rondo' },
    { key: 'Ondo', symbol: 'ONDO', name: 'Ondo Finance' },
  ];
  expect(findCoins(' ONDO ', coins)).toEqual(['ondo', 'rondo', 'london']);
});

test('raises are added up as numbers, and one that is none spoils the sum', () => {
  const rounds = [{ type: 'SEED', raise: '1000000' }, { type: 'A', raise: 2e6 }, { type: 'B' }];
  const sale = { id: 1, type: 'IDO', status: 'past', raise: { USD: '500000' } } as const;
  expect(getTotalRaise(rounds, [sale], { tiersData: { totalRaised: 1 } })).toBe(3_500_001);
  expect(getTotalRaise()).toBe(0);
  expect(getTotalRaise([{ type: 'A', raise: 'much' }])).toBeNaN();
});

test('tasks are chosen by kinds that are still there, and exclusive ones never', () => {
  const task = (type: string, exclusive = false) =>
    ({ title: type, type, status: 'OPEN', exclusive }) as const;
  const all = [task('Swap'), task('Node', true), task('Social'), task('Swap')];
  const titlesOf = (selected: string[]) => chooseTasks(all, selected).tasks.map(({ title }) => title);
  expect(chooseTasks(all).types).toEqual(['Swap', 'Social']);
  expect(titlesOf(['Swap'])).toEqual(['Swap', 'Swap']);
  expect(titlesOf(['Node', 'Game'])).toEqual(['Swap', 'Social', 'Swap']);
});

test('a quick choice goes only with a change of the filter that leaves it out', () => {
  let filter: string[] | undefined;
  const { result, rerender } = renderHook(() => useQuickChoice(filter));
  const follow = (stored?: string[]) => {
    filter = stored;
    rerender(undefined);
    return result.current.chosen;
  };
  act(() => result.current.choose('a'));
  expect([follow([]), follow(['a', 'b']), follow(['a', 'b']), follow(undefined)]).toEqual([
    'a',
    'a',
    'a',
    undefined,
  ]);

  act(() => result.current.choose('a'));
  expect(follow(['b'])).toBeUndefined();
  act(() => result.current.choose('b'));
  act(() => result.current.choose('b'));
  expect(result.current.chosen).toBeUndefined();
});
