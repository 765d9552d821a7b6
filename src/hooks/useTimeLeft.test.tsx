import { act, renderHook } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';

import { useNow } from './useNow';
import { useTimeLeft } from './useTimeLeft';

const START = Date.UTC(2026, 0, 1, 12, 0, 0, 300);
const listeners = new Set<(state: AppStateStatus) => void>();

beforeEach(() => {
  jest.useFakeTimers({ now: START });
  AppState.currentState = 'active';
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    listeners.add(listener);
    return { remove: () => listeners.delete(listener) };
  });
});
afterEach(() => jest.useRealTimers());

const turnApp = (state: AppStateStatus) =>
  act(() => {
    AppState.currentState = state;
    listeners.forEach((listener) => listener(state));
  });
const pass = (time: number) => act(() => jest.advanceTimersByTime(time));

test('counts by the clock, also over a time in the background, and ends at 0', () => {
  const { result, unmount } = renderHook(() => useTimeLeft('2026-01-01T13:00:00Z'));
  expect(result.current).toBe(3_600_000);
  pass(699);
  expect(result.current).toBe(3_600_000);
  pass(1);
  expect(result.current).toBe(3_599_000);

  turnApp('background');
  expect(jest.getTimerCount()).toBe(0);
  jest.setSystemTime(Date.UTC(2026, 0, 1, 12, 59, 58, 500));
  turnApp('active');
  expect(result.current).toBe(2000);
  pass(1500);
  expect(result.current).toBe(0);
  expect(jest.getTimerCount()).toBe(0);
  unmount();
  expect(listeners.size).toBe(0);
});

test.each([undefined, null, '', 'no date', START - 1])('nothing is left until %p', (until) => {
  expect(renderHook(() => useTimeLeft(until)).result.current).toBe(0);
  expect(jest.getTimerCount()).toBe(0);
});

test('who needs the day is drawn anew when it ends, and not with each minute', () => {
  jest.setSystemTime(Date.UTC(2026, 11, 31, 23, 57, 30));
  const draw = jest.fn(() => useNow('day').getUTCFullYear());
  const { result } = renderHook(draw);
  pass(120_000);
  expect([result.current, draw.mock.calls.length]).toEqual([2026, 1]);
  pass(30_000);
  expect([result.current, draw.mock.calls.length]).toEqual([2027, 2]);
});
