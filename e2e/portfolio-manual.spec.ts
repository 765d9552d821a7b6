import { comeBackFromOtherApp } from './comeBackFromOtherApp';
import { openApp } from './openApp';
import { swipe } from './swipe';
import { expect, test, type APIRequestContext, type Page } from './test';

const DAY = 24 * 60 * 60 * 1000;

const purchase = {
  type: 'BUY',
  date: Date.now() - 9 * DAY,
  baseCurrencyKey: 'bitcoin',
  baseQuantity: 3,
  quoteCurrencyKey: 'tether',
  quoteQuantity: 100_000,
  usdValue: 110_000,
  alterHoldings: false,
  feeType: 'PERCENT',
  feeValue: 0.5,
  note: 'first',
};

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).last();
const text = (page: Page, words: string | RegExp) =>
  page.getByText(words, { exact: true }).filter({ visible: true });
const field = (page: Page, name: string) => page.getByRole('textbox', { name }).filter({ visible: true });

/** Signs in as somebody new who keeps a portfolio by hand, with these transactions, and perhaps other portfolios. */
async function openPortfolio(
  page: Page,
  request: APIRequestContext,
  transactions: object[] = [],
  others: string[] = [],
) {
  const person = { access_token: `${crypto.randomUUID()}@ovalix.app` };
  const { token } = await (await request.post('/api/v0/auth/google-id', { data: person })).json();
  const headers = { authorization: `Bearer ${token}` };
  const data = { name: 'Savings', color: '#3B6CCE' };
  const { id } = await (await request.post('/api/v0/manual-portfolio', { headers, data })).json();
  for (const name of others)
    await request.post('/api/v0/manual-portfolio', { headers, data: { ...data, name } });
  for (const transaction of transactions)
    await request.post('/api/v0/manual-portfolio/transactions', {
      headers,
      data: { ...transaction, portfolioId: id },
    });
  await page.addInitScript((session) => sessionStorage.setItem('ovalix.session', session), token);
  await openApp(page, { tab: 'TABS_PORTFOLIO' });
}

/** Notes what is sent to be saved. */
function listen(page: Page) {
  const saved: unknown[] = [];
  page.on('request', (request) => {
    if (/manual-portfolio\/transactions/.test(request.url()) && /PUT|POST/.test(request.method()))
      saved.push(request.postDataJSON());
  });
  return saved;
}

test('a first purchase takes a few seconds, and a double press buys once', async ({ page, request }) => {
  const saved = listen(page);
  await openPortfolio(page, request);
  await expect(text(page, 'Your Portfolio Is Empty')).toBeVisible();
  await button(page, 'Add transaction').click();
  await page.getByPlaceholder('Search').last().fill('ETH');
  await page.getByRole('button', { name: 'ETH Ethereum' }).first().click();

  await expect(field(page, 'Price')).toHaveValue(/^\d+/);
  await expect(button(page, 'Add transaction')).toBeDisabled();
  await field(page, 'Amount').fill('1,5');
  await field(page, 'Fee').fill('0,5');
  await expect(field(page, 'Total spent')).not.toHaveValue('0');
  const price = Number(await field(page, 'Price').inputValue());
  const total = Number(await field(page, 'Total spent').inputValue());
  // Both are shown rounded.
  expect(total / 1.5).toBeCloseTo(price, -1);
  await button(page, 'Add transaction').dblclick();

  await expect(text(page, 'Total Balance')).toBeVisible();
  await expect(text(page, 'Ethereum')).toBeVisible();
  await expect(text(page, '1.50')).toBeVisible();
  const paid = expect.closeTo(total, 0);
  expect(saved).toMatchObject([{ baseQuantity: 1.5, quoteQuantity: paid, usdValue: paid }]);
  const events = await page.evaluate(() => window.ovalixDevice?.events ?? []);
  expect(events.filter(({ name }) => name === 'Created_transaction')).toMatchObject([
    { params: { app_type: 'ETH/USD/BUY/1/0' } },
  ]);
});

test('a form that has been open since yesterday notes a purchase of today', async ({ page, request }) => {
  const saved = listen(page);
  const readPage = () =>
    page.evaluate(() => ({
      now: Date.now(),
      day: new Date().toLocaleDateString('de', { dateStyle: 'medium' }),
    }));
  await page.clock.install();
  await openPortfolio(page, request);
  await button(page, 'Add transaction').click();
  await page.getByRole('button', { name: 'ETH Ethereum' }).first().click();
  await field(page, 'Amount').fill('2');
  await page.clock.fastForward('24:00:00');
  const { now, day } = await readPage();
  await expect(text(page, day)).toBeVisible();
  await button(page, 'Add transaction').click();
  await expect(text(page, 'Total Balance')).toBeVisible();
  expect(saved).toMatchObject([{ date: expect.closeTo(now, -5) }]);
});

