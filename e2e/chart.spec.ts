import { openApp } from './openApp';
import { expect, test, type Page } from './test';

async function openCoin(page: Page, name = 'Bitcoin') {
  await openApp(page);
  await page
    .getByRole('button', { name: new RegExp(name) })
    .first()
    .click();
  await expect(chart(page, name)).toContainText(/\d/);
}

const chart = (page: Page, name = 'Bitcoin') => page.getByRole('img', { name: `${name}: lowest` });
const period = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });
const compareSheet = (page: Page) => page.getByRole('dialog', { name: 'Compare Coins' });

/** Holds the chart and draws the finger or the mouse over it. */
async function holdChart(page: Page, name?: string) {
  const box = await chart(page, name).boundingBox();
  if (!box) throw new Error('The chart is out of sight');
  const y = box.y + box.height / 2;
  await page.mouse.move(box.x + 100, y);
  await page.mouse.down();
  // A finger that moves before the cursor is there scrolls the page.
  await expect(period(page, '24h').locator('..')).toHaveCSS('opacity', '0');
  await page.mouse.move(box.x + 200, y, { steps: 4 });
}

test('a held cursor reads any moment and makes room for its texts', async ({ page }) => {
  await openCoin(page);
  await holdChart(page);
  await expect(chart(page).getByText(/^\$\d+\.\d\d$/)).toBeVisible();
  await expect(
    chart(page)
      .getByText(/^\d+:\d\d$/)
      .last(),
  ).toBeVisible();
  await expect(period(page, '24h').locator('..')).toHaveCSS('opacity', '0');

  await page.mouse.up();
  await expect(period(page, '24h').locator('..')).toHaveCSS('opacity', '1');
});

test('candles tell four prices, and the choice holds for the next coin', async ({ page }) => {
  await openCoin(page);
  await period(page, '1y').click();
  await page.getByRole('tab', { name: 'Candles' }).click();
  await expect(page.getByRole('button', { name: 'Full Chart' })).toBeEnabled();
  await expect(
    chart(page)
      .getByText(/^\d+ \w{3}$/)
      .first(),
  ).toBeVisible();
  await holdChart(page);
  for (const price of ['Open: ', 'High: ', 'Low: ', 'Close: ']) {
    await expect(chart(page).getByText(price).locator('..')).toContainText(/\$\d/);
  }
  await page.mouse.up();

  await page.getByRole('button', { name: 'Back' }).click();
  await page
    .getByRole('button', { name: /Ethereum/ })
    .first()
    .click();
  await expect(page.getByRole('tab', { name: 'Candles' })).toHaveAttribute('aria-selected', 'true');
  await expect(period(page, '1y')).toHaveAttribute('aria-selected', 'true');
});

test('a new period keeps the old line until it is there, and can be asked for again', async ({ page }) => {
  await openCoin(page);
  const line = chart(page).locator('path[stroke]').first();
  const old = await line.getAttribute('d');

  let fail = () => {};
  const isFailing = new Promise<void>((resolve) => (fail = resolve));
  await page.route('**/chart/history/mobile**', (route) => isFailing.then(() => route.abort()));
  await period(page, '7d').click();
  await expect(chart(page).getByRole('progressbar')).toBeVisible();
  await expect(line).toHaveAttribute('d', old ?? '');
  fail();
  await expect(page.getByText('something went wrong')).toBeVisible();

  await page.unroute('**/chart/history/mobile**');
  await period(page, '7d').click();
  await expect(line).not.toHaveAttribute('d', old ?? '');
  await expect(chart(page).getByRole('progressbar')).toBeHidden();
});

test('two coins stand side by side, and either can be replaced', async ({ page }) => {
  await openCoin(page, 'Solana');
  await page.getByRole('button', { name: 'Compare' }).click();
  const sheet = compareSheet(page);
  await expect(sheet.getByText('Market Data')).toBeVisible();

  await sheet.getByRole('button', { name: /^BTC \$/ }).click();
  await expect(sheet.getByPlaceholder('Search')).toBeVisible();
  await page.goBack();
  await expect(sheet.getByText('Market Data')).toBeVisible();

  await sheet.getByRole('button', { name: /^BTC \$/ }).click();
  await expect(sheet.getByRole('button', { name: /Solana/ })).toHaveCount(0);
  await sheet.getByPlaceholder('Search').fill('no such coin');
  await expect(sheet.getByText('Nothing found')).toBeInViewport();
  await sheet.getByPlaceholder('Search').fill('ethereum');
  await sheet
    .getByRole('button', { name: /ETH Ethereum/ })
    .first()
    .click();
  await expect(sheet.getByRole('button', { name: /^ETH \$/ })).toBeVisible();
  await expect(sheet.getByText(/^ETH \d/).first()).toBeVisible();
  await expect(sheet.getByRole('heading', { name: 'Compare Coins' })).toBeInViewport();
});

