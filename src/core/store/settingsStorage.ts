import { storage } from '@/platform/storage';

import { readChoices } from './storedSettings';

const PAUSES_MS = [50, 200, 800];

/** The records that couldn't be read, with the defaults that stand in for them. */
const unread = new Map<string, string | undefined>();

/**
 * Where the device keeps the settings. When they can't be read at a start, the app runs with the defaults, and
 * overwrites the stored settings only when somebody has chosen something.
 */
export const settingsStorage = {
  ...storage,

  async getItem(key: string) {
    unread.set(key, undefined);
    const text = await read(key);
    unread.delete(key);
    return text;
  },

  async setItem(key: string, text: string) {
    if (unread.has(key)) {
      const choices = readChoices(text);
      const defaults = unread.get(key) ?? choices;
      unread.set(key, defaults);
      if (choices === defaults) return;
      unread.delete(key);
    }
    await storage.setItem(key, text);
  },
};

async function read(key: string, [pause, ...later] = PAUSES_MS): Promise<string | null> {
  try {
    return await storage.getItem(key);
  } catch (error) {
    if (pause === undefined) throw error;
    await new Promise((resolve) => setTimeout(resolve, pause));
    return read(key, later);
  }
}
