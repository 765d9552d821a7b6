import { checkAndCreateAndroidNotificationChannel } from '@/controllers/notificationChannels';
import { displayNotification } from '@/platform/notifications';
import type { PushMessage } from '@/platform/push';

/** The system shows nothing of a message that arrives while the app is open, so the app does. */
export async function showForegroundPushNotification({ notification, data }: PushMessage) {
  const { title = '', body = '', sound } = notification ?? {};
  if (!title && !body) return;

  const channelId = await checkAndCreateAndroidNotificationChannel();
  await displayNotification({ title, body, data, sound, channelId });
}
