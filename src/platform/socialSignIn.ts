import * as Apple from 'expo-apple-authentication';
import Constants from 'expo-constants';

import { isIphone } from './device';

const settings: Record<string, unknown> = Constants.expoConfig?.extra ?? {};

/** Undefined in a build that has no client for this phone. iOS needs one of its own: without it the app would crash. */
function readGoogleClients() {
  const { googleClientId: webClientId, googleIosClientId: iosClientId } = settings;
  if (typeof webClientId !== 'string') return undefined;
  if (!isIphone) return { webClientId };
  return typeof iosClientId === 'string' ? { webClientId, iosClientId } : undefined;
}

async function loadGoogle() {
  const clients = readGoogleClients();
  if (!clients) return undefined;
  const { GoogleSignin } = await import('@react-native-google-signin/google-signin');
  GoogleSignin.configure(clients);
  return GoogleSignin;
}

/** The identity token of the chosen Google account, or nothing when the user left the dialog. */
export async function signInWithGoogle(): Promise<string | undefined> {
  const google = await loadGoogle();
  if (!google) throw new Error('Sign-in with Google is not set up in this build');
  await google.hasPlayServices({ showPlayServicesUpdateDialog: true });
  const { type, data } = await google.signIn();
  return type === 'success' ? (data.idToken ?? undefined) : undefined;
}

export async function signOutGoogle(): Promise<void> {
  await (await loadGoogle())?.signOut();
}

/** The identity token of the Apple account, or nothing when the user left the dialog or didn't grant the sign-in. */
export async function signInWithApple(): Promise<string | undefined> {
  try {
    const { user, identityToken } = await Apple.signInAsync({
      requestedScopes: [Apple.AppleAuthenticationScope.EMAIL],
    });
    const state = await Apple.getCredentialStateAsync(user);
    if (state !== Apple.AppleAuthenticationCredentialState.AUTHORIZED) return undefined;
    return identityToken ?? undefined;
  } catch (error) {
    if (error instanceof Error && 'code' in error && error.code === 'ERR_REQUEST_CANCELED') return undefined;
    throw error;
  }
}
