import { fillEmptyDates } from './fillEmptyDates';

const lineOf = (points: Record<number, number>) => {
  const price = Object.entries(points).map(([timestamp, value]) => ({ timestamp: Number(timestamp), value }));
  return { price, marketCap: price.map(({ timestamp, value }) => ({ timestamp, value: value * 10 })) };
};

const old = lineOf({ 100: 1, 200: 2, 300: 3, 400: 4 });

test('a younger coin starts on the dates of the older one, which keeps its own', () => {
  const young = lineOf({ 300: 7, 400: 8 });
  const placeholder = (timestamp: number) => ({ timestamp, value: -0.001 });
  const { price, marketCap } = fillEmptyDates(young, old);
  expect(price).toEqual([placeholder(100), placeholder(200), ...young.price]);
  expect(marketCap).toEqual([placeholder(100), placeholder(200), ...young.marketCap]);
  expect(fillEmptyDates(old, young)).toEqual(old);
});

test('points meet by time, whatever their number', () => {
  const dense = lineOf({ 300: 7, 325: 70, 350: 71, 390: 8, 410: 9 });
  expect(fillEmptyDates(dense, old).price.slice(2)).toEqual([
    { timestamp: 300, value: 7 },
    { timestamp: 400, value: 9 },
  ]);
});

test('a load that starts seconds later is no younger coin', () => {
  expect(fillEmptyDates(lineOf({ 101: 5, 200: 6, 300: 7, 401: 8 }), old).price).toEqual([
    { timestamp: 100, value: 5 },
    { timestamp: 200, value: 6 },
    { timestamp: 300, value: 7 },
    { timestamp: 400, value: 8 },
  ]);
});

test('zeros leave no point, and no history leaves none at all', () => {
  expect(fillEmptyDates(lineOf({ 100: 5, 200: 0, 300: 7, 400: 8 }), old).price).toHaveLength(3);
  expect(fillEmptyDates(lineOf({}), old)).toEqual({ price: [], marketCap: [] });
  expect(fillEmptyDates(old, lineOf({}))).toEqual(old);
});
