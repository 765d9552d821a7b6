// A browser has no keychain. The session storage is the narrowest place that survives a reload: it ends with the tab.
const KEY = 'ovalix.session';

export async function readCredential(): Promise<string | undefined> {
  return sessionStorage.getItem(KEY) ?? undefined;
}

export async function writeCredential(token: string): Promise<void> {
  sessionStorage.setItem(KEY, token);
}

export async function resetCredential(): Promise<void> {
  sessionStorage.removeItem(KEY);
}
