import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { store } from '@/core/store';

import { NumberInput } from './NumberInput';

test('a tiny price shows its digits to whoever corrects it', () => {
  render(
    <Provider store={store}>
      <NumberInput value="9.24e-6" onChangeText={() => {}} placeholder="0.00" />
    </Provider>,
  );
  const field = () => screen.getByPlaceholderText('0.00');
  expect(field().props.value).toBe('9.24e-6');
  fireEvent(field(), 'focus');
  expect(field().props.value).toBe('0.00000924');
  fireEvent(field(), 'blur');
  expect(field().props.value).toBe('9.24e-6');
});
