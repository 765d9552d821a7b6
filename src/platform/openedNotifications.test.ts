import { setNotificationHandler, type Notification } from 'expo-notifications';

import { onNotificationPress } from './notifications';
import { getInitialPush, onPushOpened } from './push';

/** What a phone hands in, and the listeners it was given. */
const mockPhone: {
  firstPress?: object;
  press: (response: object) => void;
  openPush: (message: object) => void;
} = { press: () => {}, openPush: () => {} };

jest.mock('./firebase', () => ({ hasFirebase: true }));
jest.mock('expo-notifications', () => ({
  setNotificationHandler: jest.fn(),
  addNotificationResponseReceivedListener: (press: typeof mockPhone.press) =>
    Object.assign(mockPhone, { press }),
  getLastNotificationResponse: () => mockPhone.firstPress,
  clearLastNotificationResponse: () => (mockPhone.firstPress = undefined),
}));
jest.mock('@react-native-firebase/messaging', () => ({
  getMessaging: () => {},
  getInitialNotification: async () => ({ messageId: '1', data: { coinKey: 'bitcoin' } }),
  onNotificationOpenedApp: (_: unknown, openPush: typeof mockPhone.openPush) =>
    Object.assign(mockPhone, { openPush }),
}));

const notification = (type: string, coinKey = ''): object => ({
  request: { trigger: { type }, content: { data: { coinKey } } },
});

test("the app's own notifications are shown and opened, also by a press that started the app", async () => {
  const opened: unknown[] = [];
  mockPhone.firstPress = { notification: notification('channel', 'bitcoin') };
  onNotificationPress(({ data }) => opened.push(data?.coinKey));
  await Promise.resolve();
  mockPhone.press({ notification: notification('channel', 'ethereum') });
  expect(opened).toEqual(['bitcoin', 'ethereum']);
  expect(mockPhone.firstPress).toBeUndefined();

  // `push.ts` reports the press on a push message.
  mockPhone.press({ notification: notification('push', 'solana') });
  expect(opened).toHaveLength(2);
  const handler = jest.mocked(setNotificationHandler).mock.calls[0]?.[0];
  const show = (type: string) => handler?.handleNotification(notification(type) as Notification);
  expect(await show('channel')).toMatchObject({ shouldShowBanner: true });
  expect(await show('push')).toMatchObject({ shouldShowBanner: false });
});

test('a push message that started the app opens once, though iOS tells of it twice', async () => {
  const opened: unknown[] = [];
  onPushOpened(({ data }) => opened.push(data?.coinKey));
  opened.push((await getInitialPush())?.data?.coinKey);
  mockPhone.openPush({ messageId: '1', data: { coinKey: 'bitcoin' } });
  mockPhone.openPush({ messageId: '2', data: { coinKey: 'ethereum' } });
  expect(opened).toEqual(['bitcoin', 'ethereum']);
});
