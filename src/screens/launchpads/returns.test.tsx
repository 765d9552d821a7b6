import { screen } from '@testing-library/react-native';

import { drawOn } from '@/hooks/testing/drawOn';
import { colors } from '@/theme/colors';
import { TypographyTypes } from '@/theme';

import { ColoredGreenATH } from './detail/ColoredGreenATH';
import type { TLaunchpadSaleRow } from './detail/launchpadSales';
import { LaunchpadDetailListItem } from './detail/sales/LaunchpadDetailListItem';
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

test('a past sale tells what it returned today and at best', () => {
  const sale: TLaunchpadSaleRow = {
    coin: { key: 'a', name: 'A' },
    crowdsale: { id: 1, type: 'IDO', status: 'past', raise: {} },
    crowdsaleValue: { roi: 2, athRoi: 7, totalRaise: null },
  };
  drawOn(
    'LAUNCHPAD_DETAIL__TAB_PAST',
    <LaunchpadDetailListItem item={sale} type="past" onPress={() => {}} />,
  );
  const texts = screen.getAllByText(/^(ROI|ATH ROI|\dx)$/).map(({ props }) => props.children);
  expect(texts).toEqual(['ROI', '2x', 'ATH ROI', '7x']);
});
