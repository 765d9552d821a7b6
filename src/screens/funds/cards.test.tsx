import { screen } from '@testing-library/react-native';
import { StyleSheet, View } from 'react-native';

import { drawOn } from '@/hooks/testing/drawOn';
import { TypographyTypes } from '@/theme';
import { colors } from '@/theme/colors';

import { FundActivityWidget } from './list/FundActivityWidget';
import { FundsListItem } from './list/FundsListItem';
import { FundInvestmentOverview } from './overview/FundInvestmentOverview';
import { AvgRoundsSize } from './widgets/AvgRoundsSize';

const mockSizes = [0, 80, 20].map((percent, raiseFrom) => ({ raiseFrom, percent }));
jest.mock('./FundDetailContext', () => ({ useFundDetail: () => ({ avgRoundRaise: { data: mockSizes } }) }));

const { accent, positive, negative } = colors.light;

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

test('the sizes of rounds are the stronger the more frequent they are', () => {
  drawOn('FUND_DETAIL__TAB_OVERVIEW', <AvgRoundsSize type="card" />);
  const looks = screen.UNSAFE_getAllByType(View).map(({ props }) => StyleSheet.flatten(props.style) ?? {});
  const sizes = looks.filter(({ backgroundColor }) => backgroundColor === accent);
  expect(sizes.map(({ opacity }) => opacity)).toEqual([0.15, 0.8, 0.2]);
});
