import { DropHuntingActivityStatusIcon } from '../src/core/enums/dropHunting';
import { openApp } from './openApp';
import { expect, test, type Page } from './test';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last();
const box = (page: Page, name: string | RegExp) => page.getByRole('checkbox', { name }).last();
/** Every activity tells who has paid for its project. */
const activities = (page: Page) => page.getByText('Investors', { exact: true }).filter({ visible: true });

async function goBack(page: Page) {
  await button(page, /^Back$/).click();
  // Another tap sooner than this belongs to a double tap.
  await page.waitForTimeout(350);
}

async function explore(page: Page) {
  await openApp(page);
  await page.getByRole('button', { name: 'Explore' }).click();
  await page.getByRole('menuitem', { name: /^Drop Hunting/ }).click();
  await expect(activities(page).first()).toBeVisible();
}

async function signIn(page: Page) {
  const account = { email: 'demo@ovalix.app', password: 'ovalix-demo' };
  const { token } = await (await page.request.post('/api/v0/auth/password', { data: account })).json();
  await page.addInitScript((session) => sessionStorage.setItem('ovalix.session', session), token);
}

test('somebody finds an activity by its filter, likes it, reads a task and comes back', async ({ page }) => {
  await signIn(page);
  await explore(page);
  await button(page, 'Filter').click();
  await button(page, 'Task type').click();
  await box(page, 'Staking').click();
  await goBack(page);
  await button(page, /^Status/).click();
  await box(page, 'Potential').click();
  await goBack(page);

  const list = page.waitForRequest(/activities\/table\?/);
  await goBack(page);
  const asked = new URL((await list).url()).searchParams;
  expect([asked.get('activityTypesAny'), asked.get('statuses')]).toEqual(['staking', 'POTENTIAL']);
  await page.getByText('Potential').filter({ visible: true }).nth(0).click();

  // The votes of the account are there once its button can be taken back.
  const like = box(page, 'Like');
  const number = page.locator('[aria-live=polite]').filter({ visible: true });
  await expect(like).toBeVisible();
  const before = Number(await number.innerText());
  const votes: unknown[] = [];
  await page.route('**/votes', async (route) => {
    votes.push(route.request().postDataJSON());
    await new Promise((resolve) => setTimeout(resolve, 500));
    await route.continue();
  });
  await like.dblclick();
  await expect(like).toBeChecked();
  await expect(number).toHaveText(String(before + 1));
  expect(votes).toEqual([{ rating: 1 }]);

  const staking = box(page, 'Staking');
  await staking.click();
  await page.getByRole('button', { name: /^Stake for a month/ }).click();
  const sheet = page.getByRole('dialog');
  await expect(sheet).toContainText('Choose a validator');
  await page.context().route(/\.example\//, (route) => route.fulfill({ body: 'The site of the project' }));
  const [site] = await Promise.all([
    page.waitForEvent('popup'),
    sheet.getByRole('button', { name: 'Stake', exact: true }).click(),
  ]);
  expect(site.url()).toMatch(/staking/);
  await site.close();
  await sheet.getByRole('button', { name: 'Close' }).click();
  await expect(sheet).toHaveCount(0);

  await like.click();
  await expect(number).toHaveText(String(before));
  await goBack(page);
  await expect(activities(page).first()).toBeVisible();
});

test('a counter shows what it counts, and a search that finds nobody asks nobody', async ({ page }) => {
  await explore(page);
  const counter = box(page, /Award confirm/);
  const list = page.waitForResponse(/activities\/table\?.*statuses=CONFIRMED/);
  await counter.click();
  const { count } = await (await list).json();
  await expect(counter).toHaveAccessibleName(new RegExp(`${count}$`));
  await expect(counter).toBeChecked();

  const asked: string[] = [];
  page.on('request', (request) => asked.push(request.url()));
  await page.getByPlaceholder('Search').fill('no such coin');
  await expect(page.getByText('Not found. Change filters.')).toBeVisible();
  expect(asked.filter((url) => url.includes('activities/table'))).toEqual([]);

  await page.getByPlaceholder('Search').fill('arbitrum');
  await counter.click();
  await expect(page.getByText('Arbitrum').first()).toBeVisible();
});

test('what could not be loaded says so, and comes with another try', async ({ page }) => {
  let isDown = true;
  await page.route('**/drop-hunting/**', (route) =>
    isDown ? route.fulfill({ status: 500 }) : route.continue(),
  );
  await openApp(page, {
    device: { initialPush: { data: { type: 'dropHuntingDetail', activityKey: 'starknet-activity' } } },
  });
  await expect(button(page, 'Try again')).toBeVisible();
  isDown = false;
  await button(page, 'Try again').click();
  await expect(page.getByRole('heading', { name: 'Starknet' })).toBeVisible();
  await expect(page.getByText('Reward type')).toBeVisible();
});

test('the kinds of tasks that could not be loaded come with another try', async ({ page }) => {
  await page.route('**/table/filters?**', (route) => route.fulfill({ status: 500 }));
  await explore(page);
  await button(page, 'Task type').click();
  await page.unroute('**/table/filters?**');
  const sheet = page.getByRole('dialog');
  await sheet.getByRole('button', { name: 'Try again' }).click();
  await expect(sheet.getByText(/^Staking/)).toBeVisible();
});

test('the coin of a card stands on its page before anything has come', async ({ page }) => {
  const list = page.waitForResponse(/activities\/table\?/);
  await explore(page);
  const { data } = await (await list).json();
  const { name } = data[0].coin;
  await page.route('**/api/**', () => {});
  await page.getByText(name, { exact: true }).filter({ visible: true }).last().click();
  await expect(page.getByRole('heading', { name })).toBeVisible();
});

test('the sign of every state has a face, also where the system has none', async ({ page }) => {
  await explore(page);
  const faces = await page.evaluate(
    (signs) =>
      Promise.all(
        signs.map(async (sign) => (await document.fonts.load('1em SFProTextRegular', sign)).length),
      ),
    Object.values(DropHuntingActivityStatusIcon),
  );
  expect(faces).toEqual([1, 1, 1, 1, 1, 1]);
});

test.describe('in Moscow', () => {
  test.use({ timezoneId: 'Europe/Moscow' });

  test('a reward has the same day on its card and on its page', async ({ page }) => {
    const reward = { distributeDate: '2040-03-04T22:30:00Z', distributeDateDisplay: 'DATE' };
    await page.route('**/widgets/next-rewards', (route) =>
      route.fulfill({ json: [{ ...reward, key: 'starknet-activity', coin: { name: 'Starknet' } }] }),
    );
    await page.route('**/activities/starknet-activity?*', (route) =>
      route.fulfill({ json: { ...reward, status: 'SNAPSHOT' } }),
    );
    await explore(page);
    await page.getByText('05 Mar 2040').click();
    await expect(page.getByText('05 March 2040')).toBeVisible();
  });
});
