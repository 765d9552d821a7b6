import { drawCurve, drawLine, placePoints } from './placePoints';

const box = { width: 100, height: 60, top: 10, bottom: 10 };

test('a line reaches from edge to edge and from its highest to its lowest value', () => {
  const plot = placePoints([1, 3, 2], box);
  expect(drawLine(plot)).toBe('M0 50L50 10L100 30');
  expect(drawLine(plot, 1)).toBe('M50 10L100 30');
});

test('room at the sides stays free', () => {
  expect(drawLine(placePoints([1, 3], { ...box, left: 10, right: 30 }))).toBe('M10 50L70 10');
});

test.each([
  [[5, 5], 'M0 30L100 30'],
  [[5], 'M50 30'],
  [[1, NaN, 3], 'M0 50L50 0L100 10'],
  [[], ''],
])('%j is drawn as "%s"', (values, path) => {
  expect(drawLine(placePoints(values, box))).toBe(path);
});

test('a curve passes through every point and never beyond its neighbours', () => {
  const plot = placePoints([1, 3, 2], { width: 100, height: 20 });
  expect(drawCurve(plot)).toBe('M0 20C25 20 25 0 50 0C75 0 75 10 100 10');
});
