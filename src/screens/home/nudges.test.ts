import { chooseNudge, dismiss, dismissOwned } from './nudges';

const nothing = { portfolio: false, watchlist: false, priceAlerts: false };

test.each([
  ['a new user', undefined, {}, 'portfolio'],
  ['an owner of a portfolio', undefined, { portfolio: true }, 'watchlist'],
  ['a card that was closed', { ...nothing, portfolio: true }, {}, 'watchlist'],
  ['all but an alert', undefined, { portfolio: true, watchlist: true }, 'priceAlerts'],
  ['everything', undefined, { portfolio: true, watchlist: true, priceAlerts: true }, undefined],
  ['a watchlist that is gone again', { ...nothing, portfolio: true, watchlist: true }, {}, 'priceAlerts'],
  ['portfolios still loading', undefined, { portfolio: undefined }, undefined],
  [
    'alerts still loading',
    undefined,
    { portfolio: true, watchlist: true, priceAlerts: undefined },
    undefined,
  ],
  ['alerts that nobody asks for yet', undefined, { priceAlerts: undefined }, 'portfolio'],
])('%s', (_, dismissed, owned, nudge) => {
  expect(chooseNudge(dismissed, { ...nothing, ...owned })).toBe(nudge);
});

test('the record changes only with something new, and forgets nothing', () => {
  expect(dismissOwned(undefined, nothing)).toBeUndefined();
  const first = dismissOwned(undefined, { ...nothing, watchlist: true });
  expect(first).toEqual({ ...nothing, watchlist: true });
  expect(dismissOwned(first, nothing)).toBe(first);
  expect(dismissOwned(first, { ...nothing, watchlist: true })).toBe(first);
  expect(dismiss(first, 'portfolio')).toEqual({ ...nothing, watchlist: true, portfolio: true });
});
