import type { EnumPeriod } from '@/core/enums';

import { chartWorkletFormatPrice, useChartWorklet } from './useChartWorklet';

test.each([
  [0, '$0.00'],
  [1, '$1.00'],
  [1.5, '$1.50'],
  [0.5, '$0.500'],
  [0.05, '$0.05'],
  [0.05678, '$0.0568'],
  [0.0000123456, '$0.0000123'],
  [0.09999, '$0.1000'],
  [0.9996, '$1.00'],
  [1e-21, '$0.00'],
  [1234.5, '$1234.50'],
  [999.999, '$1000.00'],
  [1_234_567, '$1.2M'],
  [2.5e9, '$2.5B'],
  [1.23e15, '$1230.0T'],
  ['-5.00000000000000000000', '$5.00'],
])('%s reads "%s"', (value, text) => {
  expect(chartWorkletFormatPrice({ value })).toBe(text);
});

test.each([
  [999, '999.00'],
  [1000, '1.0K'],
  [999_950, '1000.0K'],
])('%i with thousands reads "%s"', (value, text) => {
  expect(chartWorkletFormatPrice({ value, preSymbol: '', formatSymbols: ['K'] })).toBe(text);
});

test.each<[EnumPeriod | undefined, string[], string]>([
  ['24H', [], '9:05'],
  ['7D', [], '5 Mar'],
  ['YTD', ['2021-03-05', '2021-03-06'], '9:05'],
  ['ALL', ['2013-06-01', '2024-06-01'], '5 Mar 2021'],
  ['ALL', ['2024-02-01', '2024-06-01'], '5 Mar'],
  ['ALL', [], '5 Mar 2021'],
  ['14D', [], ''],
  [undefined, [], ''],
])('%s over %j dates the cursor "%s"', (period, days, text) => {
  const lineChartData = days.map((day) => ({ timestamp: Date.parse(day) }));
  const { lineChartWorkletFormatDate } = useChartWorklet({ period, lineChartData });
  expect(lineChartWorkletFormatDate({ value: new Date(2021, 2, 5, 9, 5).getTime() })).toBe(text);
});
