import { act, renderHook, waitFor } from '@testing-library/react-native';

import { NoReply, SessionOverError } from '@/api';
import { actionSetApiURLToProd, actionSetApiURLToTest, actionSetAppLanguage, store } from '@/core/store';
import { onReachabilityChange } from '@/platform/reachability';

import { AppData } from './testing/AppData';
import { useLoaded, useLoadedEarly } from './useLoaded';
import { announceRetry } from './useOnRetry';

jest.mock('@/platform/reachability');

/** Loads what the test gives, when it gives it. */
function openAnswers() {
  const requests: { reply: (data: string[]) => void; fail: () => void }[] = [];
  const load = jest.fn(
    () =>
      new Promise<string[]>((resolve, reject) => {
        requests.push({ reply: resolve, fail: () => reject(new Error('No luck')) });
      }),
  );
  const settle = (position: number, data?: string[]) =>
    act(async () => (data ? requests[position]?.reply(data) : requests[position]?.fail()));
  return { load, settle };
}

const comeOnline = () =>
  act(async () => jest.mocked(onReachabilityChange).mock.calls.forEach(([listener]) => listener(true)));

beforeEach(() => {
  jest.clearAllMocks();
  jest.useFakeTimers({ doNotFake: ['setTimeout', 'setInterval', 'setImmediate', 'queueMicrotask'] });
});
afterEach(() => jest.useRealTimers());

test('a failure is told apart from nothing, and loading again looks like loading', async () => {
  const { load, settle } = openAnswers();
  const { result } = renderHook(() => useLoaded('coins', load), { wrapper: AppData });
  expect(result.current).toMatchObject({ data: undefined, isLoading: true, isFailed: false });
  await settle(0);
  expect(result.current).toMatchObject({ data: undefined, isLoading: false, isFailed: true });

  act(() => void result.current.refresh());
  expect(result.current).toMatchObject({ isLoading: true, isRefreshing: true });
  await settle(1, []);
  expect(result.current).toMatchObject({ data: [], isLoading: false, isFailed: false, isRefreshing: false });
});

test('what is on the screen stays when a refresh fails', async () => {
  const { load, settle } = openAnswers();
  const { result } = renderHook(() => useLoaded('coins', load), { wrapper: AppData });
  await settle(0, ['bitcoin']);
  act(() => void result.current.refresh());
  expect(load).toHaveBeenCalledTimes(2);
  expect(result.current).toMatchObject({ data: ['bitcoin'], isLoading: false, isRefreshing: true });
  await settle(1);
  expect(result.current).toMatchObject({ data: ['bitcoin'], isFailed: true, isRefreshing: false });
});

test('whoever comes back gets a new answer, once for all, when the last one failed or is old', async () => {
  const { load, settle } = openAnswers();
  const useTwo = () => [useLoaded('coins', load, { keepFor: 1000 }), useLoaded('coins', load)];
  const { result } = renderHook(useTwo, { wrapper: AppData });
  await settle(0);
  await comeOnline();
  expect(load).toHaveBeenCalledTimes(2);
  await settle(1, ['bitcoin']);
  await comeOnline();
  expect(load).toHaveBeenCalledTimes(2);

  jest.setSystemTime(Date.now() + 1001);
  await comeOnline();
  expect(load).toHaveBeenCalledTimes(3);
  expect(result.current[1]).toMatchObject({ data: ['bitcoin'], isLoading: false, isRefreshing: false });

  await settle(2, ['ether']);
  jest.setSystemTime(Date.now() - 86_400_000);
  await comeOnline();
  expect(load).toHaveBeenCalledTimes(4);
});

test('what failed comes, too, when anything else is tried again', async () => {
  const coins = openAnswers();
  const funds = openAnswers();
  const useTwo = () => [useLoaded('coins', coins.load), useLoaded('funds', funds.load)];
  const { result } = renderHook(useTwo, { wrapper: AppData });
  await coins.settle(0);
  await funds.settle(0);

  act(() => {
    result.current[0]?.refresh();
    announceRetry();
  });
  expect([coins.load, funds.load].map(({ mock }) => mock.calls.length)).toEqual([2, 2]);
  await coins.settle(1, ['bitcoin']);
  await funds.settle(1, ['amberlight']);
  act(announceRetry);
  expect([coins.load, funds.load].map(({ mock }) => mock.calls.length)).toEqual([2, 2]);
});

const lost = () => Promise.reject(new NoReply('Nothing came'));
const late = () => Promise.reject(new SessionOverError(401, '', {}, {}));
const refused = () => Promise.reject(new Error('No'));
const coming = { data: undefined, isLoading: true, isFailed: false };
const failed = { data: undefined, isLoading: false, isFailed: true };
const there = { data: 'ether', isLoading: false, isFailed: false };

test.each([
  ['one lost reply comes later, without a word', [lost], coming, there, 2],
  ['two lost replies are a failure', [lost, lost], coming, failed, 2],
  ['a reply to somebody who has signed out is none', [late], coming, there, 2],
  ['a refusal is an answer', [refused], failed, failed, 1],
])('%s', async (_, replies, before, after, requests) => {
  jest.useFakeTimers();
  const load = jest.fn(async () => 'ether');
  replies.forEach((reply) => load.mockImplementationOnce(reply));
  const useTwo = () => [useLoaded('coin', load), useLoaded('coin', load)];
  const { result } = renderHook(useTwo, { wrapper: AppData });
  await act(() => jest.advanceTimersByTimeAsync(2900));
  expect(result.current).toMatchObject([before, before]);
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  expect(result.current).toMatchObject([after, after]);
  expect(load).toHaveBeenCalledTimes(requests);
});

