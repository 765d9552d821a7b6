import * as Notifications from 'expo-notifications';

export type LocalNotification = {
  title?: string;
  body?: string;
  data?: Record<string, string>;
  /** The file that iOS plays; on Android the channel has its own. */
  sound?: string;
  channelId?: string;
};

export type NotificationChannel = { id: string; name: string; sound: string };

/** Messages of the push service come through here as well, but `push.ts` reports them. */
const isPush = ({ request }: Notifications.Notification) =>
  request.trigger !== null && 'type' in request.trigger && request.trigger.type === 'push';

Notifications.setNotificationHandler({
  handleNotification: async (notification) => ({
    shouldShowBanner: !isPush(notification),
    shouldShowList: !isPush(notification),
    shouldPlaySound: !isPush(notification),
    shouldSetBadge: false,
  }),
});

export async function displayNotification({
  title,
  body,
  data,
  sound = 'default',
  channelId,
}: LocalNotification): Promise<void> {
  await Notifications.scheduleNotificationAsync({
    content: { title, body, data, sound },
    trigger: channelId ? { channelId } : null,
  });
}

/** A channel with lights, vibration, high importance and full text on the lock screen. */
export async function createChannel({ id, name, sound }: NotificationChannel): Promise<void> {
  await Notifications.setNotificationChannelAsync(id, {
    name,
    sound,
    importance: Notifications.AndroidImportance.HIGH,
    enableLights: true,
    enableVibrate: true,
    lockscreenVisibility: Notifications.AndroidNotificationVisibility.PUBLIC,
  });
}

export function deleteChannel(id: string): Promise<void> {
  return Notifications.deleteNotificationChannelAsync(id);
}

/** The system only tells that a channel has a sound of its own, not which: the id is that sound's file name. */
const soundOf = (id: string, sound: 'default' | 'custom' | null) =>
  sound === 'custom' ? (id.split('.')[0] ?? '') : (sound ?? '');

export async function getChannels(): Promise<NotificationChannel[]> {
  const channels = await Notifications.getNotificationChannelsAsync();
  return channels.map(({ id, name, sound }) => ({ id, name: name ?? '', sound: soundOf(id, sound) }));
}

export function onNotificationPress(listener: (notification: LocalNotification) => void): () => void {
  const open = ({ notification }: Notifications.NotificationResponse) => {
    Notifications.clearLastNotificationResponse();
    if (isPush(notification)) return;
    const { title, body, data } = notification.request.content;
    const texts: Record<string, string> = {};
    for (const [key, value] of Object.entries(data ?? {})) if (typeof value === 'string') texts[key] = value;
    listener({ title: title ?? undefined, body: body ?? undefined, data: texts });
  };
  const subscription = Notifications.addNotificationResponseReceivedListener(open);
  // The press that started the app came before anybody could listen.
  queueMicrotask(() => {
    const first = Notifications.getLastNotificationResponse();
    if (first) open(first);
  });
  return () => subscription.remove();
}
