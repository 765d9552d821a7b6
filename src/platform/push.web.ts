import { browserDevice } from './browserDevice';
import { createListeners } from './listeners';
import type { PushMessage } from './push';

export type { PushMessage };

const received = createListeners<PushMessage>();
const opened = createListeners<PushMessage>();
browserDevice.receivePush = received.notify;
browserDevice.openPush = opened.notify;

export async function requestPushPermission(): Promise<void> {}

export async function hasPushPermission(): Promise<boolean> {
  return browserDevice.pushPermission;
}

/** No push service reaches the page, so there is no token to register but one that was handed in. */
export async function getPushToken(): Promise<string | undefined> {
  return browserDevice.pushToken;
}

export async function subscribeToTopic(topic: string): Promise<void> {
  if (!browserDevice.topics.includes(topic)) browserDevice.topics.push(topic);
}

export async function unsubscribeFromTopic(topic: string): Promise<void> {
  browserDevice.topics = browserDevice.topics.filter((other) => other !== topic);
}

export const onPushMessage = received.add;
export const onPushOpened = opened.add;

export async function getInitialPush(): Promise<PushMessage | undefined> {
  const { initialPush } = browserDevice;
  browserDevice.initialPush = undefined;
  return initialPush;
}

export async function deletePushToken(): Promise<void> {}
