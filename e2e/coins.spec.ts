import { comeBackFromOtherApp } from './comeBackFromOtherApp';
import { openApp } from './openApp';
import { expect, test, type Page } from './test';

const COINS = '**/mobile/v1/coins?**';

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true });
const text = (page: Page, value: string) => page.getByText(value, { exact: true }).filter({ visible: true });
const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });

/** Notes what the paged list is asked for. */
function listen(page: Page) {
  const asked: string[] = [];
  page.on('request', (request) => {
    const { pathname, searchParams } = new URL(request.url());
    if (!pathname.endsWith('mobile/v1/coins')) return;
    const keys = ['mode', 'orderBy', 'orderDirection', 'period', 'page'];
    asked.push(keys.map((key) => searchParams.get(key)).join(' '));
  });
  return asked;
}

async function scrollToEnd(page: Page) {
  await page.mouse.move(200, 500);
  await page.mouse.wheel(0, 5000);
}

/** The name of the coin in the middle of the screen. */
async function findCoinInSight(page: Page) {
  const name = await page.evaluate(
    () =>
      document.elementFromPoint(100, 400)?.closest('button')?.querySelectorAll('div[dir]')[1]?.textContent,
  );
  return text(page, name ?? '').last();
}

async function pullDown(page: Page) {
  await page.mouse.move(200, 300);
  await page.mouse.down();
  await page.mouse.move(200, 600, { steps: 10 });
  await page.mouse.up();
}

/** The test tool itself can only tap. */
async function lendFinger(page: Page) {
  const devtools = await page.context().newCDPSession(page);
  let at = { x: 0, y: 0 };
  const touch = (type: 'touchStart' | 'touchMove', x: number, y: number) => {
    at = { x, y };
    return devtools.send('Input.dispatchTouchEvent', { type, touchPoints: [at] });
  };
  return {
    down: (x: number, y: number) => touch('touchStart', x, y),
    async move(right: number, down: number) {
      for (let step = 0; step < 16; step += 1) await touch('touchMove', at.x + right / 16, at.y + down / 16);
    },
    up: () => devtools.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] }),
  };
}

test('the market goes on while a person scrolls, and a coin leads back to its row', async ({ page }) => {
  const asked = listen(page);
  await openApp(page);
  await expect(text(page, 'Bitcoin')).toBeInViewport();
  await scrollToEnd(page);
  await expect.poll(() => asked).toEqual([1, 2].map((number) => `all rank ASC 24H ${number}`));
  await expect(text(page, 'Bitcoin')).toHaveCount(0);
  await expect(button(page, /^Rank/)).toBeInViewport();
  await page.mouse.wheel(0, -400);

  const coin = await findCoinInSight(page);
  const place = await coin.boundingBox();
  await coin.click();
  await expect(tab(page, 'Gainers')).toBeHidden();
  await page.goBack();
  await expect(tab(page, 'Gainers')).toBeVisible();
  await expect.poll(() => coin.boundingBox()).toEqual(place);
});

test('whoever comes back after a night finds new prices in the rows that were there', async ({ page }) => {
  await page.clock.install();
  const asked = listen(page);
  await openApp(page);
  await expect(text(page, 'Bitcoin')).toBeInViewport();
  await scrollToEnd(page);
  await expect.poll(() => asked.length).toBe(2);
  await expect(text(page, 'Bitcoin')).toHaveCount(0);
  const coin = await findCoinInSight(page);
  const place = await coin.boundingBox();

  await page.route(COINS, async (route) => {
    const reply = await route.fetch();
    const { data, ...rest } = await reply.json();
    const today = data.map((known: object) => ({ ...known, price: { USD: 7777 } }));
    await route.fulfill({ json: { ...rest, data: today } });
  });
  await page.clock.fastForward('20:00:00');
  expect(asked).toHaveLength(2);
  await comeBackFromOtherApp(page);
  await expect(coin.locator('xpath=ancestor::button')).toContainText('$ 7,777');
  // A name has the room that its price leaves.
  expect((await coin.boundingBox())?.y).toBe(place?.y);
  await comeBackFromOtherApp(page);
  expect(asked.slice(2)).toEqual(asked.slice(0, 2));
});

