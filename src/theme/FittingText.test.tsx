import { fireEvent, render, screen } from '@testing-library/react-native';

import { FittingText } from './FittingText.android';

const find = () => screen.getByText(/\$/);
const give = (width: number) => fireEvent(find(), 'layout', { nativeEvent: { layout: { width } } });

test('on Android a text is made anew when only its room has become narrower', () => {
  jest.useFakeTimers();
  const { rerender } = render(<FittingText>$ 64,123.45</FittingText>);
  const first = find();
  give(87);
  rerender(<FittingText>$ 64,123.4</FittingText>);
  give(80);
  expect(find()).toBe(first);

  jest.advanceTimersByTime(1000);
  give(80);
  expect(find()).toBe(first);
  give(72);
  expect(find()).not.toBe(first);
});