test('what was bought on another phone is there for whoever comes back to an empty portfolio', async ({
  page,
  request,
}) => {
  await page.clock.install();
  await openPortfolio(page, request);
  await expect(text(page, 'Your Portfolio Is Empty')).toBeVisible();
  const session = await page.evaluate(() => sessionStorage.getItem('ovalix.session'));
  const headers = { authorization: `Bearer ${session}` };
  const [portfolio] = await (await request.get('/api/v0/manual-portfolio', { headers })).json();
  const data = { ...purchase, portfolioId: portfolio.id };
  await request.post('/api/v0/manual-portfolio/transactions', { headers, data });
  await page.clock.fastForward('02:00');
  await comeBackFromOtherApp(page);
  await expect(text(page, 'Bitcoin')).toBeVisible();
});

test('a coin bought while the connection breaks counts once, and is listed when it returns', async ({
  page,
  request,
  context,
}) => {
  await openPortfolio(page, request, [purchase]);
  await text(page, 'Bitcoin').waitFor();
  const coins = '**/manual-portfolio/coins?*';
  await page.route(coins, (route) => route.abort());
  await page.getByRole('button', { name: 'Add' }).first().click();
  await page.getByRole('button', { name: 'ETH Ethereum' }).first().click();
  await field(page, 'Amount').fill('2');
  const transactions = '**/manual-portfolio/transactions';
  await page.route(transactions, (route) => route.fetch().then(() => route.abort()), { times: 1 });
  await button(page, 'Add transaction').click();
  await button(page, 'OK').click();
  await field(page, 'Amount').fill('2,5');
  await button(page, 'Add transaction').click();
  await expect(text(page, 'Total Balance')).toBeVisible();
  await expect(page.getByRole('alertdialog')).toHaveCount(0);

  await context.setOffline(true);
  await page.unroute(coins);
  await context.setOffline(false);
  await expect(text(page, 'Ethereum')).toBeVisible();
  await expect(text(page, '2.50')).toBeVisible();
});

test('a purchase is there behind Back, though neither its reply nor the look after it got through', async ({
  page,
  request,
}) => {
  await openPortfolio(page, request, [purchase]);
  await text(page, 'Bitcoin').waitFor();
  await page.getByRole('button', { name: 'Add' }).first().click();
  await page.getByRole('button', { name: 'ETH Ethereum' }).first().click();
  await field(page, 'Amount').fill('2');
  const transactions = '**/manual-portfolio/transactions';
  await page.route(transactions, (route) => route.fetch().then(() => route.abort()), { times: 1 });
  await page.route('**/user/portfolios', (route) => route.abort(), { times: 1 });
  await button(page, 'Add transaction').click();
  await button(page, 'OK').click();
  await button(page, 'Back').click();
  await button(page, 'Back').click();
  await expect(text(page, 'Ethereum')).toBeVisible();
});

test('a purchase is for the portfolio it was begun in, though another phone has deleted that meanwhile', async ({
  page,
  request,
}) => {
  const saved = listen(page);
  let letCome = () => {};
  const isLate = new Promise<void>((resolve) => (letCome = resolve));
  await page.route('**/v0/manual-portfolio', (route) => isLate.then(() => route.continue()));
  await openPortfolio(page, request, [purchase], ['Trips']);
  await page.getByRole('button', { name: 'Add' }).first().click();

  const session = await page.evaluate(() => sessionStorage.getItem('ovalix.session'));
  const headers = { authorization: `Bearer ${session}` };
  const [savings, trips] = await (await request.get('/api/v0/manual-portfolio', { headers })).json();
  await request.delete(`/api/v0/manual-portfolio/${savings.id}`, { headers });
  const list = page.waitForResponse('**/v0/manual-portfolio');
  letCome();
  await list;
  await page.getByRole('button', { name: 'ETH Ethereum' }).first().click();
  await field(page, 'Amount').fill('2');
  await button(page, 'Add transaction').click();
  await expect(page.getByRole('alertdialog')).toContainText('Portfolio not found');
  expect(saved).toMatchObject([{ portfolioId: savings.id }]);
  expect(await (await request.get('/api/v0/manual-portfolio', { headers })).json()).toEqual([trips]);
});

