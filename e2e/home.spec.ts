import { comeBackFromOtherApp } from './comeBackFromOtherApp';
import { openApp } from './openApp';
import { expect, test, type Page } from './test';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).last();
const events = (page: Page) =>
  page.evaluate(() => window.ovalixDevice?.events?.map(({ name }) => name) ?? []);

test('tells the market, and leads to coins, lists and news', async ({ page }) => {
  await openApp(page, { tab: 'TABS_HOME' });
  await expect(page.getByText('Fear & Greed')).toBeVisible();
  await expect(button(page, /^Bitcoin /)).toBeVisible();
  await page.getByRole('tab', { name: 'Top Losers' }).click();
  await expect(page.getByText(/^-\d+(\.\d+)?%$/).first()).toBeVisible();
  await page.getByRole('tab', { name: 'Insights', exact: true }).click();
  await expect(page.getByRole('link')).toHaveCount(3);
  await button(page, /^Bitcoin /).click();
  await expect(page.getByRole('heading', { name: /^BTC #1$/ })).toBeVisible();
});

test('a story is turned by taps, held by a finger and closed by Escape', async ({ page }) => {
  await openApp(page, { tab: 'TABS_HOME' });
  await button(page, 'Unlocks').click();
  const title = page.getByText('New tokens come every day');
  await expect(title).toBeVisible();
  await page.mouse.click(300, 500);
  await expect(title).toBeHidden();
  await page.mouse.click(40, 500);
  await expect(title).toBeVisible();

  await page.mouse.move(300, 400);
  await page.mouse.down();
  await page.waitForTimeout(5500);
  await page.mouse.up();
  await expect(title).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(title).toBeHidden();
  expect(await events(page)).toEqual(
    expect.arrayContaining(['Clicked_stories', 'Show_slide', 'Close_slide']),
  );
});

test('a double tap that closes a story presses nothing on the screen below', async ({ page }) => {
  await openApp(page, { tab: 'TABS_HOME' });
  await button(page, 'Unlocks').click();
  // The cross lies over "Search".
  await button(page, 'Close').dblclick({ delay: 50 });
  await button(page, /^Bitcoin /).click();
  await expect(page.getByRole('heading', { name: /^BTC #1$/ })).toBeVisible();
});

test('blocks fail one by one, and come when they are asked for again', async ({ page }) => {
  await page.route('**/mobile-app/home', (route) => route.fulfill({ status: 500, body: 'oops' }));
  await openApp(page, { tab: 'TABS_HOME' });
  await expect(page.getByText('something went wrong').first()).toBeVisible();
  await expect(page.getByText('Fear & Greed')).toBeVisible();
  await page.unroute('**/mobile-app/home');
  await page.getByRole('button', { name: 'Try again' }).first().click();
  await expect(button(page, /^Bitcoin /)).toBeVisible();
});

test('whoever comes back again and again carries no old answers along', async ({ page, context }) => {
  await page.clock.install();
  await page.addInitScript(() => {
    const answers: WeakRef<object>[] = [];
    const parse = JSON.parse;
    JSON.parse = (text, reviver) => {
      const answer = parse(text, reviver);
      if (answer?.coins?.topRanked) answers.push(new WeakRef(answer.coins));
      return answer;
    };
    Object.assign(window, {
      countRead: () => answers.length,
      countKept: () => answers.filter((answer) => answer.deref()).length,
    });
  });
  await openApp(page, { tab: 'TABS_HOME' });
  await expect(button(page, /^Bitcoin /)).toBeVisible();
  for (let turn = 0; turn < 9; turn += 1) {
    await page.clock.fastForward('15:00');
    const answer = page.waitForResponse('**/mobile-app/home');
    await comeBackFromOtherApp(page);
    await (await answer).finished();
  }
  const devtools = await context.newCDPSession(page);
  const countKept = async () => {
    await devtools.send('HeapProfiler.collectGarbage');
    return page.evaluate('countKept()');
  };
  await expect.poll(() => page.evaluate('countRead()')).toBeGreaterThanOrEqual(9);
  await expect.poll(countKept).toBeLessThan(5);
});

test('whoever comes back after a night reads the rate and the trending coins of today', async ({ page }) => {
  await page.clock.install();
  await openApp(page, { tab: 'TABS_HOME', currency: 'EUR' });
  const price = page.getByRole('button', { name: /^Tether / }).getByText('€');
  await expect(price).toContainText('0.8');

  await page.route('**/v0/coins?type=fiat', async (route) => {
    const { data } = await (await route.fetch()).json();
    const today = data.map((currency: object) => ({ ...currency, price: { USD: 2 } }));
    await route.fulfill({ json: { data: today } });
  });
  await page.route('**/v0/coins/trending/**', (route) =>
    route.fulfill({ json: { data: [{ key: 'monacoin', name: 'Coin of the day' }] } }),
  );
  await page.clock.fastForward('20:00:00');
  await comeBackFromOtherApp(page);
  await expect(price).toContainText('0.5');
  await expect(button(page, /^Coin of the day/)).toBeAttached();
});
