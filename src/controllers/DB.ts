import { storage } from '@/platform/storage';

export class DB {
  /** Removes everything the app keeps in the device's storage; the credential store is another place. */
  async clear() {
    await storage.multiRemove(await storage.getAllKeys());
  }
}
