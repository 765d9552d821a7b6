import * as SecureStore from 'expo-secure-store';
import { AppState, type AppStateStatus } from 'react-native';

import * as device from './device';
import { readCredential, writeCredential } from './secureStore';
import { storage } from './storage';

const mockKeychain = new Map<string, string>();
jest.mock('expo-secure-store', () => ({
  getItemAsync: async (key: string) => mockKeychain.get(key) ?? null,
  setItemAsync: async (key: string, value: string) => void mockKeychain.set(key, value),
  deleteItemAsync: async (key: string) => void mockKeychain.delete(key),
}));

test('a session ends with the installation, though the keychain of iOS keeps it', async () => {
  await writeCredential('token');
  expect(await readCredential()).toBe('token');

  await storage.multiRemove(await storage.getAllKeys());
  expect(await readCredential()).toBeUndefined();
  expect(mockKeychain.size).toBe(0);
});

test('a session that a locked phone keeps to itself is read once somebody opens the app', async () => {
  await writeCredential('token');
  const locked = new Error('User interaction is not allowed.');
  const read = jest.spyOn(SecureStore, 'getItemAsync').mockRejectedValueOnce(locked);
  const listened = new Promise<(state: AppStateStatus) => void>((resolve) => {
    jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
      resolve(listener);
      return { remove() {} };
    });
  });
  AppState.currentState = 'background';
  const credential = readCredential();
  const turnApp = await listened;
  turnApp('background');
  await new Promise((resolve) => setTimeout(resolve));
  expect(read).toHaveBeenCalledTimes(1);
  turnApp('active');
  expect(await credential).toBe('token');
});

test('Android keeps the session though it has lost the storage', async () => {
  jest.replaceProperty(device, 'isAndroid', true);
  await writeCredential('token');
  await storage.multiRemove(await storage.getAllKeys());
  expect(await readCredential()).toBe('token');
});
