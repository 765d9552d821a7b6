import { comeBackFromOtherApp } from './comeBackFromOtherApp';
import { openApp } from './openApp';
import { swipe } from './swipe';
import { expect, test, type APIRequestContext, type Page } from './test';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).last();
const checkbox = (page: Page, name: string) => page.getByRole('checkbox', { name, exact: true }).last();
const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true }).last();

const alert = {
  coinKey: 'bitcoin',
  alertType: 'PRICE_ABOVE',
  value1: 9_000_000,
  value2: null,
  currency: 'USD',
  deliveryMail: true,
};

/** Signs in as somebody new, with these alerts. */
async function signIn(page: Page, request: APIRequestContext, alerts: object[] = []) {
  const person = { access_token: `${crypto.randomUUID()}@ovalix.app` };
  const { token } = await (await request.post('/api/v0/auth/google-id', { data: person })).json();
  const headers = { authorization: `Bearer ${token}` };
  for (const data of alerts) await request.post('/api/v0/user/alerts', { headers, data });
  await page.addInitScript((session) => sessionStorage.setItem('ovalix.session', session), token);
  return async (path: string) => (await request.get(`/api/v0/${path}`, { headers })).json();
}

async function openAlerts(page: Page) {
  await page.getByRole('button', { name: 'Explore' }).click();
  await page.getByRole('menuitem', { name: /Alerts/ }).click();
}

test('an alert is made from a coin, delivered by push and the bot', async ({ page, request, context }) => {
  const read = await signIn(page, request);
  await openApp(page);
  await button(page, /Bitcoin/).click();
  await button(page, 'Price alert').click();
  await expect(page.getByRole('textbox', { name: 'Price moves Below' })).toHaveValue(/\d/);
  await button(page, 'Add Price Alert').click();
  await expect(page.getByRole('alertdialog')).toContainText('Select delivery methods');
  await button(page, 'Close').click();

  await checkbox(page, 'Push').click();
  await expect(page.getByRole('alertdialog')).toContainText('Please allow notification');
  await button(page, 'Cancel').click();
  await page.evaluate(() =>
    Object.assign(window.ovalixDevice ?? {}, { pushPermission: true, pushToken: 'phone' }),
  );
  await checkbox(page, 'Push').click();
  await expect(checkbox(page, 'Push')).toBeChecked();
  expect((await read('auth')).fcmTokens).toEqual(['phone']);

  await checkbox(page, 'Telegram Bot').click();
  const opening = context.waitForEvent('page');
  await button(page, 'Go To Ovalix Bot').click();
  const bot = await opening;
  await expect(bot.getByText('You are connected')).toBeVisible();
  await bot.close();
  await comeBackFromOtherApp(page);
  await expect(async () => {
    await checkbox(page, 'Telegram Bot').click({ timeout: 1000 });
    await expect(checkbox(page, 'Telegram Bot')).toBeChecked({ timeout: 500 });
  }).toPass();

  await button(page, /^Alert Type/).click();
  await page.getByRole('radio', { name: /^Price change %/ }).click();
  await page.getByRole('switch', { name: 'Repeating' }).click();
  await page.getByRole('textbox', { name: 'Price relative change (%)' }).fill('7,5');
  await page.getByPlaceholder('Notes').fill('Look again');
  await button(page, 'Add Price Alert').dblclick();
  await expect(page.getByText('Market Data').first()).toBeVisible();

  const { data } = await read('user/alerts');
  expect(data).toHaveLength(1);
  expect(data[0]).toMatchObject({
    coinKey: 'bitcoin',
    alertType: 'PRICE_CHANGE_REL',
    value1: 7.5,
    value2: null,
    deliveryFreq: 'RECURRING',
    comment: 'Look again',
    deliveryPush: true,
    deliveryTg: true,
    deliveryMail: false,
  });
});

