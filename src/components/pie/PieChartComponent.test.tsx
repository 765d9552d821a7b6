import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { store } from '@/core/store';

import { PieChartComponent } from './PieChartComponent';

const ringOf = (holdings: Record<string, number>) => (
  <Provider store={store}>
    <PieChartComponent
      data={Object.entries(holdings).map(([key, quantity]) => ({ key, symbol: key, price: 1, quantity }))}
      isShowPrice
    />
  </Provider>
);

test('the part that was pressed stays selected while others overtake it, and nothing has no rest', () => {
  const { rerender } = render(ringOf({ FAL: 60, SIN: 40 }));
  fireEvent.press(screen.getByText('SIN'));
  expect(screen.getByText('$ 40.00')).toBeVisible();
  rerender(ringOf({ FAL: 60, SIN: 40, KOR: 50 }));
  expect(screen.getByText('$ 40.00')).toBeVisible();

  rerender(ringOf({ FAL: 60 }));
  expect(screen.getByText('$ 60.00')).toBeVisible();
  rerender(ringOf({ FAL: 0 }));
  expect(screen.queryByText('Others')).toBeNull();
});
