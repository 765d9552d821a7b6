import * as SecureStore from 'expo-secure-store';

const KEY = 'ovalix.session';

export async function readCredential(): Promise<string | undefined> {
  return (await SecureStore.getItemAsync(KEY)) ?? undefined;
}

export function writeCredential(token: string): Promise<void> {
  return SecureStore.setItemAsync(KEY, token);
}

export function resetCredential(): Promise<void> {
  return SecureStore.deleteItemAsync(KEY);
}
