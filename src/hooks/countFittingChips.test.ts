import { countFittingChips } from './countFittingChips';

const row = { rowWidth: 300, labelWidth: 60, offsetPerItem: 20 };

test.each([
  ['the third is too wide', [80, 80, 80], 3, 2],
  ['one chip always shows', [500, 80], 2, 1],
  ['all fit', [80, 80], 2, undefined],
  ['one is not measured yet', [300, undefined, 80], 3, undefined],
  ['a shorter list is counted afresh', [80, 80, 80], 2, undefined],
])('%s', (_, chipWidths, chipCount, limit) => {
  expect(countFittingChips({ ...row, chipWidths, chipCount })).toBe(limit);
});
