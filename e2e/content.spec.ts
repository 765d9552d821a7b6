import { comeBackFromOtherApp } from './comeBackFromOtherApp';
import { openApp } from './openApp';
import { swipe } from './swipe';
import { expect, test, type Page } from './test';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).last();
const cards = (page: Page) => page.getByRole('link');

async function openContent(page: Page) {
  await openApp(page, { tab: 'TABS_HOME' });
  await button(page, 'Explore').click();
  await page.getByRole('menuitem', { name: /Insights & News/ }).click();
  await expect(cards(page).first()).toBeVisible();
}

test('an article is read, shared and left', async ({ page }) => {
  await openContent(page);
  // The first reply holds none.
  await page.route('**/v0/articles/*', (route) => route.fulfill({ json: { data: null } }), { times: 1 });
  await cards(page).first().click();
  await button(page, 'Try again').click();
  await expect(page.getByText(/min read · by /).last()).toBeVisible();
  await button(page, 'Enlarge the picture').click();
  // A finger that moves looks around in it, one that only taps closes it.
  await swipe(page, { x: 300, y: 420 }, { x: 100, y: 440 });
  await page.waitForTimeout(500);
  await expect(button(page, 'Close')).toBeVisible();
  await page.touchscreen.tap(195, 420);
  await expect(button(page, 'Close')).toBeHidden();
  await button(page, 'Enlarge the picture').click();
  // The cross lies over "Share", which a double tap leaves alone.
  await button(page, 'Close').dblclick({ delay: 50 });
  await expect(button(page, 'Close')).toBeHidden();
  await button(page, 'Share').click();
  await expect.poll(() => page.evaluate(() => window.ovalixDevice?.shared?.length)).toBe(1);
  await button(page, 'Back').click();

  // News of these sources are read in the app as well.
  await page.getByRole('tab', { name: 'News', exact: true }).click();
  const news = cards(page).filter({
    hasText: /Blockside Weekly|Harbour Wire|Ledger Lane|Long Tail Report|Node Notes/,
  });
  await news.first().click();
  await expect(button(page, 'Share')).toBeVisible();
});

test('a swipe from the left edge turns tabs only where no page lies behind them', async ({ page }) => {
  const tab = (name: string) => page.getByRole('tab', { name, exact: true });
  const openAndSwipe = async (name: string, x: number) => {
    await tab(name).click();
    await page.waitForTimeout(500);
    await swipe(page, { x, y: 500 }, { x: 340, y: 500 });
    await page.waitForTimeout(500);
  };
  await openApp(page);
  // Further in, a browser takes the touch for one on the nearest card.
  await openAndSwipe('Gainers', 2);
  await expect(tab('Gainers')).toHaveAttribute('aria-selected', 'false');

  await button(page, 'Explore').click();
  await page.getByRole('menuitem', { name: /Insights & News/ }).click();
  await openAndSwipe('News', 2);
  await expect(tab('News')).toHaveAttribute('aria-selected', 'true');
  await openAndSwipe('News', 40);
  await expect(tab('News')).toHaveAttribute('aria-selected', 'false');
});

test('pictures that failed come with the connection', async ({ page }) => {
  const pictures = /\/pictures\/scenes\//;
  await page.route(pictures, (route) => route.abort());
  const lost = page.waitForEvent('requestfailed', (request) => pictures.test(request.url()));
  await openContent(page);
  await lost;
  await page.unroute(pictures);
  const picture = cards(page).first().locator('img');
  await expect(async () => {
    await page.evaluate(() => window.dispatchEvent(new Event('online')));
    expect(await picture.evaluate((image: HTMLImageElement) => image.naturalWidth)).toBeGreaterThan(0);
  }).toPass();
});

test('sources and topics narrow the news, and the search finds both kinds', async ({ page }) => {
  await openContent(page);
  await page.getByRole('tab', { name: 'News', exact: true }).click();
  const topic = page.getByRole('radio', { name: 'Exchanges' });
  const narrowed = page.waitForRequest(/\/v0\/news\?.*tag=/);
  await topic.click();
  await narrowed;
  await expect(topic).toBeChecked();

  await button(page, 'Display options').click();
  const source = page.getByRole('checkbox').first();
  await source.click();
  const filtered = page.waitForRequest(/\/v0\/news\?.*sourceIds=\d/);
  await button(page, 'Back').click();
  expect((await filtered).url()).not.toContain('tag=');
  await expect(topic).not.toBeChecked();

  await button(page, 'Search').click();
  await page.getByPlaceholder('Search').last().fill('token sale');
  await expect(cards(page).filter({ hasText: 'token sale' }).last()).toBeVisible();
  await page.getByPlaceholder('Search').last().fill('nothing like it');
  await expect(page.getByText('any matches for not “nothing like it”')).toBeVisible();
});

test('whoever comes back to the middle of the news finds it in its place, under newer ones', async ({
  page,
}) => {
  await page.clock.install();
  await openContent(page);
  await page.getByRole('tab', { name: 'News', exact: true }).click();
  await expect(cards(page).last()).toBeVisible();
  await page.mouse.move(200, 500);
  await page.mouse.wheel(0, 1200);
  await expect(cards(page).filter({ visible: true }).first()).not.toBeInViewport();
  const title = await page.evaluate(
    () =>
      document.elementFromPoint(100, 400)?.closest('[role=link],a')?.querySelector('div[dir]')?.textContent,
  );
  const article = page.getByText(title ?? '', { exact: true }).last();
  const place = await article.boundingBox();

  await page.route(/\/v0\/news\?/, async (route) => {
    const reply = await route.fetch();
    const { data, ...rest } = await reply.json();
    const newer = [1, 2, 3].map((id) => ({ ...data[0], id, urlId: `newer-${id}`, title: `Newer ${id}` }));
    const isFirst = !route.request().url().includes('cursorId');
    const all = isFirst ? [...newer, ...data] : data;
    const today = all.map((item: object) => ({ ...item, source: { name: 'Today' } }));
    await route.fulfill({ json: { ...rest, data: today } });
  });
  await page.clock.fastForward('20:00:00');
  await comeBackFromOtherApp(page);
  await expect(cards(page).filter({ has: article })).toContainText('Today');
  expect(await article.boundingBox()).toEqual(place);
  await page.mouse.wheel(0, -5000);
  await expect(page.getByText('Newer 1').last()).toBeInViewport();
});
