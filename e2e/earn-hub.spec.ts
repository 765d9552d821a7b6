import { openApp } from './openApp';
import { expect, test, type APIRequestContext, type Page } from './test';

const DAY = 24 * 60 * 60 * 1000;

const text = (page: Page, content: string | RegExp) => page.getByText(content).filter({ visible: true });
const thumb = (page: Page) => page.getByRole('slider', { name: 'Drag to the marked place' });
const picture = (page: Page) => page.locator('img[src*="/daily/challenge/"]');

/** Opens the hub as the reminder of the day does. */
const openHub = (page: Page) =>
  openApp(page, { device: { initialPush: { data: { type: 'gamificationDaily' } } } });

/** Signs in somebody who owns nothing yet. */
async function signIn(page: Page, request: APIRequestContext) {
  const email = `${crypto.randomUUID()}@example.com`;
  const { token } = await (
    await request.post('/api/v0/auth/google-id', { data: { access_token: email } })
  ).json();
  await page.addInitScript((session) => sessionStorage.setItem('ovalix.session', session), token);
  return email;
}

/** Drags the thumb onto the ring of the picture, or beside it. */
async function slide(page: Page, beside = 0) {
  await expect(thumb(page)).toHaveAttribute('aria-busy', 'false');
  const drawn = await (await page.request.get((await picture(page).getAttribute('src')) ?? '')).text();
  const ring = Number(drawn.match(/cx="(\d+)" cy="24" r="18"/)?.[1]);
  const from = await thumb(page).boundingBox();
  const to = await picture(page).boundingBox();
  if (!from || !to) throw new Error('The slider is out of sight');
  const y = from.y + from.height / 2;
  await page.mouse.move(from.x + from.width / 2, y);
  await page.mouse.down();
  await page.mouse.move(to.x + ring + beside, y, { steps: 8 });
  await page.mouse.up();
}

test('the bonus of a day buys a reward, whose code is copied, and the next day has another', async ({
  page,
  request,
  context,
}) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  const email = await signIn(page, request);
  await page.clock.install();
  await openHub(page);
  await thumb(page).click({ force: true });
  await slide(page, 40);
  await expect(text(page, /^2\/3 Attempts/)).toBeVisible();
  await page.clock.runFor(5000);

  // However slow the service is, a second press is no second claim.
  const claims: string[] = [];
  await page.route('**/daily/reward', async (route) => {
    claims.push(route.request().url());
    await new Promise((resolve) => setTimeout(resolve, 500));
    await route.continue();
  });
  await slide(page);
  await expect(thumb(page)).toHaveAttribute('aria-busy', 'true');
  await page.mouse.down();
  await page.mouse.up();
  const thanks = page.getByRole('dialog', { name: 'You earned 10 Spaceships!' });
  await expect(thanks).toContainText('Next Claim x15');
  await thanks.getByRole('button', { name: 'Close' }).click();
  await expect(text(page, '10 Spaceships successfully claimed')).toBeVisible();
  expect(claims).toHaveLength(1);

  await page.getByRole('tab', { name: 'Rewards', exact: true }).click();
  const shop = page.waitForEvent('popup');
  await page
    .getByRole('link', { name: /^Rocket stickers/ })
    .filter({ visible: true })
    .click();
  const site = await shop;
  await site.getByLabel(/^E-mail/).fill(email);
  await site.getByRole('button', { name: 'Get it' }).click();
  await expect(site.getByRole('status')).toContainText('It is yours');
  await site.close();

  await page.getByRole('tab', { name: 'My Rewards' }).click();
  await page
    .getByRole('button', { name: /^Rocket stickers/ })
    .filter({ visible: true })
    .click();
  await page.getByRole('button', { name: 'Check the Reward' }).click();
  // Nothing of the screens below hangs out, where it could be scrolled to.
  expect(await page.evaluate(() => document.body.scrollHeight <= innerHeight)).toBe(true);
  const code = page.getByRole('dialog', { name: 'Reward' }).getByRole('button', { name: /-/ });
  await code.click();
  await expect
    .poll(() => page.evaluate(() => navigator.clipboard.readText()))
    .toBe((await code.textContent())?.trim());
  await page.keyboard.press('Escape');
  await page.getByRole('button', { name: 'Back' }).last().click();

  await page.getByRole('tab', { name: 'Earn', exact: true }).click();
  await expect(text(page, 'To collect 15 Spaceships')).toBeVisible();
  const midnight = (Math.floor(Date.now() / DAY) + 1) * DAY;
  await page.clock.fastForward(midnight - Date.now() + 1000);
  await expect(thumb(page)).toBeVisible();
  await expect(text(page, 'x15')).toBeVisible();

  // A day without a claim breaks the chain, so that the page asks again.
  const asked = page.waitForRequest('**/gamification/daily');
  await page.clock.fastForward(DAY);
  await asked;
});

test('somebody without an account looks around in the whole hub', async ({ page }) => {
  const refused: string[] = [];
  page.on('response', (response) => {
    if (response.status() >= 400) refused.push(response.url());
  });
  await openHub(page);
  await expect(page.getByRole('button', { name: 'Sign up to get Spaceships' })).toBeVisible();
  await expect(page.getByRole('tab')).toHaveCount(2);
  await page.getByRole('tab', { name: 'Rewards', exact: true }).click();
  await page.getByRole('radio', { name: 'Unavailable' }).click();
  await expect(text(page, 'Supply: 18').last()).toBeInViewport();
  await expect(page.getByRole('radio', { name: 'Available', exact: true })).toHaveCount(0);
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
  expect(refused).toEqual([]);
});

test('a pull on one tab leaves the other with all rewards', async ({ page }) => {
  const places: (string | null)[] = [];
  page.on('request', (request) => {
    const { pathname, searchParams } = new URL(request.url());
    if (pathname.endsWith('/write-offs')) places.push(searchParams.get('skip'));
  });
  const scrollToEnd = async () => {
    places.length = 0;
    await page.getByRole('tab', { name: 'Rewards', exact: true }).click();
    await page.mouse.move(200, 500);
    await expect(async () => {
      await page.mouse.wheel(0, 5000);
      expect(places).toContain('24');
    }).toPass();
  };
  await openHub(page);
  await scrollToEnd();

  await page.getByRole('tab', { name: 'Earn', exact: true }).click();
  await expect(page.getByRole('button', { name: 'Sign up to get Spaceships' })).toBeInViewport();
  places.length = 0;
  await page.mouse.move(200, 250);
  await expect(async () => {
    await page.mouse.down();
    await page.mouse.move(200, 650, { steps: 10 });
    await page.mouse.up();
    expect(places).toContain('0');
  }).toPass();
  await scrollToEnd();
});

test('what the hub could not load is said once, and comes back whole with one tap', async ({
  page,
  request,
}) => {
  await signIn(page, request);
  await page.route('**/gamification/**', (route) => route.fulfill({ status: 500 }));
  await openHub(page);
  const again = page.getByRole('button', { name: 'Try again' }).filter({ visible: true });
  await expect(again).toHaveCount(1);
  await expect(page.getByRole('alertdialog')).toHaveCount(0);

  await page.unroute('**/gamification/**');
  // The picture was answered on another device meanwhile.
  await page.route('**/daily/challenge/*', (route) => route.fulfill({ status: 404 }));
  await again.click();
  await expect(text(page, 'Supply: 18').first()).toBeVisible();
  await expect(text(page, 'x10')).toBeVisible();
  await expect(again).toHaveCount(1);
  await page.unroute('**/daily/challenge/*');
  await again.click();
  await expect(picture(page)).toBeVisible();
  await expect(again).toHaveCount(0);
});
