import type { Browser } from '@playwright/test';

import { openPhone, readHeap } from './browser';

const ROW_HEIGHT = 62;

/** The memory in use once the list has been scrolled this many rows down, through every row on the way. */
export async function memoryAtRows(browser: Browser, url: string, depths: number[]): Promise<number[]> {
  const { page, devtools } = await openPhone(browser);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: 1 });
  await page.goto(url);
  // The lists that the app loads behind its first screen would count as growth.
  await page.waitForTimeout(10_000);
  await page.mouse.move(195, 500);

  const scrolled = () =>
    page.evaluate(() => Math.max(...Array.from(document.querySelectorAll('div'), (box) => box.scrollTop)));
  const deadline = Date.now() + 120_000;
  const sizes: number[] = [];
  for (const depth of depths) {
    while ((await scrolled()) < depth * ROW_HEIGHT) {
      if (Date.now() > deadline) throw new Error(`The list did not reach row ${depth}`);
      await page.mouse.wheel(0, 10 * ROW_HEIGHT);
      await page.waitForTimeout(50);
    }
    sizes.push(await readHeap(devtools));
  }
  await page.context().close();
  return sizes;
}
