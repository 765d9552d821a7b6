import { StackActions, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

import { MainController } from '@/controllers/MainController';
import { checkAndCreateAndroidNotificationChannel } from '@/controllers/notificationChannels';
import { useController } from '@/controllers/useController';
import { analyticsLogEvent, EnumAnalyticsEventType } from '@/core/analytics';
import { closeOverlays } from '@/platform/backButton';
import { displayNotification, onNotificationPress } from '@/platform/notifications';
import { getInitialPush, onPushMessage, onPushOpened, type PushMessage } from '@/platform/push';

import { targetOfPush } from './targetOfPush';

/** Shows the push messages that arrive, and opens the screen to which a pressed one leads. */
export function useOpenPushNotifications() {
  const navigation = useNavigation();
  const mainController = useController(MainController);

  useEffect(() => {
    const openPushNotification = (data: Record<string, string> | undefined) => {
      if (!data?.type) return;
      analyticsLogEvent(EnumAnalyticsEventType.OPEN_BY_PUSH, [data.notificationType]);

      const target = targetOfPush(data);
      if (!target) return;
      if ('url' in target) {
        mainController.openSite({ url: target.url, isInAppBrowser: true, screen: 'pushNotification' });
      } else {
        const { stack, screen, params } = target;
        closeOverlays();
        // Above what is open, be it the page of another coin: an open stack stays with what it was opened for.
        navigation.dispatch(StackActions.push(stack, { screen, params }));
      }
    };

    const unsubscribes = [
      onNotificationPress(({ data }) => openPushNotification(data)),
      onPushMessage((message) => {
        showForegroundPushNotification(message).catch(() => {});
      }),
      onPushOpened(({ data }) => openPushNotification(data)),
    ];
    getInitialPush()
      .then((message) => openPushNotification(message?.data))
      .catch(() => {});
    return () => unsubscribes.forEach((unsubscribe) => unsubscribe());
  }, [mainController, navigation]);
}

/** The system shows nothing of a message that arrives while the app is open, so the app does. */
async function showForegroundPushNotification({ notification, data }: PushMessage) {
  const { title = '', body = '', sound } = notification ?? {};
  if (!title && !body) return;

  const channelId = await checkAndCreateAndroidNotificationChannel();
  await displayNotification({ title, body, data, sound, channelId });
}
