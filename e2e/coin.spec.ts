import { openApp } from './openApp';
import { expect, test, type APIRequestContext, type Page } from './test';

/** Opens one coin's page as a push message does, without a way through a list. */
async function openCoin(page: Page, coinKey: string) {
  await openApp(page, { device: { initialPush: { data: { type: 'coinDetail', coinKey } } } });
  await untilLoaded(page);
}

async function untilLoaded(page: Page) {
  await button(page, 'Back').waitFor();
  await expect(page.getByRole('progressbar')).toHaveCount(0);
}

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).last();
const heading = (page: Page, name: string | RegExp) => page.getByRole('heading', { name }).last();
const device = (page: Page) => page.evaluate(() => window.ovalixDevice);

/** Signs in as somebody new, with watchlists of these names. */
async function signIn(page: Page, request: APIRequestContext, watchlists: string[] = []) {
  const person = { access_token: `${crypto.randomUUID()}@ovalix.app` };
  const { token } = await (await request.post('/api/v0/auth/google-id', { data: person })).json();
  for (const name of watchlists) {
    await request.post('/api/v0/user/watchlist', {
      headers: { authorization: `Bearer ${token}` },
      data: { name, color: '#0587FF' },
    });
  }
  await page.addInitScript((session) => sessionStorage.setItem('ovalix.session', session), token);
}

