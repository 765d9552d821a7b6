import { openApp } from './openApp';
import { expect, test, type Page } from './test';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last();
const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });
const slider = (page: Page, name: string) => page.getByRole('slider', { name, exact: true });
const box = (page: Page, name: string) => page.getByRole('checkbox', { name, exact: true });
const coin = (page: Page, name: string) => page.getByText(name, { exact: true }).filter({ visible: true });
const openFilters = (page: Page) => button(page, 'Filter').click();

async function goBack(page: Page) {
  await button(page, 'Back').click();
  // Another tap sooner than this belongs to a double tap.
  await page.waitForTimeout(350);
}

async function openCoins(page: Page) {
  await openApp(page);
  await coin(page, 'Bitcoin').waitFor();
}

/** Opens the list of a filter's row, chooses from it and comes back. */
async function choose(page: Page, row: string, names: string[]) {
  await button(page, row).click();
  for (const name of names) {
    await page.getByPlaceholder('Search').fill(name.toUpperCase());
    await box(page, name).click();
  }
  await goBack(page);
}

test('the coins follow the categories, range and price change of their filter, until it is reset', async ({
  page,
}) => {
  await openCoins(page);

  await openFilters(page);
  await choose(page, 'Category', ['Stablecoin', 'Exchange Token']);
  await expect(button(page, 'Category 2')).toBeVisible();
  await button(page, 'Market Cap').click();
  await field(page, 'From').fill('5000000000');
  await slider(page, 'To').press('ArrowLeft');
  await expect(field(page, 'From')).toHaveValue('1B');
  await field(page, 'From').fill('5B');
  await button(page, 'Clear').click();
  await goBack(page);
  await expect(button(page, 'Market Cap $5B')).toBeVisible();
  await goBack(page);

  await expect(coin(page, 'Tether')).toBeVisible();
  await expect(coin(page, 'BNB').first()).toBeVisible();
  await expect(coin(page, 'Bitcoin')).toBeHidden();
  await expect(page.getByTestId('filter-dot')).toBeVisible();

  await openFilters(page);
  await button(page, 'Price Change USD').click();
  await box(page, '1Y').click();
  await field(page, '1Y, From').fill('-0,x5');
  await field(page, '1Y, To').fill('1');
  await goBack(page);
  await expect(button(page, 'Price Change USD 1')).toBeVisible();
  await goBack(page);
  await expect(coin(page, 'Tether')).toBeVisible();
  await expect(coin(page, 'BNB')).toHaveCount(0);

  await openFilters(page);
  await button(page, 'Reset').click();
  await goBack(page);
  await expect(coin(page, 'Bitcoin')).toBeVisible();
  await expect(page.getByTestId('filter-dot')).toBeHidden();
});

test('a filter that was only looked at loads nothing anew', async ({ page }) => {
  await openCoins(page);
  const asked: string[] = [];
  page.on('request', (request) => request.url().includes('v1/coins?') && asked.push(request.url()));

  await openFilters(page);
  await button(page, 'Volume').click();
  await expect(slider(page, 'From')).toHaveAttribute('aria-valuetext', '<100K');
  await page.goBack();
  await page.goBack();
  await expect(page.getByRole('heading', { name: 'Filters' })).toBeHidden();
  await expect(coin(page, 'Bitcoin')).toBeVisible();
  expect(asked).toEqual([]);
});

test('"all of" holds only while two or more are chosen', async ({ page }) => {
  await openCoins(page);
  await openFilters(page);
  await button(page, 'Tags (Sub-Categories)').click();
  const all = page.getByRole('radio', { name: 'And' });
  await expect(all).toBeDisabled();
  await box(page, 'Layer 1').click();
  await box(page, 'Proof of Stake').click();
  await all.click();
  await box(page, 'Layer 1').click();
  await expect(all).toBeDisabled();
  await box(page, 'Lending').click();
  await expect(page.getByRole('radio', { name: 'Or' })).toBeChecked();

  const asked = page.waitForRequest(/v1\/coins\?/);
  await goBack(page);
  await goBack(page);
  expect([...new URL((await asked).url()).searchParams.keys()]).toContain('orTagIds');
});

test('a range is drawn with the fingers, too', async ({ page }) => {
  await openCoins(page);
  await openFilters(page);
  await button(page, 'Market Cap').click();
  // A new screen takes no touch at first.
  await field(page, 'From').hover();
  const thumb = await slider(page, 'From').boundingBox();
  if (!thumb) throw new Error('The slider has no place');
  const y = thumb.y + thumb.height / 2;

  const drag = async (from: number, to: number) => {
    await page.mouse.move(from, y);
    await page.mouse.down();
    await page.mouse.move(to, y, { steps: 10 });
    await page.mouse.up();
  };

  await drag(thumb.x + 5, 195);
  await expect(field(page, 'From')).toHaveValue('100M');
  await page.touchscreen.tap(320, y);
  await expect(field(page, 'To')).toHaveValue('1B');
  await drag(320, 195);
  await expect(field(page, 'To')).toHaveValue('100M');
  await drag(195, 320);
  await expect(field(page, 'To')).toHaveValue('1B');

  await button(page, 'Reset').click();
  await expect(field(page, 'From')).toHaveValue('');
  await expect(slider(page, 'To')).toHaveValue('6');
});

test('the coins of a category have a filter of their own', async ({ page }) => {
  await openCoins(page);
  await page.getByRole('tab', { name: 'Categories' }).click();
  await coin(page, 'Exchange Token').click();
  await expect(coin(page, 'Cronos')).toBeVisible();

  await openFilters(page);
  await expect(button(page, 'Tags (Sub-Categories)')).toBeVisible();
  await expect(button(page, 'Category')).toBeHidden();
  await button(page, 'Rank').click();
  await field(page, 'To').fill('20');
  await goBack(page);
  await button(page, 'Type').click();
  await page.getByRole('radio', { name: 'Coin', exact: true }).click();
  await goBack(page);
  await expect(button(page, 'Rank 20')).toBeVisible();
  await expect(button(page, 'Type Coin')).toBeVisible();
  await goBack(page);
  await expect(coin(page, 'BNB').first()).toBeVisible();
  await expect(coin(page, 'Cronos')).toBeHidden();

  await openFilters(page);
  await button(page, 'Reset').click();
  await goBack(page);
  await expect(coin(page, 'Cronos')).toBeVisible();
});

test('a list to choose from that could not be loaded says so, and opens with the first press once it is back', async ({
  page,
}) => {
  let isDown = true;
  await page.route('**/ecosystems/**', (route) =>
    isDown ? route.fulfill({ status: 500, body: 'no' }) : route.continue(),
  );
  await openCoins(page);
  await openFilters(page);
  await choose(page, 'Blockchain', ['Ethereum']);
  const row = button(page, "Ecosystems Couldn't be loaded. Try again");
  await row.click();
  await expect(row).toBeEnabled();
  isDown = false;
  await row.click();
  await box(page, 'Solana').click();
  await goBack(page);
  await expect(button(page, 'Ecosystems 1')).toBeVisible();
});