test('a new portfolio takes the purchase that follows', async ({ page, request }) => {
  await openPortfolio(page, request, [purchase]);
  await button(page, 'Portfolios').click();
  await button(page, 'Add Portfolio').click();
  await field(page, 'Portfolio name').fill('Trips');
  await button(page, /^Manual Portfolio/).click();
  await page.getByRole('button', { name: 'ETH Ethereum' }).first().click();
  await field(page, 'Amount').fill('2');
  await button(page, 'Add transaction').click();
  await expect(button(page, 'Trips')).toBeVisible();
  await expect(text(page, 'Ethereum')).toBeVisible();
  await expect(text(page, 'Bitcoin')).toHaveCount(0);
});

test('the table, the slides and the screen of a holding tell the same', async ({ page, request }) => {
  const sale = { ...purchase, type: 'SELL', date: Date.now() - DAY, feeValue: 0 };
  const intoDollars = {
    quoteCurrencyKey: 'united-states-dollar',
    quoteQuantity: 123_456.78,
    usdValue: 123_456.78,
  };
  await openPortfolio(page, request, [
    { ...purchase, feeValue: 0 },
    { ...sale, ...intoDollars, alterHoldings: true },
  ]);
  // A finger on the balance brings the slides beside it.
  await text(page, 'Total Balance').tap();
  // The balance, the same on the slide of figures, the middle of the ring, and the row.
  await expect(page.getByText('$ 123,457', { exact: true })).toHaveCount(5);
  await expect(page.getByText('$ 13,457', { exact: true })).toHaveCount(2);
  await text(page, '123,457').click();
  await expect(text(page, 'US Dollar holdings')).toBeVisible();
  await expect(text(page, '$ 123,457').first()).toBeVisible();
  await expect(text(page, /^Buy USD/)).toBeVisible();
});

test('a new order begins with its first row under the titles', async ({ page, request }) => {
  await page.setViewportSize({ width: 320, height: 568 });
  const keys = ['bitcoin', 'ethereum', 'solana', 'dogecoin', 'cardano', 'tron', 'stellar', 'chainlink'];
  const purchases = keys.map((baseCurrencyKey, place) => ({
    ...purchase,
    baseCurrencyKey,
    date: purchase.date + place,
  }));
  await openPortfolio(page, request, purchases);
  await text(page, 'Solana').waitFor();
  await page.mouse.move(160, 300);
  await page.mouse.wheel(0, 2000);
  await expect(text(page, 'Total Balance')).not.toBeInViewport();
  await button(page, /^Name/).click();
  await expect(text(page, 'TRON')).toBeInViewport();
  await expect(text(page, 'Stellar')).toBeInViewport();
});

test('hidden amounts are hidden everywhere, until they are wanted again', async ({ page, request }) => {
  await openPortfolio(page, request, [purchase]);
  await text(page, 'Bitcoin').waitFor();
  const amounts = text(page, /^-?\$\s[\d,.]+[KM]?$/);
  await button(page, 'Hide amounts').click();
  await expect(text(page, '*****').first()).toBeVisible();
  // The price of a coin is no secret.
  await expect(amounts).toHaveCount(1);
  await button(page, 'Show amounts').click();
  await expect(text(page, '*****')).toHaveCount(0);
});

test('another portfolio is loaded when it is chosen, and then left alone', async ({ page, request }) => {
  await openPortfolio(page, request, [purchase], ['Trades']);
  await text(page, 'Bitcoin').waitFor();
  await button(page, 'Savings').click();
  await text(page, 'Trades').waitFor();
  let asked = 0;
  // The app may still be asking for what follows its start.
  page.on('request', (sent) => (asked += Number(sent.url().includes('manual-portfolio'))));
  await text(page, 'Trades').click();
  await expect(text(page, 'Your Portfolio Is Empty')).toBeVisible();
  await page.waitForTimeout(1000);
  expect(asked).toBeGreaterThan(0);
  expect(asked).toBeLessThan(5);
});

test('a swipe on the slides turns them and leaves the tab as it is', async ({ page, request }) => {
  await openPortfolio(page, request, [purchase]);
  await text(page, 'Bitcoin').waitFor();
  for (const title of ['Analytics', 'Allocation']) {
    await swipe(page, { x: 300, y: 250 }, { x: 100, y: 250 });
    await expect(text(page, title)).toBeInViewport({ ratio: 1 });
  }
  // Beyond the last one there is nothing.
  await swipe(page, { x: 300, y: 250 }, { x: 100, y: 250 });
  await expect(text(page, 'Allocation')).toBeInViewport({ ratio: 1 });
  await expect(page.getByRole('tab', { name: 'Portfolio' }).first()).toHaveAttribute('aria-selected', 'true');
});

