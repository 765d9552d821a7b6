import { expect, test as plainTest } from '@playwright/test';

export { expect };
export type { APIRequestContext, BrowserContext, Locator, Page, Request, Route } from '@playwright/test';

/** A test whose pages must also have had every text that they asked for. */
export const test = plainTest.extend<{ hasEveryText: void }>({
  hasEveryText: [
    async ({ context }, use) => {
      const missing: string[] = [];
      context.on('console', (message) => {
        const [text] = message.text().match(/Missing text: \S+/) ?? [];
        if (text) missing.push(text);
      });
      await use();
      expect(missing).toEqual([]);
    },
    { auto: true },
  ],
});
