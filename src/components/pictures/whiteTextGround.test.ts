import { whiteTextGround } from './whiteTextGround';

test('darkens a colour no more than white text needs', () => {
  expect(whiteTextGround([20, 60, 120])).toBe('rgb(20, 60, 120)');
  expect(whiteTextGround([255, 255, 255])).toBe('rgb(117, 117, 117)');
  expect(whiteTextGround([247, 147, 26])).toBe('rgb(170, 101, 18)');
});