test('columns and periods ask for another list, which starts at its top', async ({ page }) => {
  const asked = listen(page);
  await openApp(page);
  await expect(text(page, 'Bitcoin')).toBeVisible();
  await scrollToEnd(page);
  await expect.poll(() => asked.length).toBe(2);

  await button(page, 'M.Cap/Volume').click();
  await expect(button(page, 'M.Cap/Volume, ascending')).toBeVisible();
  await button(page, 'M.Cap/Volume').click();
  await expect(text(page, 'Bitcoin')).toBeInViewport();

  await button(page, '24H').first().click();
  await page.getByRole('radio', { name: '7D' }).click();
  await expect(button(page, 'Price / 7D %')).toBeVisible();
  await expect
    .poll(() => asked.slice(2))
    .toEqual(['all marketCap ASC 24H 1', 'all marketCap DESC 24H 1', 'all marketCap DESC 7D 1']);

  await tab(page, 'New ATH').click();
  await expect(button(page, 'ATH/Date, descending')).toBeVisible();
  await expect.poll(() => asked.at(-1)).toBe('ath athDate DESC 24H 1');
});

test('prices in bitcoin come at once, although the person goes on scrolling', async ({ page }) => {
  await openApp(page);
  await page.evaluate(() => setInterval(() => window.dispatchEvent(new WheelEvent('wheel')), 200));
  await page.getByRole('radio', { name: 'BTC' }).click();
  await expect(button(page, /Ethereum/)).toContainText('Ƀ 0.');
});

for (const [what, reply, message] of [
  ['an error', { status: 500, json: { message: 'Down' } }, 'Oh, something went wrong'],
  ['a page of a proxy', { contentType: 'text/html', body: '<h1>Sign in</h1>' }, 'Oh, something went wrong'],
  ['no coins', { json: { data: [], meta: { count: 0 } } }, 'Not found. Change filters.'],
] as const) {
  test(`${what} in place of the market: a pull brings it back`, async ({ page }) => {
    await page.route(COINS, (route) => route.fulfill(reply));
    await openApp(page);
    await expect(text(page, message)).toBeVisible();
    await page.unroute(COINS);
    await pullDown(page);
    await expect(text(page, 'Bitcoin')).toBeVisible();
  });
}

test('on a narrow phone names have all the room up to the price', async ({ page }) => {
  await page.setViewportSize({ width: 320, height: 1300 });
  await openApp(page);
  for (const name of ['Hyperliquid', 'Bitcoin Cash', 'UNUS SED LEO']) {
    const { scrollWidth, clientWidth } = await text(page, name).evaluate(({ scrollWidth, clientWidth }) => ({
      scrollWidth,
      clientWidth,
    }));
    expect(scrollWidth, name).toBe(clientWidth);
  }
});

test('large text on a narrow phone cuts no figure', async ({ page }) => {
  await page.setViewportSize({ width: 320, height: 568 });
  await page.addInitScript(() =>
    document.addEventListener('DOMContentLoaded', () => {
      document.documentElement.style.fontSize = '150%';
    }),
  );
  await openApp(page, { isFontScale: true });
  await expect(text(page, 'Bitcoin')).toBeVisible();
  const cut = await page
    .getByText(/^\$ /)
    .evaluateAll((figures) =>
      figures.filter((figure) => figure.scrollWidth > figure.clientWidth).map((figure) => figure.textContent),
    );
  expect(cut).toEqual([]);
});

test('the tab bar makes way while the list goes down, and comes back on the way up and for a keyboard', async ({
  page,
}) => {
  await openApp(page);
  await expect(text(page, 'Bitcoin')).toBeVisible();
  await page.mouse.move(200, 500);
  await page.mouse.wheel(0, 600);
  await expect(button(page, 'Explore')).not.toBeInViewport();
  await page.mouse.wheel(0, -100);
  await expect(button(page, 'Explore')).toBeInViewport({ ratio: 0.9 });
  await page.mouse.wheel(0, 600);
  await expect(button(page, 'Explore')).not.toBeInViewport();
  await page.getByRole('tab', { name: 'Watchlist' }).focus();
  await expect(button(page, 'Explore')).toBeInViewport({ ratio: 0.9 });
});

