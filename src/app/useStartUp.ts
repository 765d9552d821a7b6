import { useEffect, useRef } from 'react';

import { MainController } from '@/controllers/MainController';
import { useController } from '@/controllers/useController';
import { UserController } from '@/controllers/UserController';
import { ENUM_NOTIFICATIONS_TOPICS } from '@/core/enums';
import { isSubscribedToTopicEqualNull, subscribeToTopic } from '@/core/pushTopics';
import { useOnReturn } from '@/hooks/useOnReturn';
import { fetchAndActivateConfig, getConfigText } from '@/platform/remoteConfig';
import { requestTrackingConsent } from '@/platform/tracking';

const CONSENT_DELAY_MS = 1000;
const CONFIG_TIMEOUT_MS = 150_000;

/** The work of every start that shows nothing. Its steps don't wait for each other, and none can hold the app back. */
export function useStartUp() {
  const mainController = useController(MainController);
  const userController = useController(UserController);
  const isRestored = useRef(false);

  useOnReturn(() => {
    if (!isRestored.current) return;
    // A first start is too early for an iPhone: Apple has to know of the new app before it can join anything.
    joinDefaultTopics().catch(() => {});
    // Whoever has started without a connection is signed in, but nothing is known of the account yet.
    const { token, info } = userController.getState().user;
    if (token && !info) userController.auth();
  });

  useEffect(() => {
    joinDefaultTopics().catch(() => {});
    mainController.init().then(() => (isRestored.current = true));
    fetchQuotas()
      .then((quotas) => quotas && mainController.setSubscriptionLimit(quotas))
      .catch(() => {});

    const consent = setTimeout(() => requestTrackingConsent().catch(() => {}), CONSENT_DELAY_MS);
    return () => clearTimeout(consent);
  }, [mainController]);
}

/** A topic without a flag has never been touched; one that was switched off stays off. */
async function joinDefaultTopics() {
  const topics = [
    ENUM_NOTIFICATIONS_TOPICS.coin_ath_and_price_change,
    ENUM_NOTIFICATIONS_TOPICS.altcoin_index,
  ];
  await Promise.all(
    topics.map(async (topic) => {
      if (await isSubscribedToTopicEqualNull(topic)) await subscribeToTopic(topic);
    }),
  );
}

/** How many objects a user may create, when the remote configuration brought new numbers. */
async function fetchQuotas() {
  if (!(await fetchAndActivateConfig(CONFIG_TIMEOUT_MS))) return undefined;
  return JSON.parse(await getConfigText('subscription_limit'));
}
