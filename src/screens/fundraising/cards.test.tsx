import { screen } from '@testing-library/react-native';

import { drawOn } from '@/hooks/testing/drawOn';
import { colors } from '@/theme/colors';

import { FundingRoundsListItem } from './funding-rounds/FundingRoundsListItem';
import { TokenSalesListItem } from './token-sales/TokenSalesListItem';

const { positive, negative } = colors.light;
const sale = {
  key: 'a',
  name: 'A',
  type: ['IDO'],
  launchpads: [],
  roi: 0.5,
  athRoi: 3,
  when: '2026-03-04T12:00:00',
  till: '2026-05-06T12:00:00',
};

test.each([
  ['upcoming', /4 Mar/],
  ['active', /6 May/],
  ['past', /6 May/],
] as const)('an %s sale tells the day that matters', (status, day) => {
  drawOn('TOKEN_SALES__LIST', <TokenSalesListItem item={sale} status={status} onPress={() => {}} />);
  expect(screen.getByText(day)).toBeOnTheScreen();
});

test('of a past sale a loss is red and a gain is green', () => {
  drawOn('TOKEN_SALES__LIST', <TokenSalesListItem item={sale} status="past" onPress={() => {}} />);
  expect(screen.getByText('0.500x')).toHaveStyle({ color: negative });
  expect(screen.getByText('3.00x')).toHaveStyle({ color: positive });
});

test.each([
  ['LEAD', 1],
  ['NORMAL', 0],
])('an investor of the kind %s is called the lead %d times', (type, count) => {
  const funds = [{ key: 'f', name: 'Fund', type }];
  drawOn(
    'FUNDING_ROUNDS__LIST',
    <FundingRoundsListItem item={{ key: 'a', name: 'A', funds }} onPress={() => {}} />,
  );
  expect(screen.queryAllByText('LEAD')).toHaveLength(count);
});
