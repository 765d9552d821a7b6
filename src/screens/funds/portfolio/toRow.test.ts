import { toRow } from './toRow';

test('the row of a coin tells its change of a day, and its volume in dollars', () => {
  const coin = { key: 'a', name: 'A', price: { USD: 5 }, histPrices: { '24H': { USD: 4 } }, volume24h: 100 };
  expect(toRow(coin)).toMatchObject({ percentChange: 25, volume24h: 500 });
  expect(toRow({ key: 'a', name: 'A' }).volume24h).toBeUndefined();
});
