import { drawSlices } from './drawSlices';

// Android ends the app at an outline with a NaN in it.
test.each([[[0, 0]], [[60, NaN]]])('shares of %j can be drawn', (percents) => {
  expect(drawSlices(percents, 0, { smallest: 0 }).join()).not.toContain('NaN');
});
