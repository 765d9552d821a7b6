import type { Page } from '@playwright/test';

/** Another app, or another tab of the browser, was in front for a moment. */
export const comeBackFromOtherApp = (page: Page) =>
  page.evaluate(() => {
    for (const state of ['hidden', 'visible']) {
      Object.defineProperty(document, 'visibilityState', { value: state, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }
  });
