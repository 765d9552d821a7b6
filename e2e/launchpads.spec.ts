import { openApp } from './openApp';
import { expect, test, type Page } from './test';

// Where the day of a sale has not begun yet when it begins by the UTC calendar.
test.use({ timezoneId: 'America/New_York' });

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last();
const tab = (page: Page, name: RegExp) => page.getByRole('tab', { name }).last();
const text = (page: Page, content: string | RegExp) => page.getByText(content).filter({ visible: true });
const sales = (page: Page) => page.getByRole('button', { name: /Date \d/ });

async function goBack(page: Page) {
  await page.getByRole('button', { name: 'Back', exact: true }).last().click();
  // Another tap sooner than this belongs to a double tap.
  await page.waitForTimeout(350);
}

async function openLaunchpads(page: Page) {
  await openApp(page);
  await page.getByRole('button', { name: 'Explore' }).click();
  await page.getByRole('menuitem', { name: /^Launchpads/ }).click();
}

async function openLaunchpad(page: Page, name: string) {
  await openLaunchpads(page);
  await button(page, new RegExp(`${name}.*Current ROI`)).click();
}

/** What the service is asked for from now on. */
function listen(page: Page, path: string) {
  const asked: string[] = [];
  page.on('request', (request) => request.url().includes(path) && asked.push(request.url()));
  return asked;
}

test('past sales are filtered and sorted, and stay in place while one of their coins is looked at', async ({
  page,
}) => {
  await openLaunchpad(page, 'Sproutpad');
  await expect(tab(page, /^Past, new/)).toBeVisible();
  await tab(page, /^Past/).click();
  await expect(tab(page, /^Past$/)).toBeVisible();
  await expect(sales(page).first()).toBeVisible();

  const matches = listen(page, 'coins/filters2');
  await button(page, 'Filter').click();
  await page.getByRole('radio', { name: 'ATH ROI' }).click();
  await page.getByRole('radio', { name: 'ATH ROI, ascending' }).click();
  await button(page, 'Categories').click();
  await page.getByRole('checkbox', { name: 'Gaming' }).click();
  await page.getByRole('checkbox', { name: 'Infrastructure' }).click();
  await goBack(page);
  await expect(button(page, 'Categories 2')).toBeVisible();
  expect(matches).toEqual([]);
  await goBack(page);

  await expect(page.getByTestId('filter-dot').last()).toBeVisible();
  await expect(sales(page).first()).toContainText(/# (Gaming|Infrastructure)/);
  expect(matches).toHaveLength(1);
  const cards = await sales(page).allInnerTexts();
  const returns = cards.map((card) => parseFloat(card.replace(/.*ATH ROI\s*/s, '')));
  expect(returns.length).toBeGreaterThan(3);
  expect(returns).toEqual([...returns].sort((a, b) => b - a));

  await page.mouse.move(200, 600);
  await page.mouse.wheel(0, 1200);
  await expect(sales(page).first()).not.toBeInViewport();
  const seen = sales(page).nth(5);
  await seen.scrollIntoViewIfNeeded();
  // The page comes to rest.
  await page.waitForTimeout(500);
  const sale = page.getByRole('button', { name: (await seen.innerText()).replace(/\s+/g, ' ') });
  const place = await sale.boundingBox();
  const [, date = '', month = ''] = (await seen.innerText()).match(/Date\s*(\d+)\s(\w+)/) ?? [];
  await sale.click();
  await expect(text(page, 'Tokenomics').first()).toBeVisible();
  await expect(text(page, new RegExp(`- ${date} ${month} `)).first()).toBeVisible();

  // The coin's own page leads to the launchpad, too.
  await button(page, /Platform.*Sproutpad/).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Sproutpad' }).click();
  // What was there at the last visit is no news.
  await expect(tab(page, /^Active$/)).toBeVisible();
  await goBack(page);
  await goBack(page);
  await expect(sale).toBeInViewport();
  expect(await sale.boundingBox()).toEqual(place);
});

test('the launchpads follow their form when it is left, with one request', async ({ page }) => {
  await openLaunchpads(page);
  await expect(button(page, /Seedline.*Current ROI/)).toBeVisible();
  const lists = listen(page, 'ido-platforms/list');

  // The second tap opens none of the form's rows.
  await button(page, 'Filter').dblclick();
  await page.getByRole('radio', { name: 'Total IDOs' }).click();
  await button(page, 'Blockchain').click();
  await page.getByRole('checkbox', { name: 'Polygon' }).click();
  await goBack(page);
  await button(page, 'Entry').click();
  await page.getByRole('textbox', { name: 'To', exact: true }).fill('50');
  await goBack(page);
  expect(lists).toEqual([]);
  await goBack(page);
  await expect(page.getByTestId('filter-dot')).toBeVisible();
  await expect(button(page, /Current ROI/)).toBeVisible();
  expect(lists).toEqual([expect.stringMatching(/enterPriceTo=50&orTokenPlatforms=polygon$/)]);

  const search = page.getByPlaceholder('Search').last();
  await search.fill('nobody');
  await expect(text(page, 'Not found. Change filters.')).toBeVisible();
  await search.fill('');
  await expect(button(page, /Current ROI/)).toBeVisible();
  await expect(search).toBeInViewport({ ratio: 1 });

  await page.getByRole('button', { name: '1 year' }).click();
  await page.getByRole('radio', { name: '3 months' }).click();
  await expect.poll(() => lists.length).toBe(2);
  expect(lists[1]).toContain('period=3M');
});

test('one more try brings all that had failed on the screen', async ({ page }) => {
  const path = '**/ido-platforms/**';
  await page.route(path, (route) =>
    route.fulfill({ contentType: 'text/html', body: '<p>Please log in</p>' }),
  );
  await openLaunchpads(page);
  const again = page.getByRole('button', { name: 'Try again' });
  await expect(again).toHaveCount(4);
  await page.unroute(path);
  await again.last().click();
  await expect(button(page, /Sproutpad.*Current ROI/)).toBeVisible();
  await expect(again).toHaveCount(0);
});

test('a launchpad that fails says so in each tab, and comes when it is asked for again', async ({ page }) => {
  const path = '**/ido-platforms/by-key/*';
  await page.route(path, (route) => route.fulfill({ status: 500 }));
  await openLaunchpad(page, 'Sproutpad');
  await expect(button(page, 'Try again')).toBeVisible();
  await tab(page, /^Active/).click();
  await expect(text(page, /^Currently, there are no/)).toHaveCount(0);
  await page.unroute(path);
  await button(page, 'Try again').click();
  await expect(page.getByRole('button', { name: /Till \d/ }).first()).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Sproutpad' }).last()).toBeVisible();
});
