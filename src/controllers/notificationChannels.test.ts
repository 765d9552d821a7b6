import { createChannel, deleteChannel, getChannels } from '@/platform/notifications';

import {
  checkAndCreateAndroidNotificationChannel,
  createAndroidNotificationChannel,
} from './notificationChannels';

jest.mock('@/platform/notifications', () => ({
  createChannel: jest.fn(),
  deleteChannel: jest.fn(),
  getChannels: jest.fn(),
}));

const name = 'Portfolio Tracker Transactions';
const existing = { id: 'notificationsound1.mp3', name, sound: 'notificationsound1' };

test.each([
  ['another sound replaces the channel', 'notificationsound2.mp3', [existing.id], 'notificationsound2'],
  ['the same sound keeps it', existing.id, [], undefined],
  ['no sound means the default one', undefined, [existing.id], 'default'],
])('%s', async (_, id, deleted, createdSound) => {
  jest.clearAllMocks();
  jest.mocked(getChannels).mockResolvedValue([{ id: 'x', name: 'Other', sound: 'default' }, existing]);
  expect(await createAndroidNotificationChannel(id, name)).toBe(id ?? 'default');
  expect(jest.mocked(deleteChannel).mock.calls).toEqual(deleted.map((old) => [old]));
  expect(jest.mocked(createChannel).mock.calls).toEqual(
    createdSound ? [[{ id: id ?? 'default', name, sound: createdSound }]] : [],
  );
});

test('a message that names no channel of its own goes to the default one', async () => {
  expect(await checkAndCreateAndroidNotificationChannel('notificationsound2.mp3')).toBe('default');
  expect(createChannel).toHaveBeenLastCalledWith({
    id: 'default',
    name: 'Default Channel',
    sound: 'default',
  });
});
