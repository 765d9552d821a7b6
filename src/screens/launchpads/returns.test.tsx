import { screen } from '@testing-library/react-native';

import { drawOn } from '@/hooks/testing/drawOn';
import { colors } from '@/theme/colors';
import { TypographyTypes } from '@/theme';

import { ColoredGreenATH } from './detail/ColoredGreenATH';
import { LaunchpadListItem } from './list/LaunchpadListItem';

const { positive, text, quietText } = colors.light;

test.each([
  [1.5, '1.5x', positive],
  [1.4, '1.4x', text],
  [null, 'N/A', quietText],
])('a sale that returned %p reads %s in its colour', (value, written, color) => {
  drawOn('LAUNCHPAD__LIST', <ColoredGreenATH type={TypographyTypes.REGULAR14} value={value} />);
  expect(screen.getByText(written)).toHaveStyle({ color });
});

test('in the list a best return is good from the first gain on, one of today later', () => {
  const launchpad = { key: 'a', name: 'A', avgRoi: { current: 1.3, ath: 1.4 } };
  drawOn('LAUNCHPAD__LIST_TAB_IDO', <LaunchpadListItem data={launchpad} type="IDO" onPress={() => {}} />);
  expect(screen.getByText('1.3x')).toHaveStyle({ color: quietText });
  expect(screen.getByText('1.4x')).toHaveStyle({ color: positive });
});
