import { comeBackFromOtherApp } from './comeBackFromOtherApp';
import { expect, test, type Page } from './test';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const box = (page: Page, name: string | RegExp) => page.getByRole('checkbox', { name });
const section = (page: Page, name: string) => box(page, new RegExp(`^${name} `));
const coin = (page: Page, name: string) => box(page, new RegExp(`^\\w+ ${name} \\$`));
const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });
const place = (page: Page, name: string) => page.getByRole('progressbar', { name, exact: true });
const explore = (page: Page) => button(page, 'Explore');

const sections = 'Choose what you want to track';
const coins = 'Select coins to track';
const notifications = 'Stay updated on important events';
const settings = 'One last step';

/** What analytics heard of the first run, as "event: label". */
const events = (page: Page) =>
  page.evaluate(() =>
    (window.ovalixDevice?.events ?? [])
      .filter(({ name }) => /^(Skip|Onboarding_|Navigation_Click|Banner_)/.test(name))
      .map(({ name, params }) => `${name}: ${params.entity_label ?? ''}`),
  );

/** Signs in somebody who owns nothing yet. */
async function signIn(page: Page) {
  await page.evaluate((socialToken) => {
    if (window.ovalixDevice) window.ovalixDevice.socialToken = socialToken;
  }, `${crypto.randomUUID()}@example.com`);
  await button(page, 'Google').click();
  await expect(heading(page, sections)).toBeVisible();
}

test.beforeEach(({ page }) => page.goto('/'));

test('leads to the tabs without an account, and is never offered again', async ({ page }) => {
  await button(page, 'Skip').click();
  await expect(place(page, '1 / 3')).toBeVisible();
  for (const name of ['Funds', 'Drop Hunting', 'Funding Rounds', 'Drop Hunting', 'Drop Hunting']) {
    await section(page, name).click();
  }
  await button(page, 'Next').click();
  await expect(place(page, '2 / 3')).toBeVisible();
  await button(page, 'Enable Notifications').click();
  await expect(button(page, 'Open Settings App')).toBeVisible();
  await button(page, 'Next').click();
  await expect(place(page, '3 / 3')).toBeVisible();
  await page.getByRole('switch', { name: 'Dark Mode' }).click();
  await button(page, 'Finish').dblclick();

  await expect(explore(page)).toBeVisible();
  await expect(heading(page, settings)).toBeHidden();
  // The second tap came where the menu's button is now.
  await expect(explore(page)).toHaveAttribute('aria-expanded', 'false');
  expect(await events(page)).toEqual([
    'Skip: skip_auth_tutorial',
    'Onboarding_Click: 2,1,5',
    'Onboarding_alerts: allow_push',
    'Onboarding_Click: finish_onboarding',
  ]);

  await page.reload();
  await expect(explore(page)).toBeVisible();
  await expect(button(page, 'Skip')).toBeHidden();
  await expect(page.getByText('Add Your Portfolio')).toBeHidden();
});

test('can be skipped at every step, and gone back through with the back key', async ({ page }) => {
  await signIn(page);
  await expect(button(page, 'Back')).toBeHidden();

  const skipToTheEndAndBack = async (title: string) => {
    await expect(heading(page, title)).toBeVisible();
    await button(page, 'Skip').click();
    await expect(heading(page, settings)).toBeVisible();
    await expect(button(page, 'Skip')).toBeHidden();
    await page.goBack();
    await expect(heading(page, settings)).toBeHidden();
  };
  await section(page, 'Funds').click();
  await skipToTheEndAndBack(sections);
  await button(page, 'Next').click();
  await skipToTheEndAndBack(coins);
  await coin(page, 'Bitcoin').click();
  await button(page, 'Add 1 coins').click();
  await skipToTheEndAndBack(notifications);

  await page.goBack();
  await expect(heading(page, notifications)).toBeHidden();
  await expect(coin(page, 'Bitcoin')).toBeChecked();
  await button(page, 'Back').click();
  await expect(heading(page, coins)).toBeHidden();
  await expect(section(page, 'Funds')).toBeChecked();
  expect((await events(page)).filter((event) => !event.startsWith('Onboarding_'))).toEqual([
    ...['skip_categories_jump', 'skip_watchlist', 'skip_notifications'].flatMap((label) => [
      `Skip: ${label}`,
      'Navigation_Click: back',
    ]),
    'Navigation_Click: back',
    'Navigation_Click: back',
  ]);
});

