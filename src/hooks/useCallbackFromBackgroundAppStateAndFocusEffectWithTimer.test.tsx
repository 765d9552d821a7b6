import { act, renderHook } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';

import { actionSetAppLanguage, store } from '@/core/store';

import { AppData } from './testing/AppData';
import { useCallbackFromBackgroundAppStateAndFocusEffectWithTimer as useRefresh } from './useCallbackFromBackgroundAppStateAndFocusEffectWithTimer';

const mockFocusListeners = new Set<() => void>();
const mockIsFocused = jest.fn(() => true);
jest.mock('@react-navigation/native', () => ({
  NavigationContext: jest.requireActual<typeof import('react')>('react').createContext({
    isFocused: () => mockIsFocused(),
    addListener: (_: string, listener: () => void) => {
      mockFocusListeners.add(listener);
      return () => mockFocusListeners.delete(listener);
    },
  }),
}));

let changeAppState: (state: AppStateStatus) => void;

beforeEach(() => {
  jest.useFakeTimers({ now: 1_000_000 });
  AppState.currentState = 'active';
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    changeAppState = listener;
    return { remove: jest.fn() };
  });
});
afterEach(() => jest.useRealTimers());

const at = (time: number, happen: () => void) => {
  jest.setSystemTime(1_000_000 + time);
  act(happen);
};
const focus = () => mockFocusListeners.forEach((listener) => listener());
const returnToApp = () => {
  changeAppState('background');
  changeAppState('active');
};

test('runs when shown, then at most once in five seconds', () => {
  const callback = jest.fn();
  const { rerender, unmount } = renderHook(() => useRefresh({ callback: () => callback(), time: 0 }), {
    wrapper: AppData,
  });
  expect(callback).toHaveBeenCalledTimes(1);

  at(3000, focus);
  at(5000, returnToApp);
  expect(callback).toHaveBeenCalledTimes(1);
  at(5001, returnToApp);
  expect(callback).toHaveBeenCalledTimes(2);

  at(20_000, () => rerender({}));
  expect(callback).toHaveBeenCalledTimes(2);
  at(20_000, focus);
  expect(callback).toHaveBeenCalledTimes(3);

  unmount();
  expect(mockFocusListeners.size).toBe(0);
});

test('what lies under another screen waits until it is seen again', () => {
  const callback = jest.fn();
  renderHook(() => useRefresh({ callback }), { wrapper: AppData });
  mockIsFocused.mockReturnValueOnce(false);
  at(9000, returnToApp);
  expect(callback).toHaveBeenCalledTimes(1);
  at(9001, focus);
  expect(callback).toHaveBeenCalledTimes(2);
});

test('what failed comes again with the next return, however soon', () => {
  const callback = jest.fn();
  const useFailing = ({ isFailed }: { isFailed: boolean }) => useRefresh({ callback, isFailed });
  const { rerender } = renderHook(useFailing, { wrapper: AppData, initialProps: { isFailed: true } });
  at(1000, focus);
  rerender({ isFailed: false });
  at(2000, focus);
  expect(callback).toHaveBeenCalledTimes(2);
});

test('a first load that is switched off still starts the time', () => {
  const callback = jest.fn();
  renderHook(() => useRefresh({ callback, isDisabledFirstLoad: true }), { wrapper: AppData });
  at(4000, focus);
  expect(callback).not.toHaveBeenCalled();
  at(5001, focus);
  expect(callback).toHaveBeenCalledTimes(1);
});

test('another question or language is asked at once, by its content', () => {
  const callback = jest.fn();
  const useCoin = ({ key }: { key: string }) =>
    useRefresh({ callback: () => callback(key), question: ['coin', { key }] });
  const { rerender } = renderHook(useCoin, { wrapper: AppData, initialProps: { key: 'bitcoin' } });
  at(9000, () => rerender({ key: 'bitcoin' }));
  expect(callback.mock.calls).toEqual([['bitcoin']]);
  at(9001, () => rerender({ key: 'ethereum' }));
  at(9002, () => store.dispatch(actionSetAppLanguage('ru')));
  at(9003, focus);
  expect(callback.mock.calls).toEqual([['bitcoin'], ['ethereum'], ['ethereum']]);
});
