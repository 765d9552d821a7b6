import { swipeTarget } from './swipes';

test.each([
  ['a slow drag over less than half of a card goes back', { position: 1.4, speed: 0 }, 1],
  ['a slow drag over more than half goes on', { position: 1.6, speed: 0 }, 2],
  ['a short flick turns one card', { position: 1.1, speed: 1 }, 2],
  ['a flick back wins over the way so far', { position: 1.7, speed: -1 }, 1],
  ['a strong flick turns no more than one', { position: 1.3, speed: 9 }, 2],
  ['a long row lets it run', { position: 1.3, speed: 4, isLong: true }, 3],
  ['there is nothing before the first card', { from: 0, position: -0.2, speed: -9, isLong: true }, 0],
  ['nor after the last', { from: 4, position: 4.2, speed: 9 }, 4],
])('%s', (_, swipe, card) => {
  expect(swipeTarget({ from: 1, count: 5, isLong: false, ...swipe })).toBe(card);
});
