import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { store } from '@/core/store';

import { AmountField } from './AmountField';

test('the cursor stays where a finger has put it when the commas go', async () => {
  render(
    <Provider store={store}>
      <AmountField
        text="1234567"
        currency={{ symbol: 'USD' }}
        onChange={() => {}}
        onPressCurrency={() => {}}
      />
    </Provider>,
  );
  const field = screen.getByLabelText('USD');
  expect(field.props.value).toBe('1,234,567');

  fireEvent(field, 'focus');
  const behindTheFour = { start: 5, end: 5 };
  fireEvent(field, 'selectionChange', { nativeEvent: { selection: behindTheFour } });
  await waitFor(() =>
    expect(field.props).toMatchObject({ value: '1234567', selection: { start: 4, end: 4 } }),
  );

  // A finger that returns to the same place isn't reported, and the next text has other places.
  fireEvent(field, 'blur');
  expect(field.props.value).toBe('1,234,567');
  expect(field.props.selection).toBeUndefined();
});
