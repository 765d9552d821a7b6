import type { TPriceAlert } from '@/core/records';

import { groupAlerts, writeAlertDate } from './groupAlerts';

const alert = (id: number, coinKey: string, createdAt: string, alertType = 'PRICE_ABOVE') =>
  ({ id, coinKey, createdAt, alertType }) as TPriceAlert;

test('the coin with the newest alert stands first, and so does its newest alert', () => {
  const groups = groupAlerts([
    alert(1, 'bitcoin', '2026-01-01T10:00:00Z'),
    // The same moment as 07:00 in UTC: times are compared, not texts.
    alert(2, 'ethereum', '2026-03-01T10:00:00+03:00', 'PUMP_DUMP'),
    alert(3, 'bitcoin', '2026-03-01T08:00:00Z'),
    alert(4, 'solana', '2026-04-01T08:00:00Z', 'A_LATER_TYPE'),
    alert(5, 'ethereum', '2026-02-01T08:00:00Z'),
  ]);
  expect(groups.map(({ coinKey, data }) => [coinKey, data.map(({ id }) => id)])).toEqual([
    ['bitcoin', [3, 1]],
    ['ethereum', [2, 5]],
  ]);
});

test('the date names the year only when it is another one', () => {
  const now = new Date(2026, 5, 1);
  const write = (...[year, month, day, hours, minutes]: [number, number, number, number, number]) =>
    writeAlertDate(new Date(year, month, day, hours, minutes).toISOString(), now);
  expect(write(2026, 2, 5, 0, 5)).toBe('5 March, 00:05');
  expect(write(2024, 11, 28, 18, 30)).toBe('28 December 2024, 18:30');
  expect(writeAlertDate('', now)).toBe('');
});
