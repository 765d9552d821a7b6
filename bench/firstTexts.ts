import type { Browser } from '@playwright/test';

import { openPhone, type Landing } from './browser';

/** Milliseconds from the request for the page until the frames that show each of these texts. */
export async function timeToTexts(
  browser: Browser,
  url: string,
  texts: string[],
  landing?: Landing,
): Promise<number[]> {
  const { page } = await openPhone(browser, landing);
  await page.addInitScript((awaited) => {
    const missing = new Set(awaited);
    const observer = new MutationObserver(() => {
      const shown = new Set(Array.from(document.querySelectorAll('[dir=auto]'), (text) => text.textContent));
      for (const text of missing) {
        if (!shown.has(text)) continue;
        missing.delete(text);
        requestAnimationFrame(() => setTimeout(() => performance.mark(text)));
      }
      if (!missing.size) observer.disconnect();
    });
    observer.observe(document, { subtree: true, childList: true });
  }, texts);

  await page.goto(url, { waitUntil: 'commit' });
  const times = await page.waitForFunction(
    (awaited) => {
      const marks = awaited.map((text) => performance.getEntriesByName(text)[0]?.startTime);
      return marks.every((time) => time !== undefined) && marks;
    },
    texts,
    { timeout: 60_000 },
  );
  const result = await times.jsonValue();
  await page.context().close();
  return result || [];
}