test('the source, the pair and the coin change what is proposed', async ({ page, request }) => {
  const read = await signIn(page, request);
  await openApp(page);
  await openAlerts(page);
  await expect(heading(page, "You don't have any alerts yet")).toBeVisible();
  await button(page, 'Add Alert').click();
  await page.getByPlaceholder('Search').last().fill('eth');
  await button(page, 'ETH Ethereum').click();

  await button(page, /^Currency/).click();
  await page.getByRole('radio', { name: 'BTC' }).click();
  await button(page, 'Back').click();
  await expect(button(page, /^Currency BTC/)).toBeVisible();
  await button(page, /^Exchange/).click();
  await page.getByRole('radio').nth(1).click();
  await button(page, 'Back').click();
  await expect(button(page, /^Trading Pair ETH\//)).toBeVisible();
  await checkbox(page, 'Email').click();

  await page.getByText('Ethereum', { exact: true }).last().click();
  await page.getByPlaceholder('Search').last().fill('bitcoin');
  await button(page, 'BTC Bitcoin').click();
  await expect(button(page, 'Exchange Global Avg.')).toBeVisible();
  await expect(checkbox(page, 'Email')).toBeChecked();

  // It is saved all the same.
  await page.route('**/v0/user/alerts', async (route) => {
    if (route.request().method() !== 'POST') return route.continue();
    await route.fetch();
    await route.fulfill({ status: 500, body: 'oops' });
  });
  await button(page, 'Add Price Alert').click();
  await expect(page.getByRole('alertdialog')).toContainText('Server Error');
  await button(page, 'OK').click();
  await page.unroute('**/v0/user/alerts');
  await page.getByPlaceholder('Notes').fill('kept');
  await button(page, 'Add Price Alert').click();
  await expect(heading(page, 'Bitcoin')).toBeVisible();
  expect((await read('user/alerts')).data).toMatchObject([{ coinKey: 'bitcoin', comment: 'kept' }]);
});

test('alerts are switched, changed and deleted, and a failure is told', async ({ page, request }) => {
  const read = await signIn(page, request, [
    { ...alert, comment: 'old note' },
    { ...alert, coinKey: 'ethereum' },
  ]);
  let isBroken = true;
  await page.route('**/v0/user/alerts', (route) =>
    isBroken ? route.fulfill({ status: 500, body: 'oops' }) : route.continue(),
  );
  await openApp(page);
  await openAlerts(page);
  await expect(page.getByText('something went wrong')).toBeVisible();
  isBroken = false;
  await button(page, 'Try again').click();
  await expect(heading(page, 'Ethereum')).toBeVisible();
  await expect(page.getByRole('progressbar')).toHaveCount(0);

  await page.route('**/v0/user/alerts/*', (route) =>
    isBroken ? route.fulfill({ status: 400, json: { message: 'Not now' } }) : route.continue(),
  );
  isBroken = true;
  const first = page.getByRole('switch').first();
  await first.click();
  await expect(page.getByRole('alertdialog')).toContainText('Not now');
  await button(page, 'OK').click();
  await expect(first).toBeChecked();
  isBroken = false;
  await first.click();
  await expect.poll(async () => (await read('user/alerts')).data[1].isActive).toBe(false);

  await page.getByText('old note').click();
  await page.getByPlaceholder('Notes').fill('');
  await button(page, 'Save Changes').click();
  await expect(page.getByText('old note')).toBeHidden();
  // The list changed while the form covered it.
  await expect(page.getByRole('switch').last()).toBeInViewport({ ratio: 1 });
  expect((await read('user/alerts')).data[0].comment).toBeUndefined();

  await page.getByText('Price moves above').last().click();
  await button(page, 'Delete').click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Delete' }).click();
  await expect(heading(page, 'Bitcoin')).toBeHidden();
  expect((await read('user/alerts')).data).toHaveLength(1);
});

test('an alert that was swiped open stays so when the reply comes', async ({ page, request }) => {
  await signIn(page, request, [alert]);
  const isLoaded = page.waitForResponse('**/v0/user/alerts');
  await openApp(page);
  await isLoaded;
  let answer = () => {};
  const isAsked = new Promise<void>((resolve) => (answer = resolve));
  await page.route('**/v0/user/alerts', async (route) => {
    await isAsked;
    await route.continue();
  });
  await openAlerts(page);
  // A page that has just opened is shielded for a moment.
  await expect(async () => {
    const { y = 0 } = (await page.getByRole('switch').boundingBox()) ?? {};
    await swipe(page, { x: 250, y }, { x: 120, y });
    await expect(button(page, 'Delete')).toBeInViewport({ ratio: 1, timeout: 1000 });
  }).toPass();
  const reply = page.waitForResponse('**/v0/user/alerts');
  answer();
  await (await reply).finished();
  await page.waitForTimeout(500);
  await expect(button(page, 'Delete')).toBeInViewport({ ratio: 1 });
});

test('guests are invited', async ({ page }) => {
  await openApp(page);
  await button(page, /Bitcoin/).click();
  await button(page, 'Price alert').click();
  await expect(
    heading(page, 'To create or manage notifications, please sign up or log in to your account'),
  ).toBeVisible();
  await button(page, 'Close').click();
  await expect(page.getByText('Market Data').first()).toBeVisible();
});

test('notifications are saved when their page or the app is left, and the market ones at once', async ({
  page,
  request,
}) => {
  const read = await signIn(page, request);
  await openApp(page, { device: { pushPermission: true } });
  await openAlerts(page);
  await button(page, 'Settings').click();

  await button(page, /^Portfolio Notifications/).click();
  await page.getByRole('switch', { name: 'Transaction alerts' }).click();
  await button(page, 'Sound Default').click();
  await page.getByRole('radio', { name: 'Sound 5' }).click();
  expect(await page.evaluate(() => window.ovalixDevice?.sounds)).toEqual(['notificationsound6.mp3']);
  await button(page, 'Back').click();
  await expect(button(page, 'Sound Sound 5')).toBeVisible();
  // A second "Back" right after the first one counts as a double tap.
  await expect(async () => {
    await button(page, 'Back').click();
    await expect(heading(page, 'Notification settings')).toBeVisible({ timeout: 500 });
  }).toPass();

  // The old settings are not read before the new ones are there.
  await button(page, /^Watchlist Notifications/).click();
  await page.getByRole('switch', { name: 'Token unlock notification' }).click();
  await comeBackFromOtherApp(page);
  await expect
    .poll(() => read('user/settings/notifications'))
    .toMatchObject({
      enableTransactionNotifications: true,
      transactionNotificationsRingtone: 'notificationsound6.mp3',
      vestingUnlockFromWatchlist: true,
    });
  await button(page, 'Back').click();

  await button(page, /^Market Notifications/).click();
  const index = page.getByRole('switch', { name: 'Altcoin Index' });
  await expect(index).toBeChecked();
  await index.click();
  await expect.poll(() => page.evaluate(() => window.ovalixDevice?.topics)).not.toContain('altcoin_index');
  await page.evaluate(() => window.ovalixDevice && (window.ovalixDevice.pushPermission = false));
  await comeBackFromOtherApp(page);
  await expect(button(page, 'Open Settings App')).toBeVisible();
});

test('notifications are saved though the connection drops just as their page closes', async ({
  page,
  request,
  context,
}) => {
  const read = await signIn(page, request);
  await openApp(page, { device: { pushPermission: true } });
  await openAlerts(page);
  await button(page, 'Settings').click();
  for (const [row, name] of [
    [/^Portfolio Notifications/, 'Transaction alerts'],
    [/^Watchlist Notifications/, 'Token unlock notification'],
    [/^Earn Hub Notifications/, 'Daily rewards'],
  ] as const) {
    await button(page, row).click();
    await page.getByRole('switch', { name }).click();
    await context.setOffline(true);
    await button(page, 'Back').click();
    await expect(heading(page, 'Notification settings')).toBeVisible();
    await context.setOffline(false);
  }
  await expect
    .poll(() => read('user/settings/notifications'))
    .toMatchObject({ enableTransactionNotifications: true, vestingUnlockFromWatchlist: true });
  await expect
    .poll(() => read('user/settings/notifications/gamification'))
    .toMatchObject({ enableNotifyDaily: true });
});
