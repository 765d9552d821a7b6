import * as SecureStore from 'expo-secure-store';
import { AppState } from 'react-native';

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
  jest
    .spyOn(SecureStore, 'getItemAsync')
    .mockRejectedValueOnce(new Error('User interaction is not allowed.'));
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    listener('active');
    return { remove() {} };
  });
  AppState.currentState = 'background';
  expect(await readCredential()).toBe('token');
});

test('Android keeps the session though it has lost the storage', async () => {
  jest.replaceProperty(device, 'osName', 'android');
  await writeCredential('token');
  await storage.multiRemove(await storage.getAllKeys());
  expect(await readCredential()).toBe('token');
});