test('recycled rows are read out and reached by the keyboard in the order in which they are seen', async ({
  page,
}) => {
  await openApp(page);
  await expect(text(page, 'Bitcoin')).toBeVisible();
  await page.mouse.move(200, 500);
  await page.mouse.wheel(0, 1200);
  await expect(text(page, 'Bitcoin')).toHaveCount(0);

  const rows = page.locator('[aria-owns]');
  const spokenPlaces = await rows.evaluate((owner) =>
    (owner.getAttribute('aria-owns') ?? '')
      .split(' ')
      .map((id) => document.getElementById(id)?.offsetTop ?? NaN),
  );
  expect(new Set(spokenPlaces.slice(1).map((top, index) => top - (spokenPlaces[index] ?? NaN)))).toEqual(
    new Set([62]),
  );

  const focusedPlace = () => page.evaluate(() => document.activeElement?.parentElement?.offsetTop ?? NaN);
  await button(page, 'M.Cap/Volume').press('Tab');
  const start = await focusedPlace();
  for (let step = 1; step <= 35; step += 1) {
    await page.keyboard.press('Tab', { delay: 30 });
    expect(await focusedPlace()).toBe(start + step * 62);
  }
});

test('a pull asks the service again, and leaves the row under the pointer alone', async ({ page }) => {
  const asked = listen(page);
  await openApp(page);
  await expect(text(page, 'Bitcoin')).toBeVisible();
  await text(page, 'Ethereum').hover();
  await page.mouse.down();
  await expect(button(page, /Ethereum/)).toHaveCSS('opacity', '0.2');
  await page.mouse.move(100, 600, { steps: 10 });
  await expect(button(page, /Ethereum/)).toHaveCSS('opacity', '1');
  await page.mouse.up();
  await expect.poll(() => asked).toEqual(['all rank ASC 24H 1', 'all rank ASC 24H 1']);
  await expect(tab(page, 'Gainers')).toBeVisible();
});

test('a swipe with the mouse between the tabs opens no coin, and the next click counts', async ({ page }) => {
  await openApp(page);
  await expect(text(page, 'Bitcoin')).toBeVisible();
  await page.mouse.move(340, 330);
  await page.mouse.down();
  await page.mouse.move(60, 330, { steps: 14 });
  await page.mouse.up();
  // Whether the page turns depends on the speed of the hand.
  await tab(page, 'Categories').first().click();
  await button(page, 'DeFi').click();
  await expect(page.getByRole('heading', { name: 'DeFi' })).toBeVisible();
  await page.goBack();
  await expect(tab(page, 'Gainers')).toBeVisible();
});

test('a finger that scrolls lets go of its row, and the next one swipes to another tab', async ({ page }) => {
  await openApp(page);
  await tab(page, 'Categories').click();
  await tab(page, 'Sub-Categories').click();
  const row = button(page, 'Layer 2');
  await row.hover();
  const y = ((await row.boundingBox())?.y ?? NaN) + 20;
  const finger = await lendFinger(page);

  await finger.down(200, y);
  await expect(row).toHaveCSS('opacity', '0.2');
  await finger.move(0, -100);
  await expect(row).toHaveCSS('opacity', '1');
  // The list still glides when the next finger comes.
  await finger.move(0, -100);
  await finger.up();

  await finger.down(40, 500);
  await finger.move(320, 0);
  await finger.up();
  await expect(tab(page, 'All coins')).toHaveAttribute('aria-selected', 'true');
});

