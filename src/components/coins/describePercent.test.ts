import { StyleGuide } from '@/theme';
import { colors } from '@/theme/colors';

import { describePercent } from './describePercent';

const { green, red } = StyleGuide.palette;
const { quietText } = colors.dark;

test.each([
  [1.5, '1.5%', green],
  [-1.5, '-1.5%', red],
  [0, '0%', quietText],
  [-0.001, '0%', quietText],
  [null, 'N/A', quietText],
])('a change of %p reads %s in its colour', (amount, text, color) => {
  expect(describePercent(amount, '%', colors.dark)).toEqual({ text, color });
});
