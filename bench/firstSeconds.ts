import type { Browser } from '@playwright/test';

import { openPhone, type Landing } from './browser';
import { flick, watchFrames } from './fling';

export type FirstSeconds = {
  slowFrames: number;
  longestFrame: number;
  /** After the first second: the share of frames that nobody notices. */
  inTime: number;
  longestLater: number;
  blankPlaces: number;
};

const WATCHED_MS = 10_000;
const PAUSE_MS = 300;
/** From here on a person sees a jerk. */
const SLOW_MS = 50;
/** Two frames of the screen; its clock isn't exact. */
const IN_TIME_MS = 34;
const HEIGHTS = [300, 450, 600];
/** How many sweeps lead to the end of Home, and back without pulling it to refresh. */
const HOME_SWEEPS = 2;
/** From the end of a block to the title of the next. */
const HOME_GAP = 50;

/** Scrolls without waiting for anything but the first row, while the page is still busy with its start. */
export async function scrollAtOnce(
  browser: Browser,
  url: string,
  row: string,
  landing?: Landing,
): Promise<FirstSeconds> {
  const { page, devtools } = await openPhone(browser, landing);
  await page.goto(url, { waitUntil: 'commit' });
  await page.getByText(row, { exact: true }).first().waitFor({ timeout: 60_000 });
  const isHome = landing === 'TABS_HOME';
  await watchFrames(page, HEIGHTS, isHome ? HOME_GAP : 0);

  const end = Date.now() + WATCHED_MS;
  for (let sweep = 0; Date.now() < end; sweep += 1) {
    await flick(devtools, isHome && sweep % (2 * HOME_SWEEPS) >= HOME_SWEEPS);
    await page.waitForTimeout(PAUSE_MS);
  }

  const { frames, blankRows } = await page.evaluate(() => window.readFrames());
  await page.context().close();
  let time = 0;
  const later = frames.filter((frame) => (time += frame) > 1000);
  return {
    slowFrames: frames.filter((frame) => frame > SLOW_MS).length,
    longestFrame: Math.max(...frames),
    inTime: later.filter((frame) => frame <= IN_TIME_MS).length / later.length,
    longestLater: Math.max(...later),
    blankPlaces: blankRows,
  };
}