test('a coin opens from the list, tells its market, and leads back', async ({ page }) => {
  await openApp(page);
  await page.getByText('Chainlink', { exact: true }).click();
  await untilLoaded(page);
  await expect(heading(page, /^LINK #\d+$/)).toBeVisible();
  expect((await device(page))?.screens).toMatchObject([{ screen_name: 'COIN_DETAIL__MAIN' }]);
  await button(page, 'About Chainlink').click();
  await expect(heading(page, 'About Chainlink')).toBeVisible();
  await button(page, 'Back').click();
  await expect(heading(page, 'Chainlink News')).toBeAttached();

  await button(page, '24h').click();
  await expect(button(page, '7d')).toBeAttached();
  await page.getByRole('button', { name: 'View all', exact: true }).first().click();
  await expect(heading(page, 'Price History')).toBeAttached();
  await expect(page.getByText('Next Unlock').last()).toBeVisible();

  await button(page, 'Back').click();
  await expect(heading(page, 'Price History')).toHaveCount(0);
  // Two taps within a moment would leave one screen only.
  await button(page, 'Back').click({ delay: 350 });
  // The coin's page names it too, until it is gone.
  await expect(page.getByText('Chainlink', { exact: true }).first()).toBeVisible();
});

test('a coin is shared, and its links open outside of the app', async ({ page }) => {
  await openCoin(page, 'fetch-ai');
  await button(page, 'Share').dblclick();
  await expect
    .poll(async () => (await device(page))?.shared)
    .toEqual([expect.stringMatching(/\/price\/fetch-ai$/)]);

  await button(page, /^Links, /).click();
  await expect(heading(page, 'FET Links')).toBeVisible();
  await page.getByRole('link', { name: 'github.example/fetch-ai' }).dblclick();
  await expect
    .poll(async () => (await device(page))?.openedUrls)
    .toEqual(['https://github.example/fetch-ai']);
});

test('a coin without a price shows what there is, and no market', async ({ page }) => {
  await page.route(/v0\/coins\/elo-token\?/, async (route) => {
    await page.waitForTimeout(1000);
    await route.continue();
  });
  await openApp(page, { device: { initialPush: { data: { type: 'coinDetail', coinKey: 'elo-token' } } } });
  // However soon somebody shares it, the link leads to no price.
  await button(page, 'Share').click();
  await expect
    .poll(async () => (await device(page))?.shared)
    .toEqual([expect.stringMatching(/\/ico\/elo-token$/)]);
  await untilLoaded(page);
  await expect(button(page, 'About Elo Token')).toBeVisible();
  await expect(button(page, 'Price alert')).toBeHidden();
  await expect(heading(page, 'Market Data')).toBeHidden();
  await button(page, /^Funds, /).click();
  await expect(heading(page, 'All Funds')).toBeVisible();
});

test('a trending coin opens above the one on the screen, and a double tap leads back to that one', async ({
  page,
}) => {
  // Other coins are trending every day.
  const trending = [{ key: 'xrp', name: 'XRP', rank: 4 }];
  await page.route('**/trending/by-clicks*', (route) => route.fulfill({ json: { data: trending } }));
  await openCoin(page, 'dogecoin');
  await expect(heading(page, /^DOGE /)).toBeVisible();
  await button(page, /^XRP #/).click();
  await expect(heading(page, /^XRP /)).toBeVisible();
  await button(page, 'Back').dblclick();
  await expect(heading(page, /^DOGE /)).toBeVisible();
});

test('the star puts a coin into the watchlist and takes it out again', async ({ page, request }) => {
  await signIn(page, request);
  await openCoin(page, 'monero');
  // The star is lit before the service knows.
  const saving = page.waitForResponse('**/addCoins');
  await button(page, 'Add to watchlist').click();
  await expect(button(page, 'In watchlist')).toBeVisible();
  await saving;
  await page.reload();
  await button(page, 'In watchlist').click();
  await expect(button(page, 'Add to watchlist')).toBeVisible();
});

test('with several watchlists the star asks for one', async ({ page, request }) => {
  await signIn(page, request, ['Long term', 'Games']);
  await openCoin(page, 'monero');
  await button(page, 'Add to watchlist').click();
  await expect(page.getByText('Select Watchlist')).toBeVisible();
  // The star is lit before the service knows.
  await page.route('**/addCoins', async (route) => {
    await expect(button(page, 'In watchlist')).toBeVisible();
    await route.continue();
  });
  await page.getByRole('checkbox', { name: 'Games' }).dblclick();

  await expect(page.getByText('Select Watchlist')).toBeHidden();
  await button(page, 'In watchlist').click();
  await expect(page.getByRole('checkbox', { name: 'Games' })).toBeChecked();
  await expect(page.getByRole('checkbox', { name: 'Long term' })).not.toBeChecked();
});

test('a star that is pressed before the watchlists have come asks for one, too', async ({
  page,
  request,
}) => {
  await signIn(page, request, ['Long term', 'Games']);
  let letGo = () => {};
  const released = new Promise<void>((resolve) => (letGo = resolve));
  await page.route(/v0\/(auth\?|user\/watchlists$)/, async (route) => {
    await released;
    await route.continue();
  });
  await openCoin(page, 'monero');
  await button(page, 'Add to watchlist').click();
  await expect(button(page, 'In watchlist')).toBeVisible();
  letGo();
  await page.getByRole('checkbox', { name: 'Games' }).click();
  await expect(button(page, 'In watchlist')).toBeVisible();
});

test('a star that the service refuses is taken back', async ({ page, request }) => {
  await signIn(page, request, ['Long term']);
  await openCoin(page, 'litecoin');
  await page.route(/user\/watchlist/, async (route) => {
    if (route.request().method() === 'GET') return route.continue();
    await expect(button(page, 'In watchlist')).toBeVisible();
    await route.fulfill({ status: 500, json: { message: 'Busy' } });
  });
  await button(page, 'Add to watchlist').click();
  await page.getByRole('alertdialog', { name: 'Error' }).getByRole('button').click();
  await expect(button(page, 'Add to watchlist')).toBeVisible();
});

test('an unknown coin and a broken service leave a way back, and a pull asks again', async ({ page }) => {
  let isBroken = true;
  await page.route(/v0\/coins\/cardano\?/, (route) =>
    isBroken ? route.fulfill({ status: 500, json: { message: 'Busy' } }) : route.continue(),
  );
  await openCoin(page, 'cardano');
  const message = page.getByText('Oh, something went wrong');
  await expect(message).toBeVisible();

  isBroken = false;
  // A new screen takes no touch at first.
  await message.hover();
  await page.mouse.move(195, 300);
  await page.mouse.down();
  await page.mouse.move(195, 700, { steps: 8 });
  await page.mouse.up();
  await expect(heading(page, /^ADA /)).toBeVisible();
  await expect(message).toBeHidden();
  await button(page, 'Back').click();
  await expect(page.getByRole('tab', { name: 'Coins', exact: true })).toBeVisible();
});

test('what fails beside the coin is missing alone, and comes with one press', async ({ page }) => {
  const failing = /node-sales|price-stats|v0\/(news|coin-tags)/;
  await page.route(failing, (route) => route.fulfill({ status: 503, json: { message: 'Busy' } }));
  await page.route(/investors-list/, (route) => route.fulfill({ json: { investors: null } }));
  await page.route(/funding-rounds|launchpools/, (route) => route.fulfill({ json: null }));
  await openCoin(page, 'fetch-ai');
  await expect(heading(page, /^FET /)).toBeVisible();
  await expect(button(page, /^Contracts, /)).toBeAttached();
  await expect(button(page, /^Funds, /)).toHaveCount(0);
  await expect(page.getByText('FDV')).toHaveCount(0);

  await expect(button(page, 'Tags, Token, Artificial Intelligence')).toBeAttached();

  const message = page.getByText("Couldn't be loaded. Try again");
  // A screen that has just come asks again for what failed, and takes no touch until then.
  await message.hover();
  await page.unroute(failing);
  await message.click();
  await expect(page.getByText('FDV')).toBeAttached();
  await expect(button(page, /^Tags, /)).toBeAttached();
  await expect(page.getByText('Try again')).toHaveCount(0);
});