test('puts the ticked coins into a first watchlist, and says when it could not', async ({ page }) => {
  await signIn(page);
  await button(page, 'Next').click();
  await expect(page.getByRole('button', { name: 'Add 0 coins' })).toBeDisabled();
  await coin(page, 'Bitcoin').click();
  await page.getByRole('tab', { name: 'Memes' }).click();
  await coin(page, 'Dogecoin').click();
  const search = page.getByPlaceholder('Search');
  await search.fill('nothing like it');
  await expect(page.getByText(/couldn't find any matches for not “nothing like it”/)).toBeVisible();
  await search.fill('solana');
  await coin(page, 'Solana').click();

  let isBroken = true;
  await page.route('**/v0/user/watchlist/*/addCoins', (route) =>
    isBroken
      ? route.fulfill({ status: 400, json: { statusCode: 400, message: 'Not now' } })
      : route.continue(),
  );
  await button(page, 'Add 3 coins').click();
  const alert = page.getByRole('alertdialog', { name: 'Error' });
  await expect(alert).toContainText('Not now');
  await page.goBack();
  await expect(alert).toBeHidden();

  isBroken = false;
  const saving = page.waitForRequest('**/addCoins');
  await button(page, 'Add 3 coins').click();
  expect((await saving).postDataJSON()).toEqual({ coinKeys: ['bitcoin', 'dogecoin', 'solana'] });
  await expect(place(page, '3 / 4')).toBeVisible();
});

test('leaves whoever has gone back while the coins were being saved', async ({ page }) => {
  await signIn(page);
  await button(page, 'Next').click();
  await coin(page, 'Bitcoin').click();
  let letGo = () => {};
  const isLate = new Promise<void>((resolve) => (letGo = resolve));
  await page.route('**/addCoins', (route) => isLate.then(() => route.continue()));
  const saved = page.waitForResponse('**/addCoins');
  await button(page, 'Add 1 coins').click();
  await button(page, 'Back').click();
  await expect(heading(page, coins)).toBeHidden();
  letGo();
  await saved;
  await page.waitForTimeout(500);
  await expect(place(page, '1 / 4')).toBeVisible();
});

test('goes on at once when notifications are allowed, there or in the system settings', async ({ page }) => {
  const allow = (isAllowed: boolean) =>
    page.evaluate((value) => {
      if (window.ovalixDevice) window.ovalixDevice.pushPermission = value;
    }, isAllowed);

  await button(page, 'Skip').click();
  await button(page, 'Next').click();
  await allow(true);
  await button(page, 'Enable Notifications').click();
  await expect(heading(page, settings)).toBeVisible();
  await button(page, 'Back').click();

  await allow(false);
  await button(page, 'Enable Notifications').click();
  await expect(heading(page, notifications)).toBeHidden();
  await allow(true);
  await comeBackFromOtherApp(page);
  await expect(heading(page, notifications)).toBeVisible();
  await expect(button(page, 'Next')).toBeVisible();
});

test('is followed by one nudge at a time on the home screen, each shown until closed', async ({ page }) => {
  await signIn(page);
  await button(page, 'Skip').click();
  await button(page, 'Finish').click();

  await expect(heading(page, 'Add Your Portfolio')).toBeVisible();
  await button(page, 'Add').click();
  await expect(page.getByRole('tab', { name: 'Portfolio' })).toHaveAttribute('aria-selected', 'true');
  await page.getByRole('tab', { name: 'Home' }).click();
  await button(page, 'Close').click();
  await expect(heading(page, 'Track Coins')).toBeVisible();

  await page.reload();
  await expect(heading(page, 'Track Coins')).toBeVisible();
  await button(page, 'Close').click();
  await expect(heading(page, 'Create Your First Alert')).toBeVisible();
  expect(await events(page)).toEqual([
    'Banner_View: watchlist_fill',
    'Banner_Close: close_watchlist_fill',
    'Banner_View: alert_create',
  ]);
  await button(page, 'Close').click();
  await expect(heading(page, 'Create Your First Alert')).toBeHidden();
  const kept = await page.evaluate(() => localStorage.getItem('ONBOARDING_HOME_WIDGETS'));
  expect(kept).toBe('{"portfolio":true,"watchlist":true,"priceAlerts":true}');
});

test('texts follow the text size of the browser once that is switched on', async ({ page }) => {
  await page.addStyleTag({ content: ':root { font-size: 20px }' });
  await button(page, 'Skip').click();
  await button(page, 'Skip').click();
  const title = heading(page, settings);
  await expect(title).toHaveCSS('font-size', '18px');
  await page.getByRole('switch', { name: 'Font Scale' }).click();
  await expect(title).toHaveCSS('font-size', '22.5px');
});

test('opens the terms of service', async ({ page }) => {
  await page.getByRole('link', { name: 'Terms of Service' }).click();
  const opened = await page.evaluate(() => window.ovalixDevice?.openedUrls);
  expect(opened).toEqual([expect.stringMatching(/\/terms-and-conditions\/\?/)]);
});
