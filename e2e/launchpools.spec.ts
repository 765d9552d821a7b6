import { openApp } from './openApp';
import { expect, test, type Page } from './test';

// Where the day of a sale has not begun yet when it begins by the UTC calendar.
test.use({ timezoneId: 'America/New_York' });

const shown = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true });
const tab = (page: Page, name: string | RegExp) => page.getByRole('tab', { name, exact: true }).last();
const search = (page: Page) => page.getByRole('textbox', { name: 'Search' }).filter({ visible: true }).last();
const cards = (page: Page) => page.getByRole('button', { name: /Rari Score/ }).filter({ visible: true });

async function openList(page: Page, name: 'Launchpools' | 'Node Sales') {
  await openApp(page);
  await page.getByRole('button', { name: 'Explore' }).click();
  await page.getByRole('menuitem', { name: new RegExp(`^${name}`) }).click();
  await expect(cards(page).first()).toBeVisible();
}

test('a search finds a past launchpool, whose coin tells the same, and back leads to the same place', async ({
  page,
}) => {
  await openList(page, 'Launchpools');
  await expect(cards(page).first()).toContainText('Allocation');
  await tab(page, 'Past').click();
  await expect(cards(page).first()).toContainText('ATH.Reward');

  await search(page).fill('GA');
  await expect(shown(page, 'Morrix Games')).toBeVisible();
  for (const name of await cards(page).allTextContents()) expect(name.toLowerCase()).toContain('ga');
  const card = cards(page).nth(3);
  const [, day = ''] = (await card.textContent())?.match(/Ended\s(\d+\s\w+\s\d{4})/) ?? [];
  expect(day).not.toBe('');
  await card.click();
  await expect(tab(page, /^(Token Sale|Fundraising)$/)).toHaveAttribute('aria-selected', 'true');
  await expect(shown(page, day).first()).toBeVisible();

  await page.getByRole('button', { name: 'Back' }).last().click();
  await expect(card).toContainText(day);
  await expect(search(page)).toHaveValue('GA');
});

test('a search that finds no name asks for nothing, and one without names says that it failed', async ({
  page,
}) => {
  const isNames = /node-sale\/names/;
  await page.route(isNames, (route) => route.abort());
  const tables: string[] = [];
  page.on('request', (request) => {
    if (request.url().includes('node-sale/table')) tables.push(request.postData() ?? '');
  });
  await openList(page, 'Node Sales');
  await search(page).fill('zzz');
  await expect(shown(page, 'Oh, something went wrong')).toBeVisible();
  expect(await cards(page).count()).toBe(0);

  await page.unroute(isNames);
  await shown(page, 'Try again').click();
  await expect(shown(page, "Sorry, we couldn't find any matches for not “zzz”")).toBeVisible();
  expect(tables).toHaveLength(1);

  await search(page).fill('');
  await expect(cards(page).first()).toContainText('Node Price');
});