test('a swipe on a row uncovers its buttons and leaves the tab as it is', async ({ page, request }) => {
  await openPortfolio(page, request, [purchase]);
  const row = await text(page, 'Bitcoin').boundingBox();
  const y = (row?.y ?? 0) + 5;
  await swipe(page, { x: 300, y }, { x: 100, y });
  await expect(page.getByText('Delete', { exact: true })).toBeInViewport({ ratio: 1 });
  await expect(page.getByRole('tab', { name: 'Portfolio' }).first()).toHaveAttribute('aria-selected', 'true');

  // A press only closes the row again.
  await page.mouse.click(50, y);
  await expect(page.getByText('Delete', { exact: true })).not.toBeInViewport();
  await swipe(page, { x: 300, y }, { x: 100, y });
  await page.getByText('Add', { exact: true }).click();
  await expect(field(page, 'Amount')).toBeVisible();
});

test('nobody calls a rate unknown while it is on its way', async ({ page, request }) => {
  await page.route(/keys=bitcoin/, () => {});
  await openPortfolio(page, request);
  await button(page, 'Add transaction').click();
  await page.getByPlaceholder('Search').last().fill('ETH');
  await page.getByRole('button', { name: 'ETH Ethereum' }).first().click();
  await button(page, 'USD').click();
  // Nobody buys a coin for itself.
  await expect(page.getByRole('option', { name: 'ETH' })).toHaveCount(0);
  await text(page, 'BTC').click();
  await button(page, 'Save').click();
  await expect(page.getByRole('progressbar').filter({ visible: true })).toBeVisible();
  await expect(page.getByText(/BTC .* is unknown/)).toHaveCount(0);
});

test('a changed note changes nothing else, and a failed save loses nothing', async ({ page, request }) => {
  const saved = listen(page);
  await openPortfolio(page, request, [purchase]);
  await page.getByRole('tab', { name: 'Transactions' }).click();
  await text(page, 'Buy BTC').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Edit' }).click();

  await expect(field(page, 'Amount')).toHaveValue('3');
  await expect(field(page, 'Price')).toHaveValue('33333.3333333333');
  await field(page, 'Note').fill('second');
  await page.route('**/manual-portfolio/transactions/*', (route) =>
    route.fulfill({ status: 500, body: 'oops' }),
  );
  await button(page, 'Save transaction').click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'OK' }).click();
  await expect(field(page, 'Note')).toHaveValue('second');
  await page.unroute('**/manual-portfolio/transactions/*');
  await button(page, 'Save transaction').click();

  await expect(text(page, 'Buy BTC')).toBeVisible();
  const changed = expect.objectContaining({ ...purchase, note: 'second' });
  expect(saved).toEqual([changed, changed]);
});

test('whoever has sold everything sees what it gained, and can undo the sale', async ({ page, request }) => {
  const sale = { ...purchase, type: 'SELL', usdValue: 123_456, date: Date.now() - DAY, feeValue: 0 };
  await openPortfolio(page, request, [{ ...purchase, feeValue: 0 }, sale]);
  await text(page, '0.00').click();
  await expect(text(page, '$ 13,456')).toHaveCount(2);
  // Of the whole gain alone: nothing that is held has changed since yesterday.
  await expect(text(page, /%$/)).toHaveCount(1);
  await text(page, 'Sell BTC').click();
  await button(page, 'Remove').click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Yes' }).click();
  await expect(text(page, '3.00 BTC')).toBeVisible();
});

test('a holding closes with its last transaction', async ({ page, request }) => {
  await openPortfolio(page, request, [purchase, { ...purchase, baseCurrencyKey: 'ethereum' }]);
  await text(page, '3.00').first().click();
  await expect(text(page, / holdings$/)).toBeVisible();
  await text(page, /^Buy /).click();
  await button(page, 'Remove').click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Yes' }).click();
  await expect(text(page, / holdings$/)).toHaveCount(0);
  await expect(text(page, '3.00')).toHaveCount(1);
});

test('the chart belongs to the period that was chosen last', async ({ page, request }) => {
  const month = '**/manual-portfolio/chart?*interval=1d*';
  let letGo = () => {};
  await page.route(month, async (route) => {
    await new Promise<void>((resolve) => (letGo = resolve));
    await route.fulfill({
      json: [
        [1, 500],
        [2, 1],
      ],
    });
  });
  await openPortfolio(page, request, [purchase]);
  const change = page.getByText(/^-?\d+\.\d+%$/).first();
  await expect(page.getByRole('tab', { name: '24H' })).toHaveAttribute('aria-selected', 'true');
  await page.getByRole('tab', { name: '3M' }).click();
  await page.getByRole('tab', { name: 'ALL' }).click();
  await expect(page.getByRole('progressbar')).toHaveCount(0);
  letGo();
  await expect(page.getByRole('tab', { name: 'ALL' })).toHaveAttribute('aria-selected', 'true');
  await expect(change).not.toHaveText('-99.80%');
});
