import { fireEvent, render, screen } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';

import { store } from '@/core/store';

import { ChooseColor } from './ChooseColor';

const WithStore = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;

test('the chosen colour is marked, and every press reports the colour of its circle', () => {
  const onPress = jest.fn();
  render(<ChooseColor selectedColor="#35AB7F" onPress={onPress} />, { wrapper: WithStore });

  const circles = screen.getAllByRole('radio');
  expect(circles).toHaveLength(6);
  expect(screen.getAllByRole('radio', { checked: true })).toEqual([circles[1]]);

  circles.slice(0, 2).forEach((circle) => fireEvent.press(circle));
  expect(onPress.mock.calls).toEqual([['#3B6CCE'], ['#35AB7F']]);
});
