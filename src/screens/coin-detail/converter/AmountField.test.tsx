import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { store } from '@/core/store';
import * as fields from '@/platform/fields';

import { AmountField } from './AmountField';

const show = (text = '1234567') => {
  render(
    <Provider store={store}>
      <AmountField text={text} currency={{ symbol: 'USD' }} onChange={() => {}} onPressCurrency={() => {}} />
    </Provider>,
  );
  return screen.getByLabelText('USD');
};
const moveCursor = (place: number) =>
  fireEvent(screen.getByLabelText('USD'), 'selectionChange', {
    nativeEvent: { selection: { start: place, end: place } },
  });

test('the cursor stays where a finger has put it when the commas go', async () => {
  const field = show();
  expect(field.props.value).toBe('1,234,567');

  fireEvent(field, 'focus');
  moveCursor(5);
  await waitFor(() =>
    expect(field.props).toMatchObject({ value: '1234567', selection: { start: 4, end: 4 } }),
  );

  // A finger that returns to the same place isn't reported, and the next text has other places.
  fireEvent(field, 'blur');
  expect(field.props.value).toBe('1,234,567');
  expect(field.props.selection).toBeUndefined();
});

test('it also stays when a finger puts it where it was before, which Android keeps to itself', async () => {
  jest.replaceProperty(fields, 'tellsOnlyMovedCursor', true);
  const field = show();
  moveCursor(1);
  fireEvent(field, 'focus');
  await waitFor(() => expect(field.props.value).toBe('1234567'));
  moveCursor(1);
  fireEvent(field, 'blur');
  expect(field.props.value).toBe('1,234,567');
  expect(field.props.selection).toBeUndefined();

  fireEvent(field, 'focus');
  await waitFor(() =>
    expect(field.props).toMatchObject({ value: '1234567', selection: { start: 1, end: 1 } }),
  );
});

test('a tiny result shows its digits to whoever corrects it, with the cursor behind the last one', async () => {
  const field = show('7.69e-6');
  expect(field.props.value).toBe('7.69e-6');

  fireEvent(field, 'focus');
  moveCursor(7);
  await waitFor(() =>
    expect(field.props).toMatchObject({ value: '0.00000769', selection: { start: 10, end: 10 } }),
  );
});
