import { PermissionsAndroid } from 'react-native';

import { osApiLevel, isAndroid } from './device';
import { hasFirebase } from './firebase';
import { storage } from './storage';

export type PushMessage = {
  messageId?: string;
  notification?: { title?: string; body?: string; sound?: string };
  data?: Record<string, string>;
};

type Unsubscribe = () => void;

const load = () => import('@react-native-firebase/messaging');

/** The fields the app reads, with values that aren't texts left out. */
function toPushMessage(message: {
  messageId?: string;
  notification?: { title?: string; body?: string; sound?: string };
  data?: Record<string, unknown>;
}): PushMessage {
  const data: Record<string, string> = {};
  for (const [key, value] of Object.entries(message.data ?? {}))
    if (typeof value === 'string') data[key] = value;
  const { messageId, notification } = message;
  return {
    messageId,
    notification: notification && {
      title: notification.title,
      body: notification.body,
      sound: notification.sound,
    },
    data,
  };
}

export async function requestPushPermission(): Promise<void> {
  if (isAndroid) {
    // Before Android 13 nobody is asked, and trying to would pause the app for a moment.
    if (osApiLevel >= 33) await PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS.POST_NOTIFICATIONS);
  } else if (hasFirebase) {
    const { getMessaging, requestPermission } = await load();
    await requestPermission(getMessaging());
  }
}

export async function hasPushPermission(): Promise<boolean> {
  if (!hasFirebase) return false;
  const { getMessaging, hasPermission, AuthorizationStatus } = await load();
  return (await hasPermission(getMessaging())) === AuthorizationStatus.AUTHORIZED;
}

export async function getPushToken(): Promise<string | undefined> {
  if (!hasFirebase) return undefined;
  const { getMessaging, getToken } = await load();
  return getToken(getMessaging());
}

export async function subscribeToTopic(topic: string): Promise<void> {
  if (!hasFirebase) throw new Error('Push messages are not set up in this build');
  const messaging = await load();
  await messaging.subscribeToTopic(messaging.getMessaging(), topic);
}

export async function unsubscribeFromTopic(topic: string): Promise<void> {
  if (!hasFirebase) return;
  const messaging = await load();
  await messaging.unsubscribeFromTopic(messaging.getMessaging(), topic);
}

/** Attaches a listener once the messaging module is there, unless the caller has gone by then. */
function listen(attach: (messaging: Awaited<ReturnType<typeof load>>) => Unsubscribe): Unsubscribe {
  if (!hasFirebase) return () => {};
  let isOver = false;
  let detach: Unsubscribe | undefined;
  load().then((messaging) => {
    if (!isOver) detach = attach(messaging);
  });
  return () => {
    isOver = true;
    detach?.();
  };
}

/** A message that arrives while the app is in the foreground. */
export function onPushMessage(listener: (message: PushMessage) => void): Unsubscribe {
  return listen(({ getMessaging, onMessage }) =>
    onMessage(getMessaging(), async (message) => listener(toPushMessage(message))),
  );
}

let lastOpened: string | undefined;

/** iOS reports the message that started the app to both functions below. */
function isToldAgain({ messageId }: { messageId?: string }) {
  const isSame = messageId !== undefined && messageId === lastOpened;
  lastOpened = messageId;
  return isSame;
}

/** A message whose notification was pressed while the app was in the background. */
export function onPushOpened(listener: (message: PushMessage) => void): Unsubscribe {
  return listen(({ getMessaging, onNotificationOpenedApp }) =>
    onNotificationOpenedApp(getMessaging(), (message) => {
      if (!isToldAgain(message)) listener(toPushMessage(message));
    }),
  );
}

/** The message whose notification started the app. */
export async function getInitialPush(): Promise<PushMessage | undefined> {
  if (!hasFirebase) return undefined;
  const { getMessaging, getInitialNotification } = await load();
  const message = await getInitialNotification(getMessaging());
  if (!message || isToldAgain(message)) return undefined;
  // Android starts an app that it has ended in the background with the message that had started it before.
  const { messageId = '' } = message;
  if (messageId && (await storage.getItem(STARTED_BY).catch(() => null)) === messageId) return undefined;
  storage.setItem(STARTED_BY, messageId).catch(() => {});
  return toPushMessage(message);
}

const STARTED_BY = 'STARTED_BY_PUSH';

/** Gives up the device's token, so that a new one is issued when one is asked for again. */
export async function deletePushToken(): Promise<void> {
  if (!hasFirebase) return;
  const { getMessaging, deleteToken } = await load();
  await deleteToken(getMessaging());
}
