import { comeBackFromOtherApp } from './comeBackFromOtherApp';
import { openApp } from './openApp';
import { expect, test, type APIRequestContext, type Page, type Route } from './test';

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).last();
const field = (page: Page, name: string) =>
  page.getByLabel(name, { exact: true }).filter({ visible: true }).last();
const message = (page: Page) => page.getByRole('alertdialog');
/** A page of somebody else's, inside the app. */
const outside = (page: Page) => page.frameLocator('iframe');
/** Presses what ends a visit there. A browser ignores what is pressed on such a page while it glides in. */
const leaveBy = async (page: Page, name: string) => {
  const way = outside(page).getByRole('button', { name });
  await way.waitFor();
  await expect(async () => {
    if (await way.isVisible()) await way.click();
    await expect(page.locator('iframe')).toBeHidden({ timeout: 1000 });
  }).toPass();
};

const newAddress = () => `${crypto.randomUUID()}@example.com`;
const PASSWORD = 'correct horse';

/** Makes an account with a password, as the sign-up does. */
async function register(request: APIRequestContext) {
  const email = newAddress();
  const recaptchaToken = await (await request.post('/captcha/token')).text();
  await request.post('/api/v0/auth/register', { data: { email, password: PASSWORD, recaptchaToken } });
  return email;
}

async function signIn(page: Page, email: string, password = PASSWORD) {
  await field(page, 'Email').fill(email);
  await field(page, 'Password').fill(password);
  await field(page, 'Password').press('Enter');
}

/** Opens the app and signs in from the menu, where the account is listed then. */
async function openSignedIn(page: Page, email: string, password?: string) {
  await openApp(page);
  await button(page, 'Menu').click();
  await button(page, 'Log In').click();
  await signIn(page, email, password);
}

/** How often the service was asked. */
function count(page: Page, path: RegExp) {
  const asked: string[] = [];
  page.on('request', (request) => {
    if (request.method() === 'POST' && path.test(request.url())) asked.push(request.url());
  });
  return () => asked.length;
}

test('an account made from the watchlist leads back to it, signed in', async ({ page }) => {
  const signIns = count(page, /auth\/password$/);
  await openApp(page, { tab: 'TABS_WATCHLIST' });
  await button(page, 'Create an Account').click();
  await signIn(page, 'anna@mail', 'short');
  await expect(page.getByText('Enter a valid email address')).toBeVisible();
  const email = newAddress();
  await signIn(page, `${email} `, 'short');
  await expect(page.getByText('Use 8 or more characters')).toBeVisible();
  await expect(field(page, 'Email')).toHaveValue(email);
  await signIn(page, email);
  await outside(page).getByRole('checkbox').click();
  await expect(message(page)).toContainText('Please verify your email');
  await button(page, 'Ok').click();

  await expect(field(page, 'Email')).toHaveValue(email);
  await field(page, 'Password').fill('something else');
  await field(page, 'Password').press('Enter');
  await expect(message(page)).toContainText('Wrong e-mail or password');
  await message(page).getByRole('button').click();
  await expect(field(page, 'Email')).toHaveValue(email);
  await field(page, 'Password').fill(PASSWORD);
  await expect(button(page, 'Log In')).toBeEnabled();
  await field(page, 'Password').press('Enter');
  // The field may have gone by now.
  await page.keyboard.press('Enter');

  await expect(field(page, 'Password')).toBeHidden();
  await expect(page.getByRole('tab', { name: 'Watchlist' })).toHaveAttribute('aria-selected', 'true');
  await expect(page.getByText('Track your favorite coins')).toBeHidden();
  expect(signIns()).toBe(2);
});

test('on the first run, an X account without an e-mail address gets one', async ({ page }) => {
  await page.goto('/');
  await button(page, 'Twitter').click();
  await leaveBy(page, 'Cancel');
  await expect(button(page, 'Continue with Email')).toBeVisible();

  const email = newAddress();
  const confirmAddress = async () => {
    await button(page, 'Twitter').click();
    await leaveBy(page, 'Authorize');
    await field(page, 'Email').fill(email);
    await field(page, 'Email').press('Enter');
    await field(page, 'Code').fill('12345');
  };
  await confirmAddress();
  // The last reply gets lost. X's consent is used up then, and only a new one helps.
  const loseReply = async (route: Route) => {
    await route.fetch();
    await route.abort();
  };
  await page.route('**/auth/twitter-authorize', loseReply, { times: 1 });
  for (const told of ["can't be reached", 'X does not know this sign-in any more']) {
    await field(page, 'Code').press('Enter');
    await expect(message(page)).toContainText(told);
    await message(page).getByRole('button').click();
  }
  await expect(field(page, 'Code')).toBeHidden();

  await confirmAddress();
  await field(page, 'Code').press('Enter');
  await expect(page.getByText('Choose what you want to track')).toBeVisible();
  await expect(field(page, 'Code')).toBeHidden();
});

