import { getTimeUntil } from './timeSplit';
import type { TTimeSplit } from './timeSplit';

const nothing: TTimeSplit = { years: 0, months: 0, weeks: 0, days: 0, hours: 0, minutes: 0, seconds: 0 };

test.each<[string, string, (keyof TTimeSplit)[] | undefined, Partial<TTimeSplit>]>([
  ['2026-03-01T10:00:00', '2026-03-01T10:00:59', undefined, { seconds: 59 }],
  ['2026-03-01T10:00:00', '2026-03-01T10:00:59', ['seconds'], {}],
  [
    '2026-03-01T10:00:00',
    '2026-03-01T11:30:30',
    ['years', 'months', 'weeks', 'hours'],
    { minutes: 90, seconds: 30 },
  ],
  ['2026-03-01T10:00:00', '2026-03-11T10:00:00', undefined, { weeks: 1, days: 3 }],
  ['2026-03-01T10:00:00', '2026-03-11T10:00:00', ['weeks'], { days: 10 }],
  // The month step lands on the last day of February.
  ['2026-01-31T10:00:00', '2026-03-01T10:00:00', undefined, { months: 1, days: 1 }],
  ['2024-02-29T10:00:00', '2025-02-28T10:00:00', undefined, { years: 1 }],
  ['2026-03-01T10:00:00', '2026-03-01T10:00:00', undefined, {}],
  ['2026-03-02T10:00:00', '2026-03-01T10:00:00', undefined, {}],
  ['2026-03-01T10:00:00', 'no date', undefined, {}],
])('from %s to %s, skipping %j', (start, target, skip, split) => {
  expect(getTimeUntil(start, target, skip)).toEqual({ ...nothing, ...split });
});
