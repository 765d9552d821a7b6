import { markerColor, moodOf, placeMarker } from './dial';

test.each([
  [0, '#F4465D', 'extreme_fear'],
  [22, '#F4465D', 'fear'],
  [26, '#F99C51', 'fear'],
  [45.5, '#FFDD52', 'neutral'],
  [58, '#77DE73', 'neutral'],
  [60, '#77DE73', 'greed'],
  [76, '#49D16F', 'greed'],
  [120, '#49D16F', 'extreme_greed'],
])('%s has its colour and its mood', (value, color, mood) => {
  expect([markerColor(value), moodOf(value)]).toEqual([color, mood]);
});

test('the marker runs from the lower left over the top to the lower right', () => {
  const [start, middle, end] = [0, 50, 100].map((value) => placeMarker(value, 115));
  expect(middle).toEqual({ x: expect.closeTo(57.5), y: expect.closeTo(7) });
  expect(start!.x).toBeCloseTo(115 - end!.x);
  expect(start!.y).toBeCloseTo(end!.y);
  expect(start!.y).toBeGreaterThan(57.5);
  expect(placeMarker(-20, 115)).toEqual(start);
});