test('what is chosen in the settings holds, and a sign-out leaves nothing of the person', async ({
  page,
  request,
}) => {
  const email = await register(request);
  await openSignedIn(page, email);
  await expect(page.getByText(email)).toBeVisible();

  await button(page, /^Main Currency/).click();
  await page.getByRole('radio', { name: /EUR/ }).click();
  await page.getByRole('tab', { name: 'Crypto' }).click();
  // A press counts once the prices of all coins have come.
  await expect(async () => {
    await page.getByRole('radio', { name: /ETH/ }).click();
    await expect(page.getByRole('radio', { name: /ETH/ })).toBeChecked({ timeout: 500 });
  }).toPass();
  await button(page, 'Back').click();
  await button(page, /^Default Landing/).click();
  // The second tap falls on what stands there in the settings, and presses nothing.
  await page.getByRole('radio', { name: 'Portfolio' }).dblclick();
  await button(page, /^Language/).click();
  await page.getByRole('radio', { name: 'Русский' }).click();
  await button(page, 'Назад').click();
  await expect(button(page, /EUR \/ ETH/)).toBeVisible();
  await button(page, 'Удалить аккаунт').click();
  await button(page, 'Cancel').dblclick();
  await button(page, 'Выйти').click();
  await expect(button(page, 'Войти')).toBeVisible();

  await page.reload();
  await expect(page.getByRole('tab', { name: 'Портфель' })).toHaveAttribute('aria-selected', 'true');
  const kept = await page.evaluate(() => JSON.stringify([{ ...localStorage }, { ...sessionStorage }]));
  expect(kept).not.toContain(email);
  expect(kept).not.toContain('ovalix.session');
});

for (const [role, tools] of [
  ['demo', 0],
  ['translator', 1],
  ['developer', 6],
] as const)
  test(`${role}: ${tools} tools in the developer menu`, async ({ page }) => {
    await openSignedIn(page, `${role}@ovalix.app`, 'ovalix-demo');
    await expect(button(page, 'Log Out')).toBeVisible();
    const menu = page.getByRole('switch', { name: 'DEV Menu' });
    await expect(menu).toHaveCount(tools ? 1 : 0);
    if (!tools) return;

    await menu.click();
    await button(page, 'DEV').click();
    await expect(button(page, 'Refresh Locales')).toBeVisible();
    const names = /^(Refresh Locales|PROD API|Network Logger|Alert .+)$/;
    await expect(page.getByRole('button', { name: names })).toHaveCount(tools);
    if (tools === 1) return;

    const askedForTexts = () => page.waitForRequest(/mobile\/v1\/locale/);
    await Promise.all([askedForTexts(), button(page, 'PROD API').click()]);
    const [request] = await Promise.all([askedForTexts(), button(page, 'Refresh Locales').click()]);
    expect(request.url()).toContain('/tstapi/');
  });

test('a browser is signed in by its code, and a double press answers once', async ({ page, request }) => {
  const answers = count(page, /auth\/qr-code/);
  await openSignedIn(page, await register(request));
  await button(page, 'Scan QR-Code').click();
  const code = `ovalix-${crypto.randomUUID()}`;
  await expect(async () => {
    await page.evaluate((shown) => window.ovalixDevice?.showCode?.(shown), code);
    await expect(page.getByText('Germany')).toBeVisible({ timeout: 1000 });
  }).toPass();
  await button(page, 'Authorize').dblclick();
  await expect(button(page, 'Log Out')).toBeVisible();
  expect(answers()).toBe(1);
});

test('a session that ends leaves the open screens to its owner alone', async ({ page, request }) => {
  const [owner, other] = [await register(request), await register(request)];
  const endSession = async () => {
    const password = { data: { email: owner, password: PASSWORD } };
    const { token } = await (await request.post('/api/v0/auth/password', password)).json();
    await request.post('/api/v0/auth/password/change', {
      headers: { authorization: `Bearer ${token}` },
      data: { oldPassword: PASSWORD, newPassword: PASSWORD },
    });
  };
  await openSignedIn(page, owner);
  await button(page, 'Change Password').click();
  await field(page, 'Current Password').fill(PASSWORD);
  await field(page, 'New Password').fill('another horse');
  await field(page, 'Confirm New Password').fill('another horse');

  for (const email of [owner, other]) {
    await endSession();
    await button(page, 'Update Password').click();
    await expect(message(page)).toContainText('You have been signed out');
    await message(page).getByRole('button', { name: 'Sign In' }).click();
    await signIn(page, email);
    await expect(field(page, 'Email')).toBeHidden();
    await expect(field(page, 'Current Password')).toHaveCount(email === owner ? 1 : 0);
  }
  await expect(button(page, 'Menu')).toBeVisible();
});

test('an account that was out of reach at the start is known once somebody comes back', async ({
  page,
  request,
}) => {
  const email = await register(request);
  await openSignedIn(page, email);
  await expect(page.getByText(email)).toBeVisible();

  const account = '**/v0/auth?*';
  await page.route(account, (route) => route.abort());
  const failed = page.waitForEvent('requestfailed', (asked) => asked.url().includes('/v0/auth?'));
  await page.reload();
  await failed;
  await button(page, 'Menu').click();
  await expect(button(page, 'Log Out')).toBeVisible();
  await page.unroute(account);
  await comeBackFromOtherApp(page);
  await expect(page.getByText(email)).toBeVisible();
});

test('a report that fails is still there to be sent again', async ({ page }) => {
  await openApp(page);
  await button(page, 'Menu').click();
  await button(page, 'Report Bug').click();
  await button(page, /^Subject/).click();
  await page.getByRole('radio', { name: 'Bug', exact: true }).click();
  await field(page, 'Describe an issue').fill('Nothing moves');
  await page.route('**/feedback/issues', (route) => route.abort(), { times: 1 });
  await button(page, 'Send Report').click();
  await expect(message(page)).toContainText("can't be reached");
  await message(page).getByRole('button').click();
  await expect(field(page, 'Describe an issue')).toHaveValue('Nothing moves');
  await button(page, 'Send Report').click();
  await expect(button(page, 'Report Bug')).toBeVisible();
});
