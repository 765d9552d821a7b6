import { getMarks, getRangeOfStops, getRangeValue, percentMarks } from './rangeStops';

const labels = (options: Parameters<typeof getMarks>[0]) =>
  getMarks(options).map(({ value, label }) => `${value} ${label}`);

test('a slider is labelled with its marks, and open at both ends', () => {
  const marksProps = [1e6, 5e6, 1e9, 1e10];
  expect(labels({ maxValue: 0, marksProps, sliceMarks: true })).toEqual([
    '0 <1M',
    '5000000 5M',
    '1000000000 1B',
    'Infinity >10B',
  ]);
  expect(labels({ maxValue: 0, marksProps: [0, 1, 10000], isHideDefaultMarksSymbol: true })).toEqual([
    '0 0',
    '1 1',
    '10000 10K',
    'Infinity 10K',
  ]);
  expect(labels({ maxValue: 100, marksProps: percentMarks, sliceMarks: true, percentType: true })).toEqual([
    '0 0%',
    '20 20%',
    '40 40%',
    '60 60%',
    '80 80%',
    'Infinity 100%',
  ]);
});

test('without marks the highest value gives two', () => {
  expect(labels({ maxValue: 1e9 })).toEqual(['0 <10M', '10000000 10M', '100000000 100M', 'Infinity >100M']);
  expect(labels({ maxValue: 0 })).toEqual(['0 <1', '1 1', 'Infinity >1']);
  expect(labels({ maxValue: 0, sliceMarks: true })).toEqual(['0 <1', 'Infinity >1']);
});

// The stops 0, 1M, 3M, 10M, 20M, 50M and infinity.
const raise = getMarks({ maxValue: 0, marksProps: [1e6, 1e6, 3e6, 1e7, 2e7, 5e7, 5e7], sliceMarks: true });

test.each([
  [5e6, 2, 3],
  [3e6, 2, 2],
  [5, 0, 1],
  [9e9, 5, 6],
  [-5, 0, 0],
  [0, undefined, undefined],
  [undefined, undefined, undefined],
  [NaN, undefined, undefined],
])('%d stands at stop %d as the lower end and at stop %d as the upper one', (value, low, high) => {
  expect([getRangeValue('from', raise, value), getRangeValue('to', raise, value)]).toEqual([low, high]);
});

test.each<[[number, number], object]>([
  [[0, 6], {}],
  [[2, 6], { from: 3e6 }],
  [[6, 6], { from: 5e7 }],
  [[0, 0], { to: 1e6 }],
])('the stops %j stand for %j', (stops, range) => {
  expect(getRangeOfStops(raise, stops)).toEqual(range);
});

test('without inner stops the slider leaves the range open', () => {
  const marks = getMarks({ maxValue: 0, sliceMarks: true });
  expect(getRangeOfStops(marks, [0, 0])).toEqual({});
  expect(getRangeOfStops(marks, [1, 1])).toEqual({});
});
