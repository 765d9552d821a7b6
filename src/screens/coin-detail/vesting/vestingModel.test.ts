import { CHART_COLOR } from '@/components/pie/chartColors';

import { allocationOf, allocations, coin, modelAt } from './testing/schedules';
import { EventMods, getBatchesData, getChartData, getCountdown, getEventBatches } from './unlockEvents';
import { getChartData as getDistribution } from './unlockValues';

/** The shares of the distribution card, as it rounds them. */
const distributionAt = (time: string, received = allocations) => {
  const { allocations: ordered, supply, nextUnlockData } = modelAt(time, received);
  return Object.fromEntries(
    getDistribution(ordered, supply, nextUnlockData).map(({ name, relativeValue }) => [
      name,
      Math.round(relativeValue * 100) / 100,
    ]),
  );
};

it.each([
  ['2025-03-05T10:00:03Z', { unlocked: 5, nextUnlock: 8, locked: 37, untracked: 50 }],
  // On its own day a batch still counts as the next one, and is counted only once.
  ['2025-03-10T00:00:00Z', { unlocked: 5, nextUnlock: 8, locked: 37, untracked: 50 }],
  ['2025-03-10T23:59:59Z', { unlocked: 5, nextUnlock: 8, locked: 37, untracked: 50 }],
  ['2025-03-11T00:00:00Z', { unlocked: 13, nextUnlock: 2.25, locked: 34.75, untracked: 50 }],
  ['2026-06-01T12:00:00Z', { unlocked: 47.75, nextUnlock: 2.25, untracked: 50 }],
  ['2027-01-01T00:00:00Z', { unlocked: 50, untracked: 50 }],
])('the supply at %s splits into %j', (time, shares) => {
  expect(distributionAt(time)).toEqual(shares);
});

it('tells the same in the cards, the table and the events', () => {
  const model = modelAt('2025-03-10T15:00:00Z');
  const events = getBatchesData(model, EventMods.ALL);
  const nearest = events.find(({ isNearest }) => isNearest);
  const seed = model.allocations.find(({ name }) => name === 'Seed');

  expect(nearest).toMatchObject({ day: model.nextUnlockData?.day, tokens: 80_000, type: 'upcoming' });
  expect(seed?.nextUnlock).toEqual({ day: nearest?.day, percent: 40 });
  expect(getChartData(events[1]!, model.supply).map(({ width }) => Math.round(width))).toEqual([5, 13]);
  expect(getChartData(events[0]!, model.supply).map(({ width }) => Math.round(width))).toEqual([5]);
  expect(events[3]).toMatchObject({ prevDateUnlockedTokens: 50_000, prevDateUpcomingUnlockTokens: 102_500 });
});

it('unlocks together what comes out on one day, whatever the hour', () => {
  const received = [
    allocationOf('A', 40, { '2025-04-01T00:00:00Z': 10, '2025-04-01T18:00:00Z': 5, '2025-05-01': 85 }),
    allocationOf('B', 60, { '2025-04-01T23:00:00Z': 10 }),
    // Of unknown size or kind: no event counts them.
    allocationOf('C', undefined, { '2025-03-20': 100 }),
    allocationOf('D', 10, { '2025-03-20': 100 }, { unlock_type: undefined }),
  ];
  const model = modelAt('2025-03-15T00:00:00Z', received);
  const [event] = getBatchesData(model, EventMods.UPCOMING);
  expect(model.nextUnlockData?.batchesWithSummary.map(({ absoluteValue }) => absoluteValue)).toEqual([
    60_000, 60_000,
  ]);
  expect(event?.tokens).toBe(120_000);
  expect(getEventBatches(event!).map(({ name }) => name)).toEqual(['B', 'A', 'A']);
});

it('orders and colours allocations once for all views', () => {
  const many = Array.from({ length: 17 }, (_, index) => allocationOf(`${index}`, 5));
  const received = [allocationOf('40', 40), allocationOf('unknown', undefined), allocationOf('60', 60)];
  const model = modelAt('2025-03-15T00:00:00Z', received);
  expect(model.allocations.map(({ name, color }) => [name, color])).toEqual([
    ['unknown', CHART_COLOR[0]],
    ['60', CHART_COLOR[1]],
    ['40', CHART_COLOR[2]],
  ]);
  expect(modelAt('2025-03-15T00:00:00Z', many).allocations[16]?.color).toBe(CHART_COLOR[0]);
  expect(() => modelAt('2025-03-15T00:00:00Z', received, { ...coin, totalSupply: 0 })).toThrow();
});

it('lists past events from the latest, those ahead from the next, and those of some allocations', () => {
  const model = modelAt('2025-08-15T00:00:00Z');
  const daysOf = (mode: EventMods, names?: string[]) =>
    getBatchesData(model, mode, names).map(({ day }) => new Date(day).toISOString().slice(5, 10));
  expect(daysOf(EventMods.PAST)).toEqual(['08-01', '07-01', '03-10', '01-01']);
  expect(daysOf(EventMods.UPCOMING).slice(0, 3)).toEqual(['09-01', '09-10', '10-01']);
  expect(daysOf(EventMods.ALL, ['Seed'])).toEqual(['01-01', '03-10', '09-10']);
  expect(daysOf(EventMods.ALL, [])).toEqual([]);
});

it.each([
  ['2025-03-05', '2025-03-10', { years: 0, months: 0, days: 5 }],
  ['2025-01-31', '2025-03-01', { years: 0, months: 1, days: 1 }],
  // A short month on the way takes no days from the longer ones behind it.
  ['2026-12-29', '2027-04-25', { years: 0, months: 3, days: 27 }],
  ['2025-03-05', '2026-03-09', { years: 1, months: 0, days: 4 }],
  ['2025-03-05', '2025-02-03', { years: 0, months: 1, days: 2 }],
])('from %s to %s it is %j', (today, day, parts) => {
  expect(getCountdown(Date.parse(today), Date.parse(day))).toMatchObject(parts);
});
