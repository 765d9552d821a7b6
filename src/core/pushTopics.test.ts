import { changeTopicLanguage, isSubscribedToTopic } from './pushTopics';

const mockTopics = new Set<string>();
const mockUnreachable = new Set<string>();
jest.mock('@/platform/push', () => ({
  subscribeToTopic: async (topic: string) => void mockTopics.add(topic),
  unsubscribeFromTopic: async (topic: string) => {
    await new Promise((resolve) => setTimeout(resolve, 5));
    if (mockUnreachable.has(topic)) throw new Error('unreachable');
    mockTopics.delete(topic);
  },
}));

beforeEach(() => {
  mockTopics.clear();
  mockUnreachable.clear();
});

test('of quick changes the last choice stays, and no other language beside it', async () => {
  const languages = ['en', 'ru', 'de'];
  await Promise.all(['en', 'ru', 'de', 'ru'].map((language) => changeTopicLanguage(language, languages)));
  expect([...mockTopics]).toEqual(['language.ru']);
  expect(await isSubscribedToTopic('language.ru')).toBe(true);
  expect(await isSubscribedToTopic('language.de')).toBe(false);
});

test('a topic that can not be left does not keep the user from the new one', async () => {
  await changeTopicLanguage('en', ['en', 'ru']);
  mockUnreachable.add('language.en');
  await changeTopicLanguage('ru', ['en', 'ru']);
  expect([...mockTopics]).toEqual(['language.en', 'language.ru']);
});
