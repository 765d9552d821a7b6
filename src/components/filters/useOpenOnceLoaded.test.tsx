import { act, renderHook } from '@testing-library/react-native';

import { NoReply } from '@/api';
import { AppData } from '@/hooks/testing/AppData';
import { useLoaded } from '@/hooks/useLoaded';

import { useOpenOnceLoaded } from './useOpenOnceLoaded';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ isFocused: () => true }),
}));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ['opens when its choices come, though the first reply got lost', [new NoReply()], 1],
  ['stays closed when they are refused, also once they have come by themselves', [new Error('No')], 0],
])('a row whose choices are missing %s', async (_, failures, openings) => {
  const load = jest.fn(async () => ['Northgate']);
  [new Error('No'), ...failures].forEach((failure) => load.mockRejectedValueOnce(failure));
  const open = jest.fn();
  const { result } = renderHook(
    () => {
      const choices = useLoaded('choices', load);
      return { choices, press: useOpenOnceLoaded(choices.data ? undefined : choices, open) };
    },
    { wrapper: AppData },
  );
  await act(() => jest.advanceTimersByTimeAsync(0));
  await act(() => result.current.press());
  expect(open).not.toHaveBeenCalled();
  await act(() => jest.advanceTimersByTimeAsync(3000));
  await act(async () => void result.current.choices.renew());
  expect(result.current.choices.data).toBeDefined();
  expect(open).toHaveBeenCalledTimes(openings);
});
