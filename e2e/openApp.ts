import type { Page } from '@playwright/test';

import type { BrowserDevice } from '../src/platform/browserDevice';

type Start = {
  tab?: 'TABS_HOME' | 'TABS_COINS' | 'TABS_PORTFOLIO' | 'TABS_WATCHLIST';
  isDark?: boolean;
  language?: 'en' | 'ru';
  /** In place of the dollar; one unit cost a dollar when the app was closed. */
  currency?: string;
  /** Whether texts follow the text size of the browser. */
  isFontScale?: boolean;
  /** What the device hands in, such as the push message that started the app. */
  device?: Partial<BrowserDevice>;
};

/** Opens the app as someone who has used it before. */
export async function openApp(
  page: Page,
  { tab = 'TABS_COINS', isDark = false, language, currency = 'USD', isFontScale, device }: Start = {},
) {
  const currencies = { fiat: { symbol: currency, price: 1 }, crypto: { symbol: 'BTC' }, selected: 0 };
  const app = { defaultLanding: tab, schema: { isDark }, language, currencies, isFontScale };
  const settings = JSON.stringify({
    app: JSON.stringify(app),
    _persist: JSON.stringify({ version: 9, rehydrated: true }),
  });
  await page.addInitScript(
    ([stored, handedIn]) => {
      window.ovalixDevice = JSON.parse(handedIn);
      if (localStorage.getItem('SESSION_COUNT')) return;
      localStorage.setItem('SESSION_COUNT', '1');
      localStorage.setItem('persist:root', stored);
    },
    [settings, JSON.stringify(device ?? {})] as const,
  );
  await page.goto('/');
}
