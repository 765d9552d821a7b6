import { screen } from '@testing-library/react-native';

import { drawOn } from '@/hooks/testing/drawOn';
import { TypographyTypes } from '@/theme';
import { colors } from '@/theme/colors';

import { FundActivityWidget } from './list/FundActivityWidget';
import { FundsListItem } from './list/FundsListItem';
import { FundInvestmentOverview } from './overview/FundInvestmentOverview';

const { positive, negative } = colors.light;

test.each([
  [0.5, '0.50x', '-50.00%', negative],
  [2, '2.00x', '+100.00%', positive],
])('a fund that made %d of its money says so in the colour of that', (roi, multiple, change, color) => {
  drawOn('FUNDS_LIST__MAIN', <FundsListItem data={{ slug: 'a', retailRoi: roi }} onPress={() => {}} />);
  expect(screen.getByText(multiple)).toHaveStyle({ color });
  const fund = { id: 1, slug: 'a', name: 'A', roi };
  drawOn('FUND_DETAIL__TAB_OVERVIEW', <FundInvestmentOverview data={fund} onPressCoin={() => {}} />);
  expect(screen.getByText(change)).toHaveStyle({ color });
});

test.each([
  [-20, negative],
  [20, positive],
])('an activity of %d percent has its colour', (activity, color) => {
  const look = { type: TypographyTypes.REGULAR12 };
  const gauge = <FundActivityWidget activity={activity} width={9} height={9} title={look} percent={look} />;
  drawOn('FUNDS_LIST__MAIN', gauge);
  expect(screen.getByText(`${activity}%`)).toHaveStyle({ color });
});
