import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { store } from '@/core/store';

import { ChartDates } from './ChartDates';

test.each([
  { name: 'all dates that have room', start: 20, step: 60, shown: ['a', 'b', 'c', 'd'] },
  {
    name: 'no date at the edge that would run into the next one',
    start: 2,
    step: 60,
    shown: ['b', 'c', 'd'],
  },
  { name: 'every other date where they stand close', start: 20, step: 40, shown: ['b', 'd'] },
  { name: 'every third date where two take the room of one', start: 30, step: 20, shown: ['a', 'd'] },
])('shows $name', ({ start, step, shown }) => {
  const date = ['a', 'b', 'c', 'd'].map((text, index) => ({ index, timestamp: index + 1, text }));
  render(
    <Provider store={store}>
      <ChartDates
        plot={{ start, step, width: 320, height: 200, heights: [] }}
        period="7D"
        labels={{ date, value: [] }}
      />
    </Provider>,
  );
  expect(screen.getAllByText(/^\w$/).map(({ props }) => props.children)).toEqual(shown);
});