test('each of three quick swipes turns one tab, though their pages are still to be drawn', async ({
  page,
}) => {
  await openApp(page);
  await expect(text(page, 'Bitcoin')).toBeVisible();
  const finger = await lendFinger(page);
  for (let turn = 0; turn < 3; turn++) {
    await finger.down(340, 500);
    await finger.move(-240, 0);
    await finger.up();
  }
  await expect(tab(page, 'Losers')).toHaveAttribute('aria-selected', 'true');
});

test('the focus on a row of a tab that was left moves nothing', async ({ page }) => {
  await openApp(page);
  await tab(page, 'Categories').click();
  await expect(text(page, 'DeFi')).toBeInViewport();
  await tab(page, 'All coins').click();
  await expect(text(page, 'DeFi')).not.toBeInViewport();

  await page.locator('button', { hasText: 'DeFi' }).focus();
  await expect(text(page, 'Bitcoin')).toBeInViewport();
});

test('the tab key skips a tab that was left', async ({ page }) => {
  await openApp(page);
  await expect(text(page, 'Bitcoin')).toBeVisible();
  await tab(page, 'Categories').click();
  await expect(text(page, 'DeFi')).toBeInViewport();

  await page.getByRole('tablist').first().getByRole('tab').last().focus();
  await page.keyboard.press('Tab');
  await expect(page.locator(':focus')).toBeInViewport();
  await expect(page.locator('[aria-hidden="true"] :focus')).toHaveCount(0);
});

test('rows stay when the next page fails, and reaching the end asks again', async ({ page }) => {
  const asked = listen(page);
  await openApp(page);
  await expect(text(page, 'Bitcoin')).toBeVisible();
  await page.route(/coins\?.*page=2/, (route) => route.fulfill({ status: 500 }), { times: 1 });
  const failure = page.waitForResponse(/coins\?.*page=2/);
  await scrollToEnd(page);
  await failure;

  const success = page.waitForResponse(/coins\?.*page=2/);
  // The list hears of the failure a little later than the test.
  await expect(async () => {
    await page.mouse.wheel(0, -300);
    await scrollToEnd(page);
    expect(asked.length).toBeGreaterThan(2);
  }).toPass();
  expect((await success).ok()).toBe(true);
});

test('categories and tags lead to their coins', async ({ page }) => {
  await openApp(page);
  await tab(page, 'Categories').click();
  await expect(button(page, 'M.Cap / 24H %, descending')).toBeVisible();
  await tab(page, 'Sub-Categories').click();
  await expect(button(page, 'Layer 1')).toContainText('%');
  await button(page, 'Name').click();
  await button(page, 'Layer 1').click();

  await expect(page.getByRole('heading', { name: 'Layer 1' })).toBeVisible();
  await expect(text(page, 'Ethereum')).toBeInViewport();
  await button(page, /^Name/).last().click();
  await expect(text(page, 'Algorand')).toBeInViewport();
});

test('a category that could not be loaded comes with the next pull', async ({ page }) => {
  await openApp(page);
  await tab(page, 'Categories').click();
  await page.route('**/coin-categories/by-slug/defi', (route) => route.fulfill({ status: 500 }), {
    times: 1,
  });
  await button(page, 'DeFi').click();
  // A new screen takes no touch at first.
  await text(page, 'Oh, something went wrong').hover();
  await pullDown(page);
  await expect(text(page, 'Uniswap')).toBeVisible();
});

test('a filter that could not be applied shows no coins until a pull applies it', async ({ page }) => {
  await openApp(page);
  await tab(page, 'Categories').click();
  await button(page, 'DeFi').click();
  await expect(text(page, 'Uniswap')).toBeVisible();

  await page.route('**/coins/filters2?**', (route) => route.fulfill({ status: 500 }), { times: 1 });
  await button(page, 'Filter').last().click();
  await button(page, 'Type').click();
  await page.getByRole('radio', { name: 'Token', exact: true }).click();
  await page.goBack();
  await page.goBack();
  // Whoever has just left a screen can't touch the next one at first.
  await text(page, 'Oh, something went wrong').hover();
  await pullDown(page);
  await expect(text(page, 'Uniswap')).toBeVisible();
});
