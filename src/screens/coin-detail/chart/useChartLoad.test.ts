import { act, renderHook } from '@testing-library/react-native';

import { NoReply } from '@/api';

import { useChartLoad } from './useChartLoad';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** A chart whose answers come when the test says so. */
function openChart() {
  const answers: Record<string, { resolve: (text: string) => void; reject: (error: Error) => void }> = {};
  const shown: string[] = [];
  const onFailed = jest.fn();
  const { result, rerender } = renderHook(
    ({ period }: { period: string }) =>
      useChartLoad({
        question: [period],
        load: () => new Promise<string>((resolve, reject) => (answers[period] = { resolve, reject })),
        onLoaded: (answer) => shown.push(answer),
        onFailed,
      }),
    { initialProps: { period: 'day' } },
  );
  const answer = (period: string) => act(async () => answers[period]?.resolve(period));
  const fail = (period: string, error = new Error('No')) => act(async () => answers[period]?.reject(error));
  return { result, rerender, answer, fail, shown, onFailed };
}

test('a new line settles before the chart is ready', async () => {
  const { result, answer, shown } = openChart();
  expect(result.current).toMatchObject({ isLoading: true, isSettling: false });
  await answer('day');
  expect(shown).toEqual(['day']);
  expect(result.current).toMatchObject({ isLoading: true, isSettling: true });
  act(() => jest.advanceTimersByTime(100));
  expect(result.current).toMatchObject({ isLoading: false, isSettling: false });
});

test('what was chosen last is shown, whichever answer comes last', async () => {
  const { result, rerender, answer, shown } = openChart();
  await answer('day');
  // The end of the first load's settling must not end the second load.
  rerender({ period: 'week' });
  act(() => jest.advanceTimersByTime(100));
  expect(result.current.isLoading).toBe(true);

  rerender({ period: 'year' });
  await answer('year');
  await answer('week');
  expect(shown).toEqual(['day', 'year']);
});

test('only a failed load can be asked for again', async () => {
  const { result, answer, fail, shown, onFailed } = openChart();
  await fail('day');
  expect(onFailed).toHaveBeenCalledTimes(1);
  expect(result.current).toMatchObject({ isLoading: false, isFailed: true });

  act(() => result.current.retry());
  await answer('day');
  expect(shown).toEqual(['day']);
  act(() => jest.advanceTimersByTime(100));
  act(() => result.current.retry());
  expect(result.current.isLoading).toBe(false);
});

test('one lost reply is asked for again, quietly', async () => {
  const { result, answer, fail, shown } = openChart();
  await fail('day', new NoReply('Nothing came'));
  expect(result.current).toMatchObject({ isLoading: true, isFailed: false });
  await act(() => jest.advanceTimersByTimeAsync(3000));
  await answer('day');
  expect(shown).toEqual(['day']);
});
