import { calcCoinsAllocation } from './calcCoinsAllocation';
import { drawSlices } from './drawSlices';

const allocate = (quantities: (number | undefined)[], maxMainAssets?: number) =>
  calcCoinsAllocation({
    data: quantities.map((quantity, index) => ({ key: `coin${index}`, price: 2, quantity })),
    maxMainAssets,
  });

test('the largest parts stand for themselves, the others together', () => {
  const allocation = allocate([1, 3, undefined, 60, 1, 25, 0, 4, 6]);
  expect(allocation?.mainAssets.data.map(({ percent }) => percent)).toEqual([60, 25, 6, 4, 3]);
  expect(allocation?.otherAssets).toMatchObject({
    data: [{ key: 'coin0' }, { key: 'coin4' }],
    totalPercent: 2,
    totalUSD: 4,
  });
  expect(allocation?.chartData.at(-1)).toMatchObject({ key: 'Others', percent: 2 });

  expect(allocate([1, 1, 1, 1, 1])?.chartData).toHaveLength(5);
  expect(allocate([])).toBeUndefined();
  expect(allocate([0])).toMatchObject({ mainAssets: { data: [] }, otherAssets: { totalPercent: 0 } });
});

test('parts that cancel each other out, and debts, still draw a ring', () => {
  for (const quantities of [[5, -5], [-5], [100, -0.5]]) {
    const { chartData = [] } = allocate(quantities) ?? {};
    expect(chartData.every(({ percent }) => Number.isFinite(percent))).toBe(true);

    const slices = drawSlices(
      chartData.map(({ percent }) => percent),
      0,
    );
    expect(slices).toHaveLength(quantities.length);
    for (const slice of slices) expect(slice).toMatch(/^M[^N]+Z$/);
    const points = [...slices.join().matchAll(/(-?\d+\.\d\d),(-?\d+\.\d\d)/g)];
    expect(Math.max(...points.map(([, x, y]) => Math.hypot(Number(x), Number(y))))).toBeLessThan(114);
  }
});
