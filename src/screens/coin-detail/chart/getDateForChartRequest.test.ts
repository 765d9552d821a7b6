import type { EnumPeriod } from '@/core/enums';
import { formatDateToYYYYMMDDTime } from '@/core/format';

import { getDateForChartRequest } from './getDateForChartRequest';

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test.each<[EnumPeriod, string, string | undefined]>([
  ['24H', '2024-03-01T09:30:00Z', '2024-02-29T09:30:00.000Z'],
  ['7D', '2024-01-03T09:30:00Z', '2023-12-27T09:30:00.000Z'],
  ['30D', '2024-05-31T09:30:00Z', '2024-05-01T09:30:00.000Z'],
  ['3M', '2023-05-31T09:30:00Z', '2023-03-03T09:30:00.000Z'],
  ['3M', '2024-05-31T09:30:00Z', '2024-03-02T09:30:00.000Z'],
  ['6M', '2024-02-10T09:30:00Z', '2023-08-10T09:30:00.000Z'],
  ['1Y', '2024-02-29T09:30:00Z', '2023-03-01T09:30:00.000Z'],
  ['YTD', '2024-05-31T15:00:00Z', '2024-01-01T00:00:00.000Z'],
  ['ALL', '2024-05-31T09:30:00Z', undefined],
])('%s at %s starts at %s', (period, now, start) => {
  jest.setSystemTime(new Date(now));
  const { dateFrom, dateEnd } = getDateForChartRequest(period);
  expect([dateFrom?.toISOString(), dateEnd]).toEqual([start, new Date(now)]);
});

test('months are those of the service, also where another one has not ended yet', () => {
  jest.setSystemTime(new Date('2024-06-01T01:30:00Z'));
  jest.spyOn(Date.prototype, 'getMonth').mockReturnValue(4);
  expect(getDateForChartRequest('3M').dateFrom?.toISOString()).toBe('2024-03-01T01:30:00.000Z');
});

test('candles are asked for in UTC wall-clock time, lines by the true moment', () => {
  // A phone three hours ahead of the clock that the tests run by.
  jest.spyOn(Date.prototype, 'getTimezoneOffset').mockReturnValue(-180);
  jest.setSystemTime(new Date('2024-05-31T15:00:00'));

  expect(formatDateToYYYYMMDDTime(getDateForChartRequest('24H', true).dateEnd)).toBe('2024-05-31 12:00:00');
  expect(getDateForChartRequest('24H').dateEnd.getTime()).toBe(Date.now());
});
