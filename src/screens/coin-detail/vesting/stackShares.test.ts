import { stackShares } from './stackShares';

it.each([
  [
    [30, 2, 50, 10],
    [30, 33, 83, 100],
  ],
  [
    [99, 1],
    [95, 100],
  ],
  [
    [0.1, 99.9],
    [3, 100],
  ],
  [[8], [100]],
])('parts of %j percent reach to %j', (shares, ends) => {
  expect(stackShares(shares)).toEqual(ends);
});
