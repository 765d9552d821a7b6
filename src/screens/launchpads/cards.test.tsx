import { screen } from '@testing-library/react-native';

import { drawOn } from '@/hooks/testing/drawOn';
import { TypographyTypes } from '@/theme';
import { colors } from '@/theme/colors';

import { ColoredGreenATH } from './detail/ColoredGreenATH';
import type { TLaunchpadSaleRow } from './detail/launchpadSales';
import { LaunchpadDetailActivityFeedItem } from './detail/overview/LaunchpadDetailActivityFeedItem';
import { LaunchpadDetailStatistic } from './detail/overview/LaunchpadDetailStatistic';
import { LaunchpadDetailListItem } from './detail/sales/LaunchpadDetailListItem';
import { LaunchpadListItem } from './list/LaunchpadListItem';
import { writeRoi } from './list/widgets/LaunchpadListWidgetTokenSale';

jest.mock('@/hooks/useCompactCoins', () => ({ useCompactCoins: () => ({}) }));
jest.mock('./detail/LaunchpadDetailContext', () => ({
  useLaunchpadDetail: () => ({ crowdSaleData: {} }),
}));

const { positive, text, quietText } = colors.light;

test.each([
  [1.5, '1.50x', positive],
  [1.4, '1.40x', text],
  [null, 'N/A', quietText],
])('a sale that returned %p reads %s in its colour', (value, written, color) => {
  drawOn('LAUNCHPAD__LIST', <ColoredGreenATH type={TypographyTypes.REGULAR14} value={value} />);
  expect(screen.getByText(written)).toHaveStyle({ color });
});

test('in the list a best return is good from the first gain on, one of today later', () => {
  const launchpad = { key: 'a', name: 'A', avgRoi: { current: 1.3, ath: 1.4 } };
  drawOn('LAUNCHPAD__LIST_TAB_IDO', <LaunchpadListItem data={launchpad} type="IDO" onPress={() => {}} />);
  expect(screen.getByText('1.30x')).toHaveStyle({ color: quietText });
  expect(screen.getByText('1.40x')).toHaveStyle({ color: positive });
});

const sale: TLaunchpadSaleRow = {
  coin: { key: 'a', name: 'A' },
  crowdsale: {
    id: 1,
    type: 'IDO',
    status: 'past',
    raise: {},
    start: '2020-03-04T12:00:00',
    end: '2020-05-06T12:00:00',
  },
  crowdsaleValue: { roi: 2, athRoi: 7, totalRaise: null },
};

test('a past sale tells what it returned today and at best', () => {
  drawOn(
    'LAUNCHPAD_DETAIL__TAB_PAST',
    <LaunchpadDetailListItem item={sale} type="past" onPress={() => {}} />,
  );
  expect(screen.getByText('ROI 2.00x')).toBeOnTheScreen();
  expect(screen.getByText('ATH ROI 7.00x')).toBeOnTheScreen();
});

test.each([
  ['active', /6 May 2020/],
  ['upcoming', /4 Mar 2020/],
] as const)('an %s sale tells the day that comes next', (status, day) => {
  const item = { ...sale, crowdsale: { ...sale.crowdsale, status } };
  const card = <LaunchpadDetailActivityFeedItem item={item} onNavigateToCoin={() => {}} />;
  drawOn('LAUNCHPAD_DETAIL__TAB_OVERVIEW', card);
  expect(screen.getByText(day)).toBeOnTheScreen();
});

test('a launchpad tells what a project raised there on average', () => {
  const launchpad = { key: 'a', name: 'A', avgRoi: {}, totalFundsRaised: 6e6, projectsCount: 3 };
  const figures = <LaunchpadDetailStatistic launchpad={launchpad} onNavigateToCoinOverview={() => {}} />;
  drawOn('LAUNCHPAD_DETAIL__TAB_OVERVIEW', figures);
  expect(screen.getByText('$ 2.00M')).toBeOnTheScreen();
  expect([writeRoi('2.5'), writeRoi(undefined)]).toEqual(['2.50x', 'N/A']);
});
