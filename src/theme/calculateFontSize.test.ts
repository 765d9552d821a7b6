function sizesIn(width: number, sizes: number[]) {
  jest.resetModules();
  jest.doMock('react-native', () => ({ Dimensions: { get: () => ({ width }) } }));
  const { calculateFontSize } =
    jest.requireActual<typeof import('./calculateFontSize')>('./calculateFontSize');
  return sizes.map(calculateFontSize);
}

test.each([
  [340, [10, 16.8, 32], [10, 16.8, 32]],
  [320, [10, 11, 12, 14, 16.8, 18, 24, 32], [10, 11, 10, 12, 14, 15, 20, 27]],
  [280, [12, 14], [12, 10]],
])('a window %i wide draws the sizes %j as %j', (width, sizes, expected) => {
  expect(sizesIn(width, sizes)).toEqual(expected);
});
