import { act, renderHook } from '@testing-library/react-native';

import { useBusyFlag } from './useBusyFlag';

const after = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));
const work = (time: number) => () => new Promise((resolve) => setTimeout(resolve, time));

test('the flag stays on until a moment after the last work has ended', async () => {
  jest.useFakeTimers();
  const { result } = renderHook(() => useBusyFlag());
  act(() => void result.current.run(() => Promise.reject(new Error('offline'))));
  await after(200);
  act(() => void result.current.run(work(1000)));
  await after(1200);
  expect(result.current.isBusy).toBe(true);
  await after(100);
  expect(result.current.isBusy).toBe(false);
  jest.useRealTimers();
});
