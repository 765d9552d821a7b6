import { chromium, type Browser, type CDPSession, type Page } from '@playwright/test';

import { findChromium } from '../scripts/chromium.mjs';

/** How much slower than this machine the phone is taken to be. */
const SLOWDOWN = 4;

export const openBrowser = () => chromium.launch({ executablePath: findChromium() });

export type Landing = 'TABS_HOME' | 'TABS_COINS';

/** The state of someone who has used the app before and starts it on this tab. */
const settingsFor = (defaultLanding: Landing) =>
  JSON.stringify({
    app: JSON.stringify({ defaultLanding }),
    _persist: JSON.stringify({ version: 9, rehydrated: true }),
  });

/** A page of a phone's size with a phone's processor, in a profile of its own. */
export async function openPhone(
  browser: Browser,
  landing: Landing = 'TABS_COINS',
): Promise<{ page: Page; devtools: CDPSession }> {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 }, hasTouch: true });
  const page = await context.newPage();
  const devtools = await context.newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
  // The runner names the functions that it sends to the page with a helper of its own.
  await page.addInitScript('globalThis.__name = (value) => value');
  await page.addInitScript((stored) => {
    localStorage.setItem('SESSION_COUNT', '1');
    localStorage.setItem('persist:root', stored);
  }, settingsFor(landing));
  return { page, devtools };
}

/** The bytes that the page's scripts hold on to. */
export async function readHeap(devtools: CDPSession) {
  await devtools.send('HeapProfiler.collectGarbage');
  return (await devtools.send('Runtime.getHeapUsage')).usedSize;
}

export const median = (values: number[]) => percentile(values, 0.5);

export function percentile(values: number[], share: number): number {
  const sorted = [...values].sort((a, b) => a - b);
  return sorted[Math.min(sorted.length - 1, Math.floor(sorted.length * share))] ?? NaN;
}
