import { placeCandles } from './placeCandles';

const box = { width: 22, height: 100 };

test('candles that rose and that fell are drawn apart, from their highest to their lowest price', () => {
  const { plot, rising, falling } = placeCandles(
    [
      { timestamp: 1, open: 20, high: 100, low: 0, close: 60 },
      { timestamp: 2, open: 60, high: 70, low: 10, close: 30 },
    ],
    box,
  );
  expect(plot).toMatchObject({ start: 5.5, step: 11, heights: [40, 70] });
  expect(rising).toBe('M0.5 40H10.5V80H0.5ZM5 0h1V100h-1Z');
  expect(falling).toBe('M11.5 40H21.5V70H11.5ZM16 30h1V90h-1Z');
});

test('a price that stood still is a line, and no candles are nothing', () => {
  const still = { timestamp: 1, open: 5, high: 5, low: 5, close: 5 };
  expect(placeCandles([still], box).rising).toContain('V51');
  expect(placeCandles([], box)).toMatchObject({ plot: { heights: [] }, rising: '', falling: '' });
});
