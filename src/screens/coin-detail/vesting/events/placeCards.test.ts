import { placeCards } from './placeCards';

it.each([
  // An opened card is higher than the others.
  [[100, 400, 100, 100], { from: -50, to: 90 }, { first: 0, last: 1, before: 0, after: 600 }],
  [[100, 400, 100, 100], { from: 250, to: 520 }, { first: 1, last: 3, before: 100, after: 100 }],
  [[100, 400, 100, 100], { from: 500, to: 900 }, { first: 2, last: 4, before: 500, after: 0 }],
  [[], { from: 0, to: 800 }, { first: 0, last: 0, before: 0, after: 0 }],
])('of cards as high as %j, %j shows %j', (heights, sight, placed) => {
  expect(placeCards(heights, sight)).toEqual(placed);
});
