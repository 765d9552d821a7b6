import { createChannel, deleteChannel, getChannels } from '@/platform/notifications';

const DEFAULT = 'default';

/**
 * Makes sure that the channel of this name plays the wanted sound, and gives its id. The id is the sound's file name.
 * Android never changes the sound of an existing channel, so another sound means another channel.
 */
export async function createAndroidNotificationChannel(
  id: string | undefined,
  name: string,
): Promise<string> {
  const sound = id?.split('.')[0] || DEFAULT;
  const current = (await getChannels()).find((channel) => channel.name === name);
  if (current?.sound === sound) return current.id;

  if (current) await deleteChannel(current.id);
  await createChannel({ id: id || DEFAULT, name, sound });
  return id || DEFAULT;
}

/** The channel for a message that arrives while the app is open. */
export async function checkAndCreateAndroidNotificationChannel(id?: string, name?: string): Promise<string> {
  if (id && name) return createAndroidNotificationChannel(id, name);
  await createChannel({ id: DEFAULT, name: 'Default Channel', sound: DEFAULT });
  return DEFAULT;
}
