import { createMonth, markOfDay, tapDay, toDayText } from './calendarDays';
import type { FilterPeriod } from './commonFilterScreens';

test('taps set the ends of a period in order, and the next one starts another', () => {
  const taps = ['2026-05-10', '2026-05-05', '2026-07-01', '2026-07-01'];
  const seen: FilterPeriod[] = [];
  taps.reduce((period, day) => {
    seen.push(tapDay(period, day));
    return seen.at(-1) ?? {};
  }, {});
  expect(seen).toEqual([
    { from: '2026-05-10' },
    { from: '2026-05-05', to: '2026-05-10' },
    { from: '2026-07-01' },
    { from: '2026-07-01', to: '2026-07-01' },
  ]);
});

test('a date names its local day, and a day text stays what it is', () => {
  const lateEvening = new Date(2026, 4, 5, 23, 59);
  expect([lateEvening, lateEvening.toISOString(), '2026-05-05', ''].map(toDayText)).toEqual([
    '2026-05-05',
    '2026-05-05',
    '2026-05-05',
    undefined,
  ]);
});

test.each([
  [{ from: '2026-05-05' }, ['alone', undefined, undefined]],
  [{ from: '2026-05-05', to: '2026-05-05' }, ['alone', undefined, undefined]],
  [{ from: '2026-05-05', to: '2026-05-07' }, ['start', 'inside', 'end']],
  [{ from: '2020-01-01', to: '2026-05-07' }, [undefined, undefined, 'end']],
  [{}, [undefined, undefined, undefined]],
])('the period %j marks its days', (period, marks) => {
  expect(['2026-05-05', '2026-05-06', '2026-05-07'].map((day) => markOfDay(period, day))).toEqual(marks);
});

test('a month has its days under their weekdays, also where the clock changes', () => {
  const { title, weeks } = createMonth(2026, 2);
  expect(title).toBe('March 2026');
  expect(weeks.map((week) => week.map((day) => day?.slice(-2) ?? '  ').join(' '))).toEqual([
    '                  01',
    '02 03 04 05 06 07 08',
    '09 10 11 12 13 14 15',
    '16 17 18 19 20 21 22',
    '23 24 25 26 27 28 29',
    '30 31               ',
  ]);
});