test('a lost reply is not asked for again once its screen or its language is gone', async () => {
  jest.useFakeTimers();
  const load = jest.fn(lost);
  const { unmount } = renderHook(() => useLoaded('coin', load), { wrapper: AppData });
  await act(() => jest.advanceTimersByTimeAsync(100));
  await act(async () => void store.dispatch(actionSetAppLanguage('ru')));
  await act(() => jest.advanceTimersByTimeAsync(2950));
  expect(load).toHaveBeenCalledTimes(2);
  unmount();
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  expect(load).toHaveBeenCalledTimes(2);
});

test('a short visit takes the quiet second try from no later one', async () => {
  jest.useFakeTimers();
  const load = jest.fn(async () => 'ether').mockImplementationOnce(lost);
  const { result, rerender } = renderHook(
    ({ isOpen }: { isOpen: boolean }) => useLoaded(isOpen ? 'coin' : undefined, load),
    { wrapper: AppData, initialProps: { isOpen: true } },
  );
  await act(() => jest.advanceTimersByTimeAsync(2000));
  rerender({ isOpen: false });
  await act(() => jest.advanceTimersByTimeAsync(600_000));

  // The next loss takes longer than the pause that follows the old one.
  load.mockImplementationOnce(() => new Promise((_, reject) => setTimeout(reject, 4000, new NoReply())));
  rerender({ isOpen: true });
  await act(() => jest.advanceTimersByTimeAsync(4100));
  expect(result.current).toMatchObject(coming);
  await act(() => jest.advanceTimersByTimeAsync(3100));
  expect(result.current).toMatchObject(there);
  expect(load).toHaveBeenCalledTimes(3);
});

test('another question, language or server is asked anew', async () => {
  store.dispatch(actionSetAppLanguage('en'));
  const load = jest.fn(async (key: string) => `${key} ${store.getState().app.language}`);
  const useCoin = ({ coin }: { coin: string }) => useLoaded(['coin', { coin }], () => load(coin));
  const { result, rerender } = renderHook(useCoin, { wrapper: AppData, initialProps: { coin: 'bitcoin' } });
  await act(async () => {});
  await act(async () => rerender({ coin: 'bitcoin' }));
  expect(load).toHaveBeenCalledTimes(1);

  act(() => void store.dispatch(actionSetAppLanguage('ru')));
  expect(result.current).toMatchObject({ data: undefined, isLoading: true });
  await act(async () => {});
  expect(result.current.data).toBe('bitcoin ru');
  await act(async () => rerender({ coin: 'ethereum' }));
  expect(result.current.data).toBe('ethereum ru');
  await act(async () => void store.dispatch(actionSetApiURLToTest()));
  expect(load).toHaveBeenCalledTimes(4);
  act(() => void store.dispatch(actionSetApiURLToProd()));
  expect(result.current.data).toBe('ethereum ru');
});

test.each([
  ['before the reply', { isLate: false, minutes: 0, requests: 1, first: undefined }],
  ['after it', { isLate: true, minutes: 0, requests: 1, first: ['bitcoin'] }],
  ['much later', { isLate: true, minutes: 1, requests: 2, first: ['bitcoin'] }],
  ['after it has failed', { isLate: true, minutes: 0, requests: 2, first: undefined }],
])(
  'what is asked for at the start serves a screen that opens %s',
  async (_, { isLate, minutes, ...seen }) => {
    const { load, settle } = openAnswers();
    const { result, rerender } = renderHook(
      ({ isOpen }: { isOpen: boolean }) => {
        useLoadedEarly('coins', load);
        return useLoaded(isOpen ? 'coins' : undefined, load, { keepFor: 5000 });
      },
      { wrapper: AppData, initialProps: { isOpen: false } },
    );
    if (isLate) await settle(0, seen.first);
    jest.advanceTimersByTime(minutes * 60_000);

    rerender({ isOpen: true });
    expect(result.current.data).toEqual(seen.first);
    // What is known already is asked for again a moment after the first drawing.
    await waitFor(() => expect(load).toHaveBeenCalledTimes(seen.requests));
    await settle(seen.requests - 1, ['bitcoin']);
    expect(result.current.data).toEqual(['bitcoin']);
    expect(load).toHaveBeenCalledTimes(seen.requests);
  },
);

test('whoever has waited long for a request of the start is told when it fails', async () => {
  const { load, settle } = openAnswers();
  const { result, rerender } = renderHook(
    ({ isOpen }: { isOpen: boolean }) => {
      useLoadedEarly('coins', load);
      return useLoaded(isOpen ? 'coins' : undefined, load);
    },
    { wrapper: AppData, initialProps: { isOpen: false } },
  );
  rerender({ isOpen: true });
  jest.advanceTimersByTime(30_000);
  await settle(0);
  expect(result.current).toMatchObject(failed);
  expect(load).toHaveBeenCalledTimes(1);
});
