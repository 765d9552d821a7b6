import { openApp } from './openApp';
import { swipe } from './swipe';
import { expect, test, type Page } from './test';

/** Opens one tab of a coin's page. */
async function openTab(page: Page, coinKey: string, tab: string, { isFontScale = false } = {}) {
  await openApp(page, { isFontScale, device: { initialPush: { data: { type: 'coinDetail', coinKey } } } });
  await tabOf(page, tab).click();
  await expect(tabOf(page, tab)).toHaveAttribute('aria-selected', 'true');
}

const tabOf = (page: Page, name: string) => page.getByRole('tab', { name, exact: true }).last();
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).last();
const openedUrls = (page: Page) => page.evaluate(() => window.ovalixDevice?.openedUrls);

/** Ticks an option of a filter's list, and waits until the list is gone again. */
async function chooseFrom(page: Page, list: string, option: string) {
  await button(page, list).click();
  await page.getByRole('checkbox', { name: option }).click();
  await button(page, 'Back').click();
  await expect(page.getByRole('checkbox')).toHaveCount(0);
  // Another "Back" sooner than this belongs to a double tap.
  await page.waitForTimeout(350);
}

test('markets are sorted by the service, priced in either coin, and lead to their exchange', async ({
  page,
}) => {
  await openTab(page, 'bitcoin', 'Markets');
  const market = page.getByRole('button', { name: /Northgate.*BTC\/USDT/ });
  await expect(market).toContainText('$');
  await page.getByRole('tab', { name: 'Ticker' }).click();
  await expect(market).toContainText('USDT 9');

  const sorted = page.waitForRequest(/sortBy=exchangeName&sortDirection=DESC/);
  await button(page, 'Exchange').click();
  await sorted;
  await expect(page.getByRole('button', { name: /Zephyr Swap.*BTC/ }).first()).toBeVisible();

  await button(page, /^Zephyr Swap.*BTC\/USDT/).click();
  const sheet = page.getByRole('dialog', { name: 'Zephyr Swap' });
  await expect(sheet).toContainText('Last Price');
  await sheet.getByRole('link').click();
  await expect.poll(() => openedUrls(page)).toEqual([expect.stringContaining('zephyr-swap')]);
});

test('a filter narrows the markets when it is left, and a choice that others rule out goes', async ({
  page,
}) => {
  await openTab(page, 'bitcoin', 'Markets');
  await button(page, 'Filter').click();
  await page.getByRole('radio', { name: 'DEX' }).click();
  await chooseFrom(page, 'Pairs', 'USDC');
  await expect(button(page, 'Pairs 1')).toBeVisible();

  await page.route(/filters.*exchangeKeys=swapyard/, (route) =>
    route.fulfill({ json: { exchanges: [], quoteCoins: [{ key: 'tether', symbol: 'USDT' }] } }),
  );
  await chooseFrom(page, 'Exchanges', 'Swapyard');
  await expect(button(page, 'Pairs')).toBeVisible();

  const asked = page.waitForRequest(/by-coin\/bitcoin\?type=spot&exchangeTypes=dex&exchangeKeys=swapyard/);
  await button(page, 'Back').click();
  await asked;
  await expect(page.getByTestId('filter-dot').last()).toBeVisible();
  await expect(page.getByRole('button', { name: /Swapyard/ }).first()).toBeVisible();
  await expect(page.getByRole('button', { name: /Northgate/ })).toHaveCount(0);
});

test('markets that cannot be loaded are told from none at all', async ({ page }) => {
  let reply: { status: number; json: object } = { status: 500, json: { message: 'Busy' } };
  await page.route(/tickers\/by-coin\/litecoin\?/, (route) => route.fulfill(reply));
  await openTab(page, 'litecoin', 'Markets');
  await expect(button(page, 'Try again')).toBeVisible();
  reply = { status: 200, json: { data: [], total: 0 } };
  await button(page, 'Try again').click();
  await expect(page.getByText('Not Found').last()).toBeVisible();
});

test('the months move under a finger, and at their end the tab turns', async ({ page }) => {
  await openTab(page, 'bitcoin', 'Analytics');
  const month = (name: string) => page.getByText(name, { exact: true });
  await month('Jan').scrollIntoViewIfNeeded();
  const { y = 0 } = (await month('Jan').boundingBox()) ?? {};
  const pushLeft = () => swipe(page, { x: 340, y: y + 60 }, { x: 80, y: y + 60 });

  await pushLeft();
  await expect(month('Jan')).not.toBeInViewport();
  await expect(tabOf(page, 'Analytics')).toHaveAttribute('aria-selected', 'true');
  await month('Dec').scrollIntoViewIfNeeded();
  await pushLeft();
  await expect(tabOf(page, 'News')).toHaveAttribute('aria-selected', 'true');
});

