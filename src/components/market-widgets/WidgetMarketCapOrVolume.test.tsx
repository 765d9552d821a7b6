import { screen } from '@testing-library/react-native';

import { drawOn } from '@/hooks/testing/drawOn';
import { colors } from '@/theme/colors';

import { WidgetMarketCapOrVolume } from './WidgetMarketCapOrVolume';

const { positive, negative, faintText } = colors.light;

test.each([
  [5, '5.00%', positive],
  [-5, '-5.00%', negative],
  [Infinity, 'N/A', faintText],
])('a sum that changed by %d percent tells it in its colour', (percentChange, text, color) => {
  const card = { label: 'Volume', period: '7D', value: 1, data: {}, onPress: () => {} } as const;
  drawOn('FUND_DETAIL__TAB_PORTFOLIO', <WidgetMarketCapOrVolume {...card} percentChange={percentChange} />);
  expect(screen.getByText(text)).toHaveStyle({ color });
});
