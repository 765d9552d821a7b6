import type { Browser } from '@playwright/test';

import { openPhone } from './browser';

/** Milliseconds from the request for the page until the frame that shows the row with this text. */
export async function timeToFirstRow(browser: Browser, url: string, row: string): Promise<number> {
  const { page } = await openPhone(browser);
  await page.addInitScript((text) => {
    const observer = new MutationObserver(() => {
      const texts = document.querySelectorAll('[dir=auto]');
      if (![...texts].some((element) => element.textContent === text)) return;
      observer.disconnect();
      requestAnimationFrame(() => setTimeout(() => performance.mark('first row')));
    });
    observer.observe(document, { subtree: true, childList: true });
  }, row);

  await page.goto(url, { waitUntil: 'commit' });
  const time = await page.waitForFunction(
    () => performance.getEntriesByName('first row')[0]?.startTime,
    undefined,
    { timeout: 60_000 },
  );
  const result = (await time.jsonValue()) ?? NaN;
  await page.context().close();
  return result;
}
