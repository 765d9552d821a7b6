import { comeBackFromOtherApp } from './comeBackFromOtherApp';
import { openApp } from './openApp';
import { expect, test, type Page } from './test';

const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });
const explore = (page: Page) => page.getByRole('button', { name: 'Explore' });

test('opens on the chosen tab and leads to the others', async ({ page }) => {
  await openApp(page, { tab: 'TABS_WATCHLIST' });
  await expect(tab(page, 'Watchlist')).toHaveAttribute('aria-selected', 'true');

  await tab(page, 'Coins').click();
  await expect(page.getByText('Bitcoin', { exact: true })).toBeVisible();
  const events = await page.evaluate(() =>
    window.ovalixDevice?.events?.map(({ params }) => params.app_element),
  );
  expect(events).toContain('Navigation Menu: Coins');
});

test('whoever reads Russian sees nothing in English first', async ({ page }) => {
  // After some seconds English texts are better than none, and a busy machine may take as long to bring the others.
  await page.clock.install();
  await page.clock.pauseAt(Date.now() + 60_000);
  await page.route(/\/ru-\w+\.js/, async (route) => {
    await page.waitForTimeout(300);
    await route.continue();
  });
  const firstTab = page.waitForFunction(() => document.querySelector('[role=tab]')?.textContent);
  await openApp(page, { language: 'ru' });
  expect(await (await firstTab).jsonValue()).toBe('Все монеты');
});

test.describe('on a Russian phone', () => {
  test.use({ locale: 'ru-RU' });

  test('the first run is in Russian from its first word on, and the language stays', async ({ page }) => {
    await page.route(/\/ru-\w+\.js/, async (route) => {
      await page.waitForTimeout(300);
      await route.continue();
    });
    const firstButton = page.waitForFunction(() => document.querySelector('[role=button]')?.textContent);
    await page.goto('/');
    expect(await (await firstButton).jsonValue()).toMatch(/[а-я]/);
    const stored = () => page.evaluate(() => localStorage.getItem('persist:root'));
    await expect.poll(stored).toMatch(/language\W+ru/);
  });

  test('the app stays in English for whoever has had it in English', async ({ page }) => {
    await openApp(page, { language: 'en' });
    await expect(page.getByRole('tab', { name: 'All Coins' })).toBeVisible();
  });
});

test('whoever begins on Home finds each screen again on the way back', async ({ page }) => {
  await openApp(page, { tab: 'TABS_HOME' });
  const press = (name: string | RegExp) => page.getByRole('button', { name, exact: true }).last().click();
  const goBack = async () => {
    await press('Back');
    // Another tap sooner than this belongs to a double tap.
    await page.waitForTimeout(350);
  };
  const lookIntoFilter = async (row: string) => {
    await press(/^Filter/);
    await press(row);
    await goBack();
    await goBack();
  };

  await tab(page, 'Coins').click();
  for (const range of ['Market Cap', 'Price Change USD']) {
    await lookIntoFilter(range);
    await expect(page.getByRole('button', { name: /^BTC Bitcoin/ })).toBeVisible();
  }
  await explore(page).click();
  await page.getByRole('menuitem', { name: 'Funding Rounds' }).click();
  await lookIntoFilter('Funding Stage');
  await expect(page.getByRole('heading', { name: 'Funding Rounds' })).toBeVisible();
  await goBack();

  await tab(page, 'Home').click();
  await press(/^Bitcoin /);
  await goBack();
  await expect(page.getByText('Fear & Greed')).toBeVisible();
});

test('the back key closes the menu, then the screen', async ({ page }) => {
  await openApp(page);
  const menu = page.getByRole('menu');
  await explore(page).dblclick({ delay: 50 });
  await expect(explore(page)).toHaveAttribute('aria-expanded', 'true');
  await expect(menu).toBeVisible();
  await page.goBack();
  await expect(menu).toBeHidden();

  await explore(page).click();
  await page.getByRole('menuitem', { name: /Token Unlocks/ }).click();
  const unlocks = page.getByRole('heading', { name: /Unlocks/ });
  await expect(unlocks).toBeVisible();
  await page.goBack();
  await expect(unlocks).toBeHidden();
  await expect(page.getByText('Bitcoin', { exact: true })).toBeVisible();
});

