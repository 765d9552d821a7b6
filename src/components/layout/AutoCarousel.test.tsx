import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo, AppState, Text, View, type AppStateStatus } from 'react-native';

import { AutoCarousel } from './AutoCarousel';

const listeners = new Set<(state: AppStateStatus) => void>();
let top = 100;

beforeEach(() => {
  jest.useFakeTimers();
  AppState.currentState = 'active';
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    listeners.add(listener);
    return { remove: () => listeners.delete(listener) };
  });
  jest.spyOn(View.prototype, 'measureInWindow').mockImplementation((tell) => tell(0, top, 170, 145));
});
afterEach(() => void jest.useRealTimers());

const turnApp = (state: AppStateStatus) =>
  act(() => {
    AppState.currentState = state;
    listeners.forEach((listener) => listener(state));
  });
const pass = (time: number) => act(async () => jest.advanceTimersByTime(time));
const draw = (...cards: string[]) =>
  render(
    <AutoCarousel label="Events" width={170} height={145}>
      {cards.map((card) => (
        <Text key={card}>{card}</Text>
      ))}
    </AutoCarousel>,
  );
const shown = () => screen.getAllByText(/^[ABC]$/).map(({ props }) => props.children);

test('brings one card after another without end, but only while somebody sees them', async () => {
  draw('A', 'B', 'C');
  expect(shown()).toEqual(['A']);
  await pass(3000);
  expect(shown()).toEqual(['B']);

  turnApp('background');
  await pass(60_000);
  turnApp('active');
  expect(shown()).toEqual(['B']);
  top = -500;
  await pass(6000);
  expect(shown()).toEqual(['B']);
  top = 100;
  await pass(3000);
  expect(shown()).toEqual(['C']);
  await pass(3000);
  expect(shown()).toEqual(['A']);

  fireEvent(screen.getByLabelText('Events'), 'accessibilityAction', {
    nativeEvent: { actionName: 'decrement' },
  });
  expect(shown()).toEqual(['B']);

  jest.spyOn(AccessibilityInfo, 'isScreenReaderEnabled').mockResolvedValue(true);
  await pass(6000);
  expect(shown()).toEqual(['B']);
});
