import { browserDevice } from './browserDevice';

// The account dialogs belong to the phones. A browser hands over the token that was put in for it.
export async function signInWithGoogle(): Promise<string | undefined> {
  return browserDevice.socialToken;
}

export async function signOutGoogle(): Promise<void> {}

export async function signInWithApple(): Promise<string | undefined> {
  return browserDevice.socialToken;
}
