import { mergeBalances, mergeObjects, mergeWalletsInfo } from './mergeBalance';

test('lists are joined, records merged, and plain values replaced', () => {
  expect(mergeObjects({ a: [1] }, undefined, { a: [2], b: 3 })).toEqual({ a: [1, 2], b: 3 });
  expect(mergeObjects({ a: { x: 1, y: 1 }, b: [1] }, { a: { y: 2 }, b: null })).toEqual({
    a: { x: 1, y: 2 },
    b: null,
  });
});

test('changes are summed, and measured by both values together', () => {
  const before = { '24H': { USD: 5, percent: 50 }, '1Y': { USD: 9, percent: 90 } };
  const added = { '24H': { USD: 15, percent: 1 }, '7D': { USD: 1, percent: 7 } };
  expect(mergeBalances(before, added, 200)).toEqual({
    '24H': { USD: 20, percent: 10 },
    '7D': { USD: 1, percent: 0.5 },
    '1Y': { USD: 9, percent: 90 },
  });
  const only = { balanceUSD: 1, balanceChange: {} };
  expect(
    mergeWalletsInfo(
      { a: { balanceUSD: 50, balanceChange: before }, b: only },
      { a: { balanceUSD: 150, balanceChange: added }, c: only },
    ),
  ).toMatchObject({ a: { balanceUSD: 200, balanceChange: { '24H': { percent: 10 } } }, b: only, c: only });
});
