import { toCandles, toLineSeries } from './chartSeries';

test('a candle stands at the middle of its span, which is told in UTC', () => {
  const prices = { open: 1, high: 4, low: 0.5, close: 2 };
  expect(toCandles([{ start: '2024-03-31 10:00:00', end: '2024-03-31 10:30:00', ...prices }])).toEqual([
    { timestamp: Date.UTC(2024, 2, 31, 10, 15), ...prices },
  ]);
});

test('a history gives a line of prices and one of market caps', () => {
  expect(toLineSeries({ dates: [1, 2], USD: [10, 20], marketCap: [100, 200] })).toEqual({
    price: [
      { timestamp: 1, value: 10 },
      { timestamp: 2, value: 20 },
    ],
    marketCap: [
      { timestamp: 1, value: 100 },
      { timestamp: 2, value: 200 },
    ],
  });
});