test('what could not be loaded of the fundraising is named, and nothing is added up before all is there', async ({
  page,
}) => {
  const failing = /funding-rounds\/|allocation-chart|ido-platforms\/list/;
  await page.route(failing, (route) => route.fulfill({ status: 500, json: { message: 'Busy' } }));
  // What the sale is said to have raised follows the coin's price of today.
  await page.route(/v0\/coins\/fetch-ai\?/, async (route) => {
    const reply = await (await route.fetch()).json();
    reply.data.crowdsales[0].raise.USD = 240_000;
    await route.fulfill({ json: reply });
  });
  await openTab(page, 'fetch-ai', 'Fundraising');
  const sale = button(page, /^ICO/);
  await expect(sale).toContainText("PlatformCouldn't be loaded");
  await expect(page.getByText('Total Raised')).toBeVisible();
  await expect(page.getByText("Couldn't be loaded. Try again")).toHaveCount(3);

  await page.unroute(failing);
  let letGo = () => {};
  const held = new Promise<void>((resolve) => (letGo = resolve));
  await page.route(/funding-rounds\//, (route) => held.then(() => route.continue()));
  await button(page, "Couldn't be loaded. Try again").click();
  await expect(sale).toContainText('PlatformFairsale');
  await expect(page.getByText('Total Raised')).toBeVisible();
  await expect(page.getByText('$ 3.04M')).toHaveCount(0);
  await expect(page.getByText('$ 240.00K')).toHaveCount(1);
  letGo();
  await expect(page.getByText('$ 3.04M')).toBeVisible();
});

test('large text leaves the prices beside the bars whole', async ({ page }) => {
  await page.addInitScript(() =>
    document.addEventListener('DOMContentLoaded', () => {
      document.documentElement.style.fontSize = '150%';
    }),
  );
  await openTab(page, 'bitcoin', 'Analytics', { isFontScale: true });
  const steps = page.getByText(/^\$[\d.]+K$/);
  await expect(steps.last()).toBeAttached();
  const cut = await steps.evaluateAll((texts) =>
    texts.filter((text) => text.scrollHeight > text.clientHeight).map((text) => text.textContent),
  );
  expect(cut).toEqual([]);
});

test('a member of the team can be found elsewhere', async ({ page }) => {
  await openTab(page, 'chainlink', 'Team');
  await page.getByRole('link', { name: 'github' }).first().click();
  await expect.poll(() => openedUrls(page)).toEqual([expect.stringContaining('https://github.example/')]);
});

test('the news go on as somebody reads, and stay when a refresh fails', async ({ page }) => {
  await openTab(page, 'bitcoin', 'News');
  const all = button(page, 'See All Crypto News');
  const items = page.getByRole('link', { name: /Bitcoin|BTC/ });
  await expect(items.last()).toBeVisible();
  await expect(all).toBeInViewport();
  const nextPage = page.waitForRequest(/v0\/news\?.*cursorId=/);
  await page.mouse.move(195, 500);
  await page.mouse.wheel(0, 600);
  await expect(all).not.toBeInViewport();
  await nextPage;

  await page.mouse.wheel(0, -20_000);
  await expect(all).toBeInViewport();
  await page.route(/v0\/news\?/, (route) => route.fulfill({ status: 500, json: { message: 'Busy' } }));
  const refreshed = page.waitForResponse((response) => response.status() === 500);
  await swipe(page, { x: 195, y: 200 }, { x: 195, y: 600 });
  await refreshed;
  await expect(items.last()).toBeAttached();
});

test('a contract is copied, and opens in the wallet and in its explorer', async ({ page, context }) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await openApp(page, { device: { initialPush: { data: { type: 'coinDetail', coinKey: 'chainlink' } } } });
  await button(page, /^Contracts, /).click();
  await button(page, 'Copy').click();
  const alert = page.getByRole('alertdialog', { name: 'Success' });
  await expect(alert).toContainText('has been copied');
  const address = await page.evaluate(() => navigator.clipboard.readText());
  await alert.getByRole('button').click();

  await button(page, 'MetaMask').click();
  await button(page, 'Open in the browser').click();
  await expect
    .poll(() => openedUrls(page))
    .toEqual([expect.stringMatching(/\/a$/), expect.stringMatching(new RegExp(`/token/${address}$`))]);
});
