import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { makeMutable } from 'react-native-reanimated';

import { Carousel } from './Carousel';

beforeEach(() => void jest.useFakeTimers());
afterEach(() => void jest.useRealTimers());

test('opens where it is told, draws only what is near, and glides to the card that code or a screen reader wants', () => {
  const position = makeMutable(0);
  const onIndexChange = jest.fn();
  const at = (index: number) => (
    <Carousel label="Balances" index={index} onIndexChange={onIndexChange} position={position}>
      {Array.from({ length: 9 }, (_, card) => (
        <Text key={card}>{`Card ${card}`}</Text>
      ))}
    </Carousel>
  );
  const { rerender } = render(at(7));
  expect(position.get()).toBe(7);
  expect(screen.getByText('Card 7')).toBeVisible();
  expect(screen.queryByText('Card 0', { includeHiddenElements: true })).toBeNull();

  fireEvent(screen.getByLabelText('Balances'), 'accessibilityAction', {
    nativeEvent: { actionName: 'increment' },
  });
  expect(onIndexChange).toHaveBeenCalledWith(8);

  rerender(at(0));
  expect(position.get()).toBe(7);
  act(() => jest.advanceTimersByTime(1000));
  expect(position.get()).toBe(0);
  expect(screen.getByText('Card 0')).toBeVisible();
});
