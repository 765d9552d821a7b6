import type { Browser } from '@playwright/test';

import { openPhone } from './browser';
import { flick, watchFrames } from './fling';

export type FirstSeconds = { slowFrames: number; longestFrame: number };

const WATCHED_MS = 10_000;
const PAUSE_MS = 300;
/** From here on a person sees a jerk. */
const SLOW_MS = 50;

/** Scrolls without waiting for anything but the first row, while the page is still busy with its start. */
export async function scrollAtOnce(browser: Browser, url: string, row: string): Promise<FirstSeconds> {
  const { page, devtools } = await openPhone(browser);
  await page.goto(url, { waitUntil: 'commit' });
  await page.getByText(row, { exact: true }).first().waitFor({ timeout: 60_000 });
  await watchFrames(page);

  const end = Date.now() + WATCHED_MS;
  while (Date.now() < end) {
    await flick(devtools);
    await page.waitForTimeout(PAUSE_MS);
  }

  const { frames } = await page.evaluate(() => window.readFrames());
  await page.context().close();
  return {
    slowFrames: frames.filter((frame) => frame > SLOW_MS).length,
    longestFrame: Math.max(...frames),
  };
}
