import { browserDevice } from './browserDevice';
import { createListeners } from './listeners';
import type { LocalNotification, NotificationChannel } from './notifications';

export type { LocalNotification, NotificationChannel };

const pressed = createListeners<LocalNotification>();
browserDevice.pressNotification = pressed.notify;

export async function displayNotification(notification: LocalNotification): Promise<void> {
  browserDevice.notifications.push(notification);
}

export async function createChannel(channel: NotificationChannel): Promise<void> {
  await deleteChannel(channel.id);
  browserDevice.channels.push(channel);
}

export async function deleteChannel(id: string): Promise<void> {
  browserDevice.channels = browserDevice.channels.filter((channel) => channel.id !== id);
}

export async function getChannels(): Promise<NotificationChannel[]> {
  return browserDevice.channels;
}

export const onNotificationPress = pressed.add;
