import { useSWRConfig } from 'swr';

import { ENUM_NOTIFICATIONS_TOPICS } from '@/core/enums';
import {
  changeTopicLanguage,
  isSubscribedToTopic,
  isSubscribedToTopicEqualNull,
  languageTopic,
  subscribeToTopic,
  unsubscribeFromTopic,
} from '@/core/pushTopics';
import type { LocaleReply } from '@/core/records';
import { useGetRAppIsBaseURLProd } from '@/core/store';
import { localeListKey } from '@/i18n';
import { showAlert } from '@/platform/alert';

/** The broadcast messages that this device listens to. */
export function useNotificationTopics() {
  const { cache } = useSWRConfig();
  const isProd = useGetRAppIsBaseURLProd();

  /** The languages on offer, none before their list has arrived. */
  const readLanguages = () => {
    const reply: LocaleReply | undefined = cache.get(localeListKey(isProd))?.data;
    return reply?.data.map(({ key }) => key) ?? [];
  };

  return {
    subscribeToTopic,
    unsubscribeFromTopic,
    isSubscribedToTopic,
    isSubscribedToTopicEqualNull,
    changeTopicLanguage: (language: string) => changeTopicLanguage(language, readLanguages()),
    alertAllTopics: async () => {
      const topics = [...Object.values(ENUM_NOTIFICATIONS_TOPICS), ...readLanguages().map(languageTopic)];
      const lines = await Promise.all(
        topics.map(async (topic) => `${topic}: ${await isSubscribedToTopic(topic)}`),
      );
      showAlert('Alert Notification Topics', lines.join('\n'));
    },
  };
}