test('the menu can be used by the keyboard alone', async ({ page }) => {
  await openApp(page);
  const menu = page.getByRole('menu');
  const open = async () => {
    await explore(page).press('Enter');
    await expect(menu.locator('..')).toBeFocused();
  };
  await open();
  await page.keyboard.press('Shift+Tab');
  await expect(page.getByRole('menuitem', { name: /^Earn/ })).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(menu).toBeHidden();
  await expect(explore(page)).toBeFocused();

  await open();
  await page.keyboard.press('Tab');
  await page.keyboard.press('Enter');
  await expect(page.getByRole('heading', { name: 'Funding Rounds' })).toBeVisible();
});

const alert = { type: 'priceAlert', notificationType: 'alert', coinKey: 'bitcoin' };

test.describe('a push message', () => {
  const coinTitle = (page: Page) => page.getByText('BTC', { exact: true }).first();

  test('in the foreground is shown, and its press opens the coin', async ({ page }) => {
    await openApp(page, { tab: 'TABS_WATCHLIST' });
    await expect(explore(page)).toBeVisible();
    await page.evaluate((data) => {
      window.ovalixDevice?.receivePush?.({ data });
      window.ovalixDevice?.receivePush?.({ notification: { title: 'BTC above 100K' }, data });
    }, alert);
    await expect.poll(() => page.evaluate(() => window.ovalixDevice?.notifications?.length)).toBe(1);

    await page.evaluate((data) => window.ovalixDevice?.pressNotification?.({ data }), alert);
    await expect(coinTitle(page)).toBeVisible();
  });

  test('about another coin opens it above the open one', async ({ page }) => {
    const chartOf = (name: string) => page.getByRole('img', { name: `${name}: lowest` });
    await openApp(page, { device: { initialPush: { data: { type: 'coinDetail', coinKey: 'bitcoin' } } } });
    await expect(chartOf('Bitcoin')).toBeVisible();
    await page.evaluate(() =>
      window.ovalixDevice?.openPush?.({ data: { type: 'coinDetail', coinKey: 'ethereum' } }),
    );
    await expect(chartOf('Ethereum')).toBeVisible();
    await page.getByRole('button', { name: 'Back' }).last().click();
    await expect(chartOf('Bitcoin')).toBeVisible();
  });

  test('opens its coin above a sheet', async ({ page }) => {
    await openApp(page);
    await page.getByRole('button', { name: '24H', exact: true }).click();
    const sheet = page.getByText('Period Change');
    await expect(sheet).toBeVisible();
    await page.evaluate((data) => window.ovalixDevice?.openPush?.({ data }), alert);
    await expect(sheet).toBeHidden();
    await expect(page.getByRole('img', { name: 'Bitcoin: lowest' })).toBeVisible();
  });

  test('that started the app opens its coin once', async ({ page }) => {
    await openApp(page, { tab: 'TABS_WATCHLIST', device: { initialPush: { data: alert } } });
    await expect(coinTitle(page)).toBeVisible();
    await page.getByRole('button', { name: 'Back' }).click();
    await expect(coinTitle(page)).toBeHidden();
    await expect(explore(page)).toBeVisible();
  });

  test('opens only web pages', async ({ page }) => {
    await openApp(page);
    await expect(explore(page)).toBeVisible();
    const opened = await page.evaluate(() => {
      const open = (url: string) => window.ovalixDevice?.openPush?.({ data: { type: 'webview', url } });
      open('javascript:document.title="changed"');
      open('https://ovalix.app/news');
      return window.ovalixDevice?.openedUrls;
    });
    expect(opened).toEqual(['https://ovalix.app/news']);
  });
});

