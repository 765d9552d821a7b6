import { renderHook } from '@testing-library/react-native';

import { useGoBack } from './useGoBack';

const mockNavigation = { goBack: jest.fn(), isFocused: jest.fn() };
jest.mock('@react-navigation/native', () => ({ useNavigation: () => mockNavigation }));

/** Two calls, between which a slow phone draws for a second: how many screens do they leave? */
function countLeft(first?: object, second?: object) {
  const { result } = renderHook(useGoBack);
  const clock = jest.spyOn(Date, 'now');
  mockNavigation.goBack.mockClear();
  clock.mockReturnValue((start += 10_000));
  result.current(first);
  clock.mockReturnValue(start + 1000);
  result.current(second);
  clock.mockRestore();
  return mockNavigation.goBack.mock.calls.length;
}
let start = 1e12;

// On phones an event has the time at which it is handled; only the touch in it has the time of the finger.
const onPhone = (timestamp: number) => ({
  get timeStamp() {
    return Date.now();
  },
  nativeEvent: { timestamp },
});
const inBrowser = (timeStamp: number) => ({ timeStamp, nativeEvent: {} });

test.each([
  ['phone', onPhone],
  ['browser', inBrowser],
])('a double tap in a slow %s leaves one screen, two taps leave two', (_, tapAt) => {
  mockNavigation.isFocused.mockReturnValue(true);
  expect(countLeft(tapAt(5000), tapAt(5150))).toBe(1);
  expect(countLeft(tapAt(7000), tapAt(8000))).toBe(2);
});

test('without a tap, a screen that has been left leaves no other', () => {
  mockNavigation.isFocused.mockReturnValueOnce(true).mockReturnValue(false);
  expect(countLeft()).toBe(1);
});
