import { subscribeToTopic as join, unsubscribeFromTopic as leave } from '@/platform/push';

import {
  changeTopicLanguage,
  isSubscribedToTopic,
  isSubscribedToTopicEqualNull,
  subscribeToTopic,
  unsubscribeFromTopic,
} from './pushTopics';

jest.mock('@/platform/push');

beforeEach(() => {
  jest.clearAllMocks();
  jest.mocked(join).mockResolvedValue();
  jest.mocked(leave).mockResolvedValue();
});

test('only a subscription that was accepted is remembered', async () => {
  jest.mocked(join).mockRejectedValueOnce(new Error('offline'));
  await subscribeToTopic('altcoin_index');
  expect(await isSubscribedToTopicEqualNull('altcoin_index')).toBe(true);
  await subscribeToTopic('altcoin_index');
  expect(await isSubscribedToTopic('altcoin_index')).toBe(true);

  jest.mocked(leave).mockRejectedValueOnce(new Error('offline'));
  await expect(unsubscribeFromTopic('altcoin_index')).rejects.toThrow();
  expect(await isSubscribedToTopic('altcoin_index')).toBe(true);
  await unsubscribeFromTopic('altcoin_index');
  expect(await isSubscribedToTopic('altcoin_index')).toBe(false);
  expect(await isSubscribedToTopicEqualNull('altcoin_index')).toBe(false);
});

test('a language that can not be left does not keep out the new one', async () => {
  jest.mocked(leave).mockRejectedValueOnce(new Error('offline'));
  await changeTopicLanguage('ru', ['en', 'ru']);
  expect(jest.mocked(leave).mock.calls).toEqual([['language.en'], ['language.ru']]);
  expect(await isSubscribedToTopic('language.ru')).toBe(true);
});
