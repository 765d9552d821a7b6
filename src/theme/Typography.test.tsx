import { act, render, screen } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';

import { actionAppToggleFontScale, store } from '@/core/store';

import { Typography, type TypographyProps } from './Typography';
import { TypographyTypes } from './TypographyTypes';

const WithStore = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;

const draw = (props: Partial<TypographyProps>) =>
  render(
    <Typography type={TypographyTypes.SEMIBOLD16} {...props}>
      Price
    </Typography>,
    { wrapper: WithStore },
  );
const text = () => screen.getByText('Price');

test('the own style of a text wins over its colour, and that over its type', () => {
  draw({});
  expect(text()).toHaveStyle({ fontSize: 16, color: '#394C5A' });
  draw({ color: 'red', style: { fontSize: 11 } });
  expect(text()).toHaveStyle({ fontSize: 11, color: 'red' });
  draw({ color: 'red', style: { color: 'blue' } });
  expect(text()).toHaveStyle({ color: 'blue' });
});

test('texts follow the text size of the phone once that is switched on, unless they keep their own', () => {
  draw({});
  expect(text().props.allowFontScaling).toBe(false);
  act(() => void store.dispatch(actionAppToggleFontScale()));
  expect(text().props.allowFontScaling).toBe(true);
  draw({ allowFontScaling: false });
  expect(text().props.allowFontScaling).toBe(false);
});