test('a coin that fails in a comparison is waited for no longer, until it is tried again', async ({
  page,
}) => {
  await openCoin(page, 'Solana');
  await page.route('**/v0/coins/bitcoin?*', (route) => route.abort());
  await page.getByRole('button', { name: 'Compare' }).click();
  const sheet = compareSheet(page);
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(sheet.getByRole('button', { name: "Couldn't be loaded" })).toBeVisible();
  await expect(sheet.getByRole('progressbar')).toHaveCount(0);

  await page.unroute('**/v0/coins/bitcoin?*');
  await sheet.getByRole('button', { name: 'Try again' }).click();
  await expect(sheet.getByRole('button', { name: /^BTC \$/ })).toBeVisible();
});

test('the converter works both ways, at the price above it', async ({ page }) => {
  let letGo = () => {};
  const held = new Promise<void>((resolve) => (letGo = resolve));
  // The list of all coins is from before a fall.
  await page.route('**/v0/coins/compact-list', async (route) => {
    await held;
    const coins: { price: number }[] = await (await route.fetch()).json();
    await route.fulfill({ json: coins.map((coin) => ({ ...coin, price: coin.price * 100 })) });
  });
  await openCoin(page, 'Ethereum');
  const coins = page.getByRole('textbox', { name: 'ETH' });
  const dollars = page.getByRole('textbox', { name: 'USD' });
  await expect(dollars).toHaveValue('');
  letGo();
  await expect(dollars).toHaveValue(/^\d,\d{3}$/);

  await dollars.click();
  await dollars.fill('0');
  await expect(coins).toHaveValue('0.00');
  await coins.click();
  await coins.fill('000');
  // The key Home scrolls on a Mac.
  await coins.evaluate((field: HTMLInputElement) => field.setSelectionRange(0, 0));
  await coins.pressSequentially('12');
  await expect(dollars).toHaveValue(/^\d+,\d{3},\d{3}$/);
  await coins.blur();
  await expect(coins).toHaveValue('12,000');

  await page.getByRole('button', { name: 'Swap', exact: true }).click();
  await expect(dollars).toHaveValue('12,000');
  await expect(coins).toHaveValue(/^\d+\.\d+$/);
});

test('either side of the converter counts in any currency', async ({ page }) => {
  await openCoin(page, 'Ethereum');
  const amount = (symbol: string) => page.getByRole('textbox', { name: symbol, exact: true });
  const choose = async (symbol: string, text: string, name: string) => {
    await page.getByRole('button', { name: symbol, exact: true }).click();
    await expect(page.getByRole('radio', { checked: true })).toContainText(symbol);
    await page.getByPlaceholder('Search').fill(text);
    await page.getByRole('radio', { name }).dblclick();
  };
  await expect(amount('USD')).toHaveValue(/^\d,\d{3}$/);
  await amount('ETH').fill('2');
  await choose('USD', 'yen', 'Japanese Yen');
  await expect(amount('JPY')).toHaveValue(/^\d{3},\d{3}$|^\d,\d{3},\d{3}$/);
  await choose('ETH', 'usdt', 'Tether');
  await expect(amount('USDT')).toHaveValue('2');
  await expect(amount('JPY')).toHaveValue(/^\d{3}(\.\d\d)?$/);
});

test('the full chart covers the coin, turns with the phone and says when it is out of reach', async ({
  page,
}) => {
  await openCoin(page);
  await page.getByRole('tab', { name: 'Candles' }).click();
  await page.getByRole('button', { name: 'Full Chart' }).click();
  const frame = page.frameLocator('iframe[title="Full Chart"]');
  await expect(frame.getByText('Oh, something went wrong')).toBeVisible();

  await page.evaluate(() => window.ovalixDevice?.turn?.('landscape-left'));
  await page.getByRole('button', { name: 'Close' }).click();
  await expect(frame.getByText('Oh, something went wrong')).toBeHidden();
  await expect(page.getByRole('button', { name: 'Compare' })).toBeVisible();

  await page.getByRole('button', { name: 'Full Chart' }).click();
  await expect(frame.getByText('Oh, something went wrong')).toBeVisible();
  await page.goBack();
  await expect(frame.getByText('Oh, something went wrong')).toBeHidden();
  await expect(page.getByRole('button', { name: 'Compare' })).toBeVisible();
});
