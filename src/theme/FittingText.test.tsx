import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import { FittingText } from './FittingText.android';

const look = () => StyleSheet.flatten(screen.getByText(/\$/).props.style);
const give = (width: number) =>
  fireEvent(screen.getByText(/\$/), 'layout', { nativeEvent: { layout: { width } } });

test('Android gets another text each time its room has become narrower', () => {
  render(<FittingText>$ 64,123.45</FittingText>);
  const first = look();
  give(87);
  expect(look()).toEqual(first);

  give(72);
  const second = look();
  expect(second).not.toEqual(first);
  give(80);
  expect(look()).toEqual(second);
  give(60);
  expect(look()).not.toEqual(second);
});
