import { openApp } from './openApp';
import { expect, test, type Page } from './test';

const field = (page: Page) => page.getByPlaceholder('Search');
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).last();

async function openSearch(page: Page) {
  await openApp(page);
  await button(page, 'Search').click();
  await expect(field(page)).toBeFocused();
}

test('finds while typing, opens what is picked, and remembers it', async ({ page }) => {
  await openSearch(page);
  await expect(page.getByRole('heading', { name: 'Trending Coins and Tokens' })).toBeVisible();
  await page.keyboard.type('LINK');
  await button(page, /^LINK\s?Chainlink$/).dblclick();
  await expect(page.getByRole('heading', { name: /^LINK #\d+$/ })).toBeVisible();

  await button(page, 'Back').click();
  await expect(field(page)).toHaveValue('LINK');
  await field(page).fill('meme');
  await button(page, /^Meme/).click();
  await button(page, 'Back').click();

  await field(page).fill('');
  await expect(page.getByText('Recent Searches')).toBeVisible();
  await expect(button(page, 'LINK, Chainlink')).toBeVisible();
  await button(page, 'Clear').click();
  await expect(page.getByText('Recent Searches')).toBeHidden();

  await field(page).fill('  ');
  await expect(page.getByText('any matches for not “ ')).toBeVisible();
  await field(page).fill('q'.repeat(10_000));
  await expect(page.getByText(/q…”$/)).toBeVisible();
  await button(page, 'Close').click();
  await expect(field(page)).toHaveCount(0);
});

test('whoever has scrolled and searches for something else finds the best of it in sight', async ({
  page,
}) => {
  await openSearch(page);
  const coins = page.getByRole('heading', { name: 'Cryptoassets' });
  await field(page).fill('et');
  await expect(coins).toBeInViewport();
  await page.mouse.move(200, 500);
  await page.mouse.wheel(0, 600);
  await expect(coins).not.toBeInViewport();
  await field(page).fill('eth');
  await expect(coins).toBeInViewport();
});

test('an index that could not be loaded is no empty result', async ({ page }) => {
  await page.route('**/mobile/v1/search', (route) => route.fulfill({ status: 500, body: 'no index' }));
  await openSearch(page);
  await page.keyboard.type('bitcoin');
  await expect(page.getByText('something went wrong')).toBeVisible();

  await page.unroute('**/mobile/v1/search');
  // The first press may still join a request of the app's start that was refused, or be answered late.
  const retry = button(page, 'Try again');
  await expect(async () => {
    if (await retry.isVisible()) await retry.click({ timeout: 1000 });
    await expect(button(page, /^BTC\s?Bitcoin$/)).toBeVisible({ timeout: 5000 });
  }).toPass();
});
