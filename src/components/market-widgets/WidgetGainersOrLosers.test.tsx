import { fireEvent, screen } from '@testing-library/react-native';

import type { TGainerLoserCoin } from '@/core/records';
import type { Loaded } from '@/hooks/loaded';
import { drawOn } from '@/hooks/testing/drawOn';

import { WidgetGainersOrLosers } from './WidgetGainersOrLosers';

const onPress = jest.fn();

const show = (state: Partial<Loaded<TGainerLoserCoin[]>>) => {
  const of = { isLoading: false, isFailed: false, isRefreshing: false, refresh: async () => {}, ...state };
  const card = { label: 'Top Gainers', period: '7D', onPress } as const;
  drawOn('FUND_DETAIL__TAB_PORTFOLIO', <WidgetGainersOrLosers {...card} of={of} />);
};

test.each<[string, Partial<Loaded<TGainerLoserCoin[]>>, string]>([
  ['coins', { data: [{ key: 'a', image: '', symbol: 'ABC', percent: 12.9 }], isFailed: true }, '+12%'],
  ['that none rose', { data: [] }, 'N/A'],
  ['that the answer is on its way', { isLoading: true }, '7D'],
])('the card is there and tells %s, and leads to another period', (_, state, text) => {
  show(state);
  fireEvent.press(screen.getByText(text));
  expect(onPress).toHaveBeenCalled();
});

test('the card stays when its coins could not be loaded, and offers another try', () => {
  show({ isFailed: true });
  expect(screen.getByText('Top Gainers')).toBeVisible();
  expect(screen.getByText('Try again')).toBeVisible();
});