test('says that the connection is lost, and goes on when it is back', async ({ page, context }) => {
  await openApp(page);
  await explore(page).click();
  const menu = page.getByRole('menu');
  await expect(menu).toBeVisible();
  await context.setOffline(true);
  const overlay = page.getByText('Connection Failed');
  await expect(overlay).toBeVisible();
  await page.getByRole('button', { name: 'Retry' }).click();
  await expect(overlay).toBeVisible();
  await page.goBack();
  await context.setOffline(false);
  await expect(overlay).toBeHidden();
  await expect(menu).toBeVisible();
});

test('asks each question of a start once', async ({ page }) => {
  const asked: string[] = [];
  page.on('request', (request) => {
    if (request.url().includes('/api/')) asked.push(`${request.method()} ${request.url()}`);
  });
  // The last one, some seconds after the first screen.
  const last = page.waitForResponse(/coin-categories/);
  await openApp(page);
  await last;
  expect(asked.length).toBeGreaterThan(5);
  expect(asked.filter((question, index) => asked.indexOf(question) !== index)).toEqual([]);
  // Prices in another currency follow its rate of today.
  expect(asked.join()).toContain('type=fiat');
});

test('offers an update, and a skipped one no more', async ({ page }) => {
  await page.route('**/v0/global/mobile-version/**', (route) =>
    route.fulfill({ json: { data: { updateStatus: 'minor' } } }),
  );
  await openApp(page);
  const offer = page.getByRole('alertdialog', { name: 'Update Available' });
  await offer.getByRole('button', { name: 'Skip update' }).click();
  await expect(offer).toBeHidden();

  await page.reload();
  await expect(page.getByText('Bitcoin', { exact: true })).toBeVisible();
  await page.waitForTimeout(500);
  await expect(offer).toBeHidden();
});

test('starts with stored settings that cannot be read', async ({ page }) => {
  await page.addInitScript(() => {
    localStorage.setItem('SESSION_COUNT', '1');
    localStorage.setItem('persist:root', '{"app": broken');
  });
  await page.goto('/');
  await expect(explore(page)).toBeVisible();
});

test('a wide window shows the app in a phone', async ({ page }) => {
  await page.setViewportSize({ width: 1280, height: 900 });
  await openApp(page);
  const frame = page.frameLocator('iframe');
  await expect(frame.getByRole('button', { name: 'Explore' })).toBeVisible();
  const box = await page.locator('iframe').boundingBox();
  expect(box).toMatchObject({ width: 390, height: 844 });
});

const coinRow = (page: Page) => page.getByRole('button', { name: /^.?BTC/ }).first();

for (const [when, comeBack] of [
  ['the connection comes back', (page) => page.evaluate(() => window.dispatchEvent(new Event('online')))],
  ['somebody comes back to the app', comeBackFromOtherApp],
  [
    'somebody comes back to the screen',
    async (page) => {
      await coinRow(page).click();
      await page.goBack();
    },
  ],
  [
    'anything is tried again',
    async (page) => {
      await page.route(/coin-categories\?/, (route) => route.fulfill({ status: 500 }), { times: 1 });
      await tab(page, 'Categories').click();
      await page.getByRole('button', { name: 'Try again' }).click();
      await tab(page, 'All coins').click();
    },
  ],
] satisfies [string, (page: Page) => Promise<unknown>][]) {
  test(`a letter stands in for a picture that failed, until ${when}`, async ({ page }) => {
    const pictures = /\/pictures\/coins\//;
    await page.route(pictures, (route) => route.abort());
    await openApp(page);
    await expect(coinRow(page)).toHaveText(/^BBTC/);

    await page.unroute(pictures);
    await comeBack(page);
    await expect(coinRow(page)).toHaveText(/^BTC/);
  });
}
