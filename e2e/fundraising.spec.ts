import { openApp } from './openApp';
import { expect, test, type Page } from './test';

// Where it is still the day before when a day of the UTC calendar begins.
test.use({ timezoneId: 'America/New_York' });

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last();
const box = (page: Page, name: string) => page.getByRole('checkbox', { name, exact: true });
const cards = (page: Page) => page.getByRole('button', { name: /Date \d/ });

async function goBack(page: Page) {
  await button(page, 'Back').click();
  // Another tap sooner than this belongs to a double tap.
  await page.waitForTimeout(350);
}

async function explore(page: Page, area: RegExp) {
  await openApp(page);
  await page.getByRole('button', { name: 'Explore' }).click();
  await page.getByRole('menuitem', { name: area }).click();
  await expect(cards(page).first()).toBeVisible();
}

/** What the service is asked for from now on. */
function listen(page: Page, path: string) {
  const asked: unknown[] = [];
  page.on('request', (request) => {
    if (request.method() === 'POST' && request.url().endsWith(path)) asked.push(request.postDataJSON());
  });
  return asked;
}

test('a filtered round leads to its investor, to another coin of theirs, and back again', async ({
  page,
}) => {
  await explore(page, /^Funding Rounds/);
  const asked = listen(page, 'funding-rounds');
  await cards(page).first().hover();
  await page.mouse.wheel(0, 3000);

  await button(page, 'Filter').click();
  await button(page, /^Funding Stage/).click();
  await box(page, 'Series A').click();
  await goBack(page);
  await button(page, /^Announcement date/).click();
  await expect(page.getByRole('checkbox', { name: /^15 / }).last()).toHaveText('15');
  await goBack(page);
  await button(page, /^Lead Investors/).click();
  await page.getByPlaceholder('Search').last().fill('amberlight capital');
  await box(page, 'Amberlight Capital').click();
  await goBack(page);
  await page.getByRole('radio', { name: /^Raise/ }).click();
  await page.getByRole('radio', { name: /^Raise/ }).click();
  expect(asked).toEqual([]);
  await goBack(page);

  // The new list begins at its top, however far down the old one was.
  const first = cards(page).first();
  await expect(first).toBeInViewport();
  await expect(first).toContainText('Amberlight Capital');
  await expect(first).toContainText('Series A');
  expect(asked).toEqual([
    expect.objectContaining({
      sortingColumn: 'raise',
      sortingDirection: 'DESC',
      filters: { leads: { condition: 'or', data: ['amberlight-capital'] }, stage: ['SERIES A'] },
    }),
  ]);
  const round = await first.innerText();

  await first.click();
  await button(page, /^SERIES A/).click();
  await page
    .getByRole('dialog')
    .getByRole('button', { name: /^Amberlight Capital/ })
    .click();
  await page.getByRole('tab', { name: 'Portfolio' }).click();
  await button(page, /^TRX/).click();
  await expect(page.getByRole('tab', { name: 'Fundraising' }).last()).toBeVisible();

  await goBack(page);
  await expect(page.getByRole('tab', { name: 'Portfolio', selected: true })).toBeVisible();
  await goBack(page);
  await expect(button(page, /^SERIES A/)).toBeVisible();
  await goBack(page);
  await expect(first).toBeVisible();
  expect(await first.innerText()).toBe(round);
});

test('each list of token sales has its own order, and says whether nothing was found or nothing came', async ({
  page,
}) => {
  await explore(page, /^Token Sale/);
  await page.getByRole('tab', { name: 'Past' }).click();
  await expect(cards(page).last()).toContainText('ATH ROI');

  const asked = listen(page, 'round/past');
  await button(page, 'Filter').click();
  await page.getByRole('radio', { name: 'ROI', exact: true }).click();
  await goBack(page);
  await expect(cards(page).first()).toBeVisible();
  await expect
    .poll(() => asked)
    .toEqual([expect.objectContaining({ sortingColumn: 'roi', sortingDirection: 'DESC' })]);

  const search = page.getByRole('textbox').last();
  await search.fill('no such coin');
  await expect(page.getByText('Not found. Change filters.').last()).toBeVisible();

  await page.route('**/round/past/find*', (route) => route.fulfill({ status: 500, body: '{}' }));
  await search.fill('arb');
  const again = button(page, 'Try again');
  await expect(again).toBeVisible();
  await page.unroute('**/round/past/find*');
  await again.click();
  await expect(cards(page).first()).toContainText(/arb/i);
});

test("a fund's rounds come page by page, and a search stays among them", async ({ page }) => {
  await openApp(page);
  await page.getByRole('button', { name: 'Explore' }).click();
  await page.getByRole('menuitem', { name: /^Funds/ }).click();
  await button(page, /Amberlight Capital/).click();
  const asked = listen(page, 'funding-rounds');
  await page.getByRole('tab', { name: 'Funding Rounds' }).click();
  await expect(cards(page).first()).toBeVisible();

  const funds = { condition: 'or', data: ['amberlight-capital'] };
  await cards(page).last().hover();
  await expect(async () => {
    await page.mouse.wheel(0, 900);
    const latest = { sortingColumn: 'date', sortingDirection: 'DESC' };
    expect(asked).toContainEqual(
      expect.objectContaining({ ...latest, skip: 20, limit: 10, filters: { funds } }),
    );
  }).toPass();

  await page.mouse.wheel(0, -20_000);
  await page.getByPlaceholder('Search').last().fill('TRON');
  await expect(cards(page).first()).toContainText('TRON');
  expect(asked.at(-1)).toMatchObject({ skip: 0, filters: { funds, coins: ['tron'] } });
  await page.getByPlaceholder('Search').last().fill('   ');
  await expect(page.getByText(/couldn't find any matches/).last()).toBeVisible();
});

test('a next page that fails says so below the rounds, and comes with another try', async ({ page }) => {
  await explore(page, /^Funding Rounds/);
  const asked = listen(page, 'funding-rounds');
  await page.route('**/funding-rounds', (route) => route.fulfill({ status: 500, json: {} }));
  await cards(page).first().hover();
  const again = button(page, 'Try again');
  await expect(async () => {
    await page.mouse.wheel(0, 2000);
    await expect(again).toBeInViewport({ timeout: 300 });
  }).toPass();
  expect(await cards(page).count()).toBeGreaterThan(3);

  // The last turn of the wheel asks for the page once more, and is to fail like the others.
  await page.waitForTimeout(1000);
  await page.unroute('**/funding-rounds');
  await again.click();
  await expect(again).toBeHidden();
  expect(asked.at(-1)).toMatchObject({ skip: 50 });
});
