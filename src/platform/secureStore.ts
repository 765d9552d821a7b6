import Constants from 'expo-constants';
import * as SecureStore from 'expo-secure-store';
import { AppState } from 'react-native';

import { isAndroid } from './device';
import { onceActive } from './onceActive';
import { storage } from './storage';

const KEY = 'ovalix.session';

/**
 * Says in the storage that the credential belongs to this installation: iOS deletes the storage with the app, but not
 * the credential.
 */
const INSTALLED = 'INSTALLED';

const text = (value: unknown) => (typeof value === 'string' && value ? value : undefined);

/** Where iOS keeps the credential. A group shares it with the maker's other apps and widgets. */
const keychain = {
  keychainService: text(Constants.expoConfig?.extra?.keychainService),
  accessGroup: text(Constants.expoConfig?.extra?.keychainGroup),
};

/** Gives nothing that an earlier installation has left behind. */
export async function readCredential(): Promise<string | undefined> {
  // On Android both go with the app, and a storage that can't be opened begins anew.
  if (isAndroid || (await storage.getItem(INSTALLED))) return (await readOnceOpened()) ?? undefined;
  await resetCredential();
  await storage.setItem(INSTALLED, 'true');
  return undefined;
}

/** An iPhone may start the app by itself while it is locked, and gives nothing away then. */
async function readOnceOpened() {
  const read = () => SecureStore.getItemAsync(KEY, keychain);
  try {
    return await read();
  } catch (error) {
    if (AppState.currentState !== 'background') throw error;
    await new Promise<void>(onceActive);
    return read();
  }
}

export async function writeCredential(token: string): Promise<void> {
  await storage.setItem(INSTALLED, 'true');
  // No backup takes it to another phone.
  await SecureStore.setItemAsync(KEY, token, {
    ...keychain,
    keychainAccessible: SecureStore.WHEN_UNLOCKED_THIS_DEVICE_ONLY,
  });
}

export function resetCredential(): Promise<void> {
  return SecureStore.deleteItemAsync(KEY, keychain);
}
