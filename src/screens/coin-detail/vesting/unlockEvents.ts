import { addMonths } from 'date-fns/addMonths';
import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { differenceInCalendarMonths } from 'date-fns/differenceInCalendarMonths';

import { toLocalDate, utcDayOf, type UtcDay } from '@/core/format';

import { getAbsoluteValue, getBatchesOf, getRelativeValue, hasEvents } from './unlockValues';
import type { TVestingViewModel, VestingAllocation } from './vestingModel';

export const EventMods = { PAST: 'past', ALL: 'all', UPCOMING: 'upcoming' } as const;
export type EventMods = (typeof EventMods)[keyof typeof EventMods];

export type TUnlockEventBatch = {
  /** The allocation's. */
  name: string;
  color: string;
  absoluteValue: number;
  /** Percent of the allocation. */
  relativeValue: number;
};

/** What is released on one day. */
export type TUnlockEvent = {
  day: UtcDay;
  type: 'past' | 'upcoming';
  /** The tokens of the event itself. */
  tokens: number;
  /** The tokens of all events before this one: those released by now, and those still to come. */
  prevDateUnlockedTokens: number;
  prevDateUpcomingUnlockTokens: number;
  /** The next one to come. */
  isNearest: boolean;
  /** The colours of its allocations, one for each batch. */
  colors: string[];
  /** Those that may take part; `getEventBatches` tells what each of them releases. */
  allocations: VestingAllocation[];
};

/** The days on which a coin's tokens are released: those ahead in rising order, those past with the latest first. */
export function getBatchesData(
  { allocations, today }: Pick<TVestingViewModel, 'allocations' | 'today'>,
  mode: EventMods,
  /** Only the allocations of these names. */
  names?: readonly string[],
): TUnlockEvent[] {
  const chosen = allocations.filter(
    (allocation) => hasEvents(allocation) && (!names || names.includes(allocation.name)),
  );
  const events = new Map<UtcDay, TUnlockEvent>();
  const eventOn = (day: UtcDay) => {
    const event = events.get(day) ?? emptyEvent(day, today, chosen);
    events.set(day, event);
    return event;
  };
  // Long schedules write the same few hundred dates thousands of times.
  const eventsByDate = new Map<string, TUnlockEvent>();
  for (const { tokens, color, batches } of chosen) {
    for (const { date, unlock_percent } of batches) {
      let event = eventsByDate.get(date);
      if (!event) eventsByDate.set(date, (event = eventOn(utcDayOf(date))));
      event.tokens += getAbsoluteValue(tokens ?? 0, unlock_percent);
      event.colors.push(color);
    }
  }

  const inOrder = [...events.values()].sort((one, other) => one.day - other.day);
  let unlocked = 0;
  let upcoming = 0;
  for (const event of inOrder) {
    event.prevDateUnlockedTokens = unlocked;
    event.prevDateUpcomingUnlockTokens = upcoming;
    if (event.type === 'past') unlocked += event.tokens;
    else upcoming += event.tokens;
  }
  const nearest = inOrder.find(({ type }) => type === 'upcoming');
  if (nearest) nearest.isNearest = true;

  if (mode === EventMods.ALL) return inOrder;
  const wanted = inOrder.filter(({ type }) => type === mode);
  return mode === EventMods.PAST ? wanted.reverse() : wanted;
}

/** What each allocation releases in an event. */
export const getEventBatches = ({ day, allocations }: TUnlockEvent): TUnlockEventBatch[] =>
  allocations.flatMap(({ name, color, tokens, batches }) =>
    getBatchesOf(batches, day).map(({ unlock_percent }) => ({
      name,
      color,
      absoluteValue: getAbsoluteValue(tokens ?? 0, unlock_percent),
      relativeValue: unlock_percent,
    })),
  );

const emptyEvent = (day: UtcDay, today: UtcDay, allocations: VestingAllocation[]): TUnlockEvent => ({
  day,
  type: day < today ? 'past' : 'upcoming',
  allocations,
  colors: [],
  tokens: 0,
  prevDateUnlockedTokens: 0,
  prevDateUpcomingUnlockTokens: 0,
  isNearest: false,
});

/**
 * How much of the supply has been released after an event, in percent; for one to come, over the share that has been
 * released today. Both bars begin at the left edge.
 */
export function getChartData(event: TUnlockEvent, supply: number) {
  const { type, tokens, prevDateUnlockedTokens, prevDateUpcomingUnlockTokens } = event;
  const after = getRelativeValue(supply, prevDateUnlockedTokens + prevDateUpcomingUnlockTokens + tokens);
  if (type === 'past') return [{ width: after, color: UNLOCKED }];
  return [
    { width: getRelativeValue(supply, prevDateUnlockedTokens), color: UNLOCKED },
    { width: after, color: TO_BE_UNLOCKED },
  ];
}

const UNLOCKED = '#0587FF';
const TO_BE_UNLOCKED = '#FFC123';

/** The years, months and days between today and a day, whichever is earlier. */
export function getCountdown(today: UtcDay, day: UtcDay) {
  const start = toLocalDate(Math.min(today, day));
  const end = toLocalDate(Math.max(today, day));
  const begun = differenceInCalendarMonths(end, start);
  const months = addMonths(start, begun) > end ? begun - 1 : begun;
  return {
    years: Math.floor(months / 12),
    months: months % 12,
    days: differenceInCalendarDays(end, addMonths(start, months)),
  };
}
