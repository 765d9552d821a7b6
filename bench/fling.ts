import type { Browser, CDPSession, Page } from '@playwright/test';

import { openPhone, percentile, readHeap } from './browser';

export type Fling = { framesPerSecond: number; slowFrame: number; blankRows: number; memory: number };

declare global {
  interface Window {
    readFrames: () => { frames: number[]; blankRows: number };
  }
}

const FLINGS = 12;
/** How long a list glides on after a flick. */
const GLIDE_MS = 900;

/** Flings the list again and again, and watches each frame for its length and for a row at each of the `heights`. */
export async function fling(browser: Browser, url: string, row: string, heights: number[]): Promise<Fling> {
  const { page, devtools } = await openPhone(browser);
  await page.goto(url);
  await page.getByText(row, { exact: true }).first().waitFor();
  await page.waitForTimeout(6000);

  await watchFrames(page, heights);

  for (let count = 0; count < FLINGS; count += 1) {
    await flick(devtools);
    await page.waitForTimeout(GLIDE_MS);
  }

  const { frames, blankRows } = await page.evaluate(() => window.readFrames());
  const memory = await readHeap(devtools);
  await page.context().close();
  const duration = frames.reduce((sum, frame) => sum + frame, 0);
  return {
    framesPerSecond: (frames.length * 1000) / duration,
    slowFrame: percentile(frames, 0.95),
    blankRows,
    memory,
  };
}

/**
 * Notes the length of each frame from now on, and whether there is a row at each of the `heights`. Where blocks stand
 * apart, there are `gaps` without one.
 */
export async function watchFrames(page: Page, heights: number[] = [], gaps = 0) {
  await page.evaluate(
    ([places, gap]) => {
      const frames: number[] = [];
      let blankRows = 0;
      let last = performance.now();
      // A point that hits nothing smaller than half the screen has no row under it.
      const isBlank = (y: number) => {
        const element = document.elementFromPoint(60, y);
        return element !== null && element.getBoundingClientRect().height > innerHeight / 2;
      };
      const watch = (now: number) => {
        frames.push(now - last);
        last = now;
        for (const y of places) if (isBlank(y) && isBlank(y + gap)) blankRows += 1;
        requestAnimationFrame(watch);
      };
      requestAnimationFrame(watch);
      window.readFrames = () => ({ frames, blankRows });
    },
    [heights, gaps] as const,
  );
}

/** A finger that sweeps up or back over half the screen. The browser's own gesture does nothing without a window. */
export async function flick(devtools: CDPSession, isBack = false) {
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', y?: number) =>
    devtools.send('Input.dispatchTouchEvent', { type, touchPoints: y === undefined ? [] : [{ x: 195, y }] });

  // A finger doesn't wait until the page has answered.
  const place = (way: number) => (isBack ? 220 + way : 700 - way);
  touch('touchStart', place(0));
  for (let way = 30; way <= 480; way += 30) {
    await new Promise((resolve) => setTimeout(resolve, 14));
    touch('touchMove', place(way));
  }
  await touch('touchEnd');
}
