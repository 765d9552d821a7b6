import { act, renderHook, waitFor } from '@testing-library/react-native';
import { t } from 'i18next';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { SWRConfig } from 'swr';

import { ControllersProvider } from '@/controllers/useController';
import { AsyncStorageKeys } from '@/core/enums';
import { actionSetAppLanguage, store } from '@/core/store';
import { storage } from '@/platform/storage';

import { useCheckLocale } from './useCheckLocale';
import { useLocaleConfig } from './useLocaleConfig';

const mockTopics = new Set<string>();
jest.mock('@/platform/push', () => ({
  subscribeToTopic: async (topic: string) => void mockTopics.add(topic),
  unsubscribeFromTopic: async (topic: string) => void mockTopics.delete(topic),
}));

// The request cache keeps a timer for a day.
jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });

const service = jest.spyOn(global, 'fetch');
const reply = (body: string) => service.mockImplementation(async () => new Response(body));
const wrapper = ({ children }: PropsWithChildren) => (
  <SWRConfig value={{ provider: () => new Map(), shouldRetryOnError: false }}>
    <Provider store={store}>
      <ControllersProvider>{children}</ControllersProvider>
    </Provider>
  </SWRConfig>
);
/** What the root does. */
function useLanguages() {
  const languages = useCheckLocale();
  useLocaleConfig(languages.data?.data);
  return languages;
}

const choose = (language: string) => act(async () => void store.dispatch(actionSetAppLanguage(language)));

beforeEach(() => {
  mockTopics.clear();
  service.mockClear();
});
// A new language reaches the texts a moment after the store.
afterEach(() => jest.advanceTimersByTimeAsync(0));

const entry = (key: string, text: string) => ({ key, name: key, data: { ERROR_SCREEN: { title: text } } });
const shown = (key = 'title') => t(`ERROR_SCREEN.${key}`);

test('settings without a language get English, once for all callers, and keep the shipped texts without a list', async () => {
  await choose('');
  await storage.setItem(AsyncStorageKeys.LANGUAGES_2025, '{ damaged');
  reply('<html>');
  renderHook(() => [useLanguages(), useCheckLocale()], { wrapper });
  await waitFor(() => expect([...mockTopics]).toEqual(['language.en']));
  expect(store.getState().app.language).toBe('en');
  expect(service).toHaveBeenCalledTimes(1);
  expect(shown('btn.refresh_app')).toBe('Refresh App');
});

test('a list without English leaves the shipped English to fall back to, whatever else is broken in it', async () => {
  await choose('en');
  reply(
    JSON.stringify({
      data: [null, { key: 'en' }, { data: {} }, { key: 'en', data: [] }, entry('de', 'Hallo')],
    }),
  );
  const { result } = renderHook(useLanguages, { wrapper });
  await waitFor(() => expect(result.current.data?.data).toEqual([entry('de', 'Hallo')]));
  await choose('de');
  await waitFor(() => expect(shown()).toBe('Hallo'));
  expect(shown('btn.refresh_app')).toBe('Refresh App');
  await waitFor(() => expect([...mockTopics].sort()).toEqual(['language.de', 'language.en']));
});

test('without an answer the list kept on the device serves; asked again, the service wins', async () => {
  await storage.setItem(
    AsyncStorageKeys.LANGUAGES_2025,
    JSON.stringify([entry('en', 'kept'), entry('de', 'behalten')]),
  );
  service.mockRejectedValue(new TypeError('Network request failed'));
  await choose('de');
  const { result } = renderHook(useLanguages, { wrapper });
  await waitFor(() => expect(shown()).toBe('behalten'));

  reply(JSON.stringify({ data: [entry('en', 'new')] }));
  await act(async () => void (await result.current.mutate()));
  await waitFor(() => expect(shown()).toBe('new'));
  expect(shown('btn.refresh_app')).toBe('Refresh App');
});

test("what the list lacks is the app's own text, in the same language", async () => {
  reply(JSON.stringify({ data: [entry('ru', 'Из сети')] }));
  await choose('ru');
  renderHook(useLanguages, { wrapper });
  await waitFor(() => expect(shown()).toBe('Из сети'));
  expect(shown('btn.refresh_app')).toBe('Перезапустить');
});
