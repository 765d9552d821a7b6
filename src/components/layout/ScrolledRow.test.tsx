import { fireEvent, render, screen } from '@testing-library/react-native';

import { ScrolledRow } from './ScrolledRow.android';

test('a row leaves swipes to the tabs around it only once it is known to fit', () => {
  render(<ScrolledRow testID="row" />);
  const row = () => screen.getByTestId('row');
  expect(row().props.scrollEnabled).toBe(true);

  fireEvent(row(), 'layout', { nativeEvent: { layout: { width: 360 } } });
  expect(row().props.scrollEnabled).toBe(true);
  fireEvent(row(), 'contentSizeChange', 300, 40);
  expect(row().props.scrollEnabled).toBe(false);
  fireEvent(row(), 'contentSizeChange', 400, 40);
  expect(row().props.scrollEnabled).toBe(true);
});
