import { act, render, screen } from '@testing-library/react-native';
import { Image } from 'expo-image';
import type { PropsWithChildren, ReactElement } from 'react';
import { Provider } from 'react-redux';

import { actionSetDarkSchema, store } from '@/core/store';

import { Icon } from './Icon';

const WithStore = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;

const tintOf = (icon: ReactElement, withStore = true) =>
  render(icon, withStore ? { wrapper: WithStore } : {}).UNSAFE_getByType(Image).props.tintColor;

test('icons take the colour of their place, else that of texts; pictures keep their own', () => {
  expect(tintOf(<Icon name="bell" color="red" />)).toBe('red');
  expect(tintOf(<Icon name="bell" style={{ tintColor: 'green' }} />)).toBe('green');
  expect(tintOf(<Icon name="twitter" />)).toBe('#222D36');
  act(() => void store.dispatch(actionSetDarkSchema()));
  expect(tintOf(<Icon name="bell" />)).toBe('#E5EAEF');
  expect(tintOf(<Icon name="fiat_usd" />)).toBeUndefined();
});

test('a picture can be drawn where there is no store, and is told to screen readers only with a label', () => {
  expect(tintOf(<Icon name="settings_error" />, false)).toBeUndefined();
  expect(screen.queryByRole('image')).toBeNull();
  render(<Icon name="fire" accessibilityLabel="Trending" />);
  expect(screen.getByRole('image', { name: 'Trending' })).toBeOnTheScreen();
});
