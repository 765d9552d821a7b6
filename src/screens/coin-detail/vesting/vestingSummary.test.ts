import type { TVestingAllocation } from '@/core/records';
import { COIN_DETAIL } from '@/i18n/texts/COIN_DETAIL.en';

import { allocationOf, allocations, modelAt, terms } from './testing/schedules';
import { getCliffCountMessage, templateVestingPeriodMessage, templateVestingSummary } from './vestingSummary';

const texts: Record<string, unknown> = COIN_DETAIL.TAB_VESTING.VESTING_SCHEDULE.VESTING_SCHEDULE_TABLE;
const say = (id: string, values: Record<string, string | number> = {}) =>
  String(texts[id]).replace(/{{ *(\w+) *}}/g, (_, name: string) => String(values[name]));

const prepare = (allocation: TVestingAllocation) => modelAt('2025-03-05', [allocation]).allocations[0]!;

const monthly: Partial<TVestingAllocation> = {
  unlock_type: 'linear',
  unlock_frequency_type: 'month',
  unlock_frequency_value: 1,
  vesting_duration_type: 'month',
  vesting_duration_value: 12,
};

it.each<[string, TVestingAllocation]>([
  ['10% TGE, 6 months-cliff, then 7.5% monthly for 12 months', allocations[0]!],
  ['10% TGE, then 10.03.2025 - 40%, 10.09.2025 - 50%', allocations[1]!],
  ['', allocations[2]!],
  ['10.03.2025 - 100%', allocationOf('one batch', 5, { '2025-03-10': 100 })],
  [
    // The same day in another form is no cliff.
    '5% every 3 months for 5 quarters',
    allocationOf(
      'quarterly',
      5,
      { '2025-04-01': 5, '2025-07-01': 5 },
      {
        ...monthly,
        round_date: '2025-01-01T00:00:00.000Z',
        unlock_frequency_value: 3,
        vesting_duration_type: 'quarter',
        vesting_duration_value: 5,
      },
    ),
  ],
  [
    '5% from 01.02.2025 to 01.03.2025, 01.04.2025 - 20%, then 35% from 01.05.2025 to 01.06.2025',
    allocationOf(
      'in parts',
      5,
      { '2025-02-01': 5, '2025-03-01': 5.04, '2025-04-01': 20, '2025-05-01': 35, '2025-06-01': 35 },
      monthly,
    ),
  ],
  [
    '10% TGE',
    allocationOf(
      'no steps',
      5,
      { '2025-01-01 TGE': 10, '2025-03-01': 90 },
      { ...monthly, unlock_frequency_type: undefined },
    ),
  ],
])('sums a schedule up: %s', (summary, allocation) => {
  expect(templateVestingSummary(prepare(allocation), terms.total_start_date, say)).toBe(summary);
});

it.each([
  ['2025-01-01', '2025-01-02', '1 day'],
  ['2025-02-01', '2025-03-01', '1 month'],
  ['2025-01-31', '2025-02-28', '28 days'],
  ['2025-01-15', '2025-07-15', '6 months'],
  ['2025-01-01', '2025-12-17', '1 year'],
  ['2025-01-01', '2026-07-03', '2 years'],
])('a cliff from %s to %s takes %s', (start, end, length) => {
  expect(getCliffCountMessage(start, end)).toBe(length);
});

it('tells the period of a schedule, also where the service leaves out when it begins', () => {
  const periodOf = (allocation: TVestingAllocation) =>
    templateVestingPeriodMessage(prepare(allocation), terms.total_start_date);
  expect(periodOf(allocations[0]!)).toBe('01.07.2025 - 01.06.2026');
  expect(periodOf({ ...allocations[0]!, round_date: undefined })).toBe('01.01.2025 - 01.06.2026');
  expect(periodOf(allocations[1]!)).toBe('01.01.2025 - 10.09.2025');
});
