import { comeBackFromOtherApp } from './comeBackFromOtherApp';
import { openApp } from './openApp';
import { expect, test, type APIRequestContext, type Page } from './test';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).last();
const coin = (page: Page, symbol: string) => page.getByText(symbol, { exact: true }).last();

/** Signs in as somebody new, with these coins in a watchlist. */
async function openWatchlist(page: Page, request: APIRequestContext, coinKeys?: string[]) {
  const person = { access_token: `${crypto.randomUUID()}@ovalix.app` };
  const { token } = await (await request.post('/api/v0/auth/google-id', { data: person })).json();
  const headers = { authorization: `Bearer ${token}` };
  if (coinKeys) {
    const list = { name: 'Moon', color: '#0587FF' };
    const { data } = await (await request.post('/api/v0/user/watchlist', { headers, data: list })).json();
    if (coinKeys.length)
      await request.patch(`/api/v0/user/watchlist/${data.id}/addCoins`, { headers, data: { coinKeys } });
  }
  await page.addInitScript((session) => sessionStorage.setItem('ovalix.session', session), token);
  await openApp(page, { tab: 'TABS_WATCHLIST' });
}

test('a first list is made, filled, renamed and deleted', async ({ page, request }) => {
  await openWatchlist(page, request);
  await button(page, 'Create Watchlist').click();
  await page.getByRole('textbox').last().fill('Sun');
  await page.route('**/v0/user/watchlist', (route) => route.fetch().then(() => route.abort()), { times: 1 });
  await button(page, 'Create Watchlist').click();
  await button(page, 'OK').click();
  await page.getByRole('textbox').last().fill('Moon');
  await button(page, 'Create Watchlist').dblclick();

  await expect(page.getByText('Your Watchlist Is Empty')).toBeVisible();
  await button(page, 'Add Coins').click();
  await page.getByRole('checkbox', { name: 'BTC Bitcoin', exact: true }).click();
  await page.getByPlaceholder('Search').last().fill('chainl');
  await page.getByRole('checkbox', { name: 'LINK Chainlink', exact: true }).click();
  await button(page, 'Save Selected Coins').click();
  await expect(coin(page, 'LINK')).toBeVisible();
  await expect(coin(page, 'BTC')).toBeVisible();

  await button(page, 'Moon').click();
  await button(page, 'Edit').focus();
  await button(page, 'Edit').click();
  await page.getByRole('textbox').last().fill('Mars');
  await button(page, 'Rename WatchList').click();
  await expect(page.getByRole('radio', { name: 'Mars' })).toBeVisible();
  await button(page, 'Delete').focus();
  await button(page, 'Delete').click();
  await button(page, 'Yes').click();
  await expect(page.getByRole('radio')).toHaveCount(0);
});

test('the coins are searched and drawn as charts, also after a reload', async ({ page, request }) => {
  await openWatchlist(page, request, ['bitcoin', 'ethereum']);
  await expect(coin(page, 'BTC')).toBeVisible();
  await button(page, 'Search').click();
  await expect(page.getByPlaceholder('Search').last()).toBeFocused();
  await page.keyboard.type('eth');
  await expect(coin(page, 'BTC')).toBeHidden();
  await page.getByPlaceholder('Search').last().fill('nothing like it');
  await expect(page.getByText('Not found. Change filters.')).toBeVisible();
  await page.getByPlaceholder('Search').last().fill('');

  await page
    .getByRole('button', { name: /display|layers|list/i })
    .last()
    .click();
  await page.getByRole('radio', { name: 'Big Chart' }).click();
  await expect(page.getByRole('button', { name: 'Bitcoin' }).locator('path').first()).toBeVisible();
  await page.reload();
  await expect(page.getByRole('button', { name: 'Bitcoin' }).locator('path').first()).toBeVisible();
});

test('whoever comes back finds the coins in their place until newer prices have come', async ({
  page,
  request,
}) => {
  const keys = ['bitcoin', 'ethereum', 'solana', 'dogecoin', 'cardano', 'tron', 'chainlink', 'litecoin'];
  await page.clock.install();
  await page.setViewportSize({ width: 320, height: 568 });
  await openWatchlist(page, request, keys);
  await button(page, /^Rank/).click();
  await page.mouse.move(160, 300);
  await page.mouse.wheel(0, 150);
  const row = button(page, /DOGE/);
  await expect(row).toBeInViewport();
  const place = await row.boundingBox();

  let letGo = () => {};
  const held = new Promise<void>((resolve) => (letGo = resolve));
  await page.route('**/user/watchlist/*/coins', async (route) => {
    const { data } = await (await route.fetch()).json();
    await held;
    await route.fulfill({ json: { data: data.map((coin: object) => ({ ...coin, price: { USD: 7777 } })) } });
  });
  await page.clock.fastForward('20:00:00');
  const asked = page.waitForRequest('**/user/watchlist/*/coins');
  await comeBackFromOtherApp(page);
  await asked;
  expect(await row.boundingBox()).toEqual(place);
  letGo();
  await expect(row).toContainText('$ 7,777');
  expect(await row.boundingBox()).toEqual(place);
});

test('a failure is no empty list, and no invitation to make a first one', async ({ page, request }) => {
  await page.route('**/user/watchlist/*/coins', (route) => route.fulfill({ status: 500, body: 'oops' }));
  await openWatchlist(page, request, ['bitcoin']);
  await expect(page.getByText('something went wrong')).toBeVisible();
  await page.unroute('**/user/watchlist/*/coins');
  await button(page, 'Try again').click();
  await expect(coin(page, 'BTC')).toBeVisible();
});

test('the way to more coins stays at hand and covers nothing', async ({ page, request }) => {
  await page.setViewportSize({ width: 320, height: 568 });
  await openWatchlist(page, request, ['bitcoin', 'ethereum', 'solana', 'dogecoin', 'cardano', 'tron']);
  await expect(coin(page, 'BTC')).toBeVisible();
  await page.mouse.move(160, 300);
  await page.mouse.wheel(0, 100);
  const add = await button(page, 'Add Coins').boundingBox();
  const search = await button(page, 'Search').boundingBox();
  expect(add?.y).toBeGreaterThanOrEqual(0);
  expect((add?.y ?? 0) + (add?.height ?? 0)).toBeLessThanOrEqual(search?.y ?? 0);
});

test('a single price makes no line, and no prices yet are not the same as none', async ({
  page,
  request,
}) => {
  let answer = () => {};
  const isAnswered = new Promise<void>((resolve) => {
    answer = resolve;
  });
  const data = { bitcoin: { prices: [1, 2] }, ethereum: { prices: [1] } };
  await page.route('**/prices-by-coin*', async (route) => {
    await isAnswered;
    await route.fulfill({ json: { data } });
  });
  await openWatchlist(page, request, ['bitcoin', 'ethereum']);
  await button(page, 'Display options').click();
  await page.getByRole('radio', { name: 'Small Chart' }).click();
  await expect(page.getByRole('button', { name: 'Ethereum' }).getByRole('progressbar')).toBeVisible();
  await expect(page.getByText('No data available')).toHaveCount(0);
  answer();
  await expect(page.getByText('No data available')).toHaveCount(1);
  await expect(page.getByRole('button', { name: 'Bitcoin' }).locator('path').first()).toBeVisible();
});
