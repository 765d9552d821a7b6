import * as WebBrowser from 'expo-web-browser';
import { Linking } from 'react-native';

import { isAndroid } from './device';
import { toSafeUrl } from './webAddress';

/** Hands an address to the system. Schemes other than http and https open only when the caller names them. */
export async function openUrl(address: string, extraSchemes: readonly string[] = []): Promise<void> {
  const url = toSafeUrl(address, extraSchemes);
  if (url) await Linking.openURL(url);
}

export type InAppBrowserLook = { toolbarColor: string; controlsColor: string; secondaryToolbarColor: string };

export async function openInAppBrowser(address: string, look?: InAppBrowserLook): Promise<void> {
  const url = toSafeUrl(address);
  if (!url) return;
  await WebBrowser.openBrowserAsync(url, {
    dismissButtonStyle: 'cancel',
    // On Android this hides the address while the page is scrolled.
    enableBarCollapsing: isAndroid,
    enableDefaultShareMenuItem: true,
    readerMode: false,
    showTitle: true,
    ...look,
  });
}

export function openAppSettings(): Promise<void> {
  return Linking.openSettings();
}
