import { browserDevice } from './browserDevice';
import type { InAppBrowserLook } from './links';
import { toSafeUrl } from './webAddress';

export type { InAppBrowserLook };

export async function openUrl(address: string, extraSchemes: readonly string[] = []): Promise<void> {
  const url = toSafeUrl(address, extraSchemes);
  if (!url) return;
  browserDevice.openedUrls.push(url);
  window.open(url, '_blank', 'noopener,noreferrer');
}

export async function openInAppBrowser(address: string, _look?: InAppBrowserLook): Promise<void> {
  await openUrl(address);
}

/** A page has no settings of its own to open. */
export async function openAppSettings(): Promise<void> {}
