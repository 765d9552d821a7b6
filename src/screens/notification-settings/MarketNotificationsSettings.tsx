import { useEffect, useState } from 'react';

import { ENUM_NOTIFICATIONS_TOPICS as topics } from '@/core/enums';
import { useNotificationTopics } from '@/hooks/useNotificationTopics';
import { useSavedSwitch } from '@/hooks/useSavedSwitch';
import { useLocale } from '@/i18n';

import { NotificationsPage } from './NotificationsPage';
import { SwitchRow } from './SettingRow';

/** News of the market for this device, signed in or not. Each switch works at once. */
export function MarketNotificationsSettings() {
  const { t } = useLocale();

  return (
    <NotificationsPage
      description={t('enable_notification_for_top_coins&altcoin_index')}
      settings={nothingToLoad}
    >
      {() => (
        <>
          <TopicRow title={t('switch.price_change_5&ath')} topic={topics.coin_ath_and_price_change} />
          <TopicRow title={t('switch.altcoin_index')} topic={topics.altcoin_index} />
        </>
      )}
    </NotificationsPage>
  );
}

const nothingToLoad = {
  data: true,
  isLoading: false,
  isFailed: false,
  isRefreshing: false,
  refresh: async () => {},
};

function TopicRow({ title, topic }: { title: string; topic: string }) {
  const { isSubscribedToTopic, subscribeToTopic, unsubscribeFromTopic } = useNotificationTopics();
  const [isSubscribed, setIsSubscribed] = useState(false);

  const [isOn, toggle] = useSavedSwitch(isSubscribed, async (isWanted) => {
    const change = isWanted ? subscribeToTopic(topic) : unsubscribeFromTopic(topic);
    // What the messaging service has agreed to, which may be the old state.
    await change.finally(async () => setIsSubscribed(await isSubscribedToTopic(topic)));
  });

  useEffect(() => {
    isSubscribedToTopic(topic).then(setIsSubscribed, () => {});
  }, [isSubscribedToTopic, topic]);

  return <SwitchRow title={title} value={isOn} onChange={toggle} />;
}
