import type { EnumPeriod } from '@/core/enums';
import { formatDateToYYYYMMDDTime } from '@/core/format';

import { getDateForChartRequest } from './getDateForChartRequest';

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

const startOf = (period: EnumPeriod, now: string) => {
  jest.setSystemTime(new Date(now));
  const { dateFrom, dateEnd } = getDateForChartRequest(period);
  expect(dateEnd).toEqual(new Date(now));
  return dateFrom && formatDateToYYYYMMDDTime(dateFrom);
};

test.each<[EnumPeriod, string, string | undefined]>([
  ['24H', '2024-03-01T09:30:00', '2024-02-29 09:30:00'],
  ['7D', '2024-01-03T09:30:00', '2023-12-27 09:30:00'],
  ['30D', '2024-05-31T09:30:00', '2024-05-01 09:30:00'],
  ['3M', '2023-05-31T09:30:00', '2023-03-03 09:30:00'],
  ['3M', '2024-05-31T09:30:00', '2024-03-02 09:30:00'],
  ['6M', '2024-02-10T09:30:00', '2023-08-10 09:30:00'],
  ['1Y', '2024-02-29T09:30:00', '2023-03-01 09:30:00'],
  ['ALL', '2024-05-31T09:30:00', undefined],
])('%s at %s starts at %s', (period, now, start) => {
  expect(startOf(period, now)).toBe(start);
});

test('a year begins when it does for the service, for lines and candles', () => {
  jest.setSystemTime(new Date('2024-05-31T15:00:00Z'));
  expect(getDateForChartRequest('YTD').dateFrom?.toISOString()).toBe('2024-01-01T00:00:00.000Z');
  const { dateFrom = new Date(NaN) } = getDateForChartRequest('YTD', true);
  expect(formatDateToYYYYMMDDTime(dateFrom)).toBe('2024-01-01 00:00:00');
});

test('candles are asked for in UTC wall-clock time, lines by the true moment', () => {
  // A phone three hours ahead of the clock that the tests run by.
  jest.spyOn(Date.prototype, 'getTimezoneOffset').mockReturnValue(-180);
  jest.setSystemTime(new Date('2024-05-31T15:00:00'));

  expect(formatDateToYYYYMMDDTime(getDateForChartRequest('24H', true).dateEnd)).toBe('2024-05-31 12:00:00');
  expect(getDateForChartRequest('24H').dateEnd.getTime()).toBe(Date.now());
});
