import { openApp } from './openApp';
import { expect, test, type Page } from './test';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

function hold() {
  let end = () => {};
  const isOver = new Promise<void>((resolve) => (end = resolve));
  return { isOver, end: () => end() };
}

test('what cannot be loaded leaves the screen as it is, and opens with the next tap', async ({ page }) => {
  await openApp(page);
  const coin = page.getByText('Bitcoin', { exact: true });
  await expect(coin).toBeVisible();
  const scripts = /\.(js|bundle)(\?|$)/;

  for (const [name, shown] of [
    ['Filter', 'Circulating Supply'],
    ['24H', 'Period Change'],
  ] as const) {
    await page.route(scripts, (route) => route.abort());
    await button(page, name).first().click();
    const message = page.getByRole('alertdialog');
    await expect(message).toContainText('could not be loaded');
    await button(page, 'OK').click();
    await expect(coin).toBeVisible();

    await page.unroute(scripts);
    await button(page, name).first().click();
    await expect(page.getByText(shown).first()).toBeVisible();
    if (name === 'Filter') await button(page, 'Back').last().click();
  }
});

for (const tab of ['Watchlist', 'Portfolio'])
  test(`the ${tab} says that it is on its way over a slow line`, async ({ page }) => {
    const code = hold();
    await page.route(/(WatchListCoins|Portfolio)Stack.*\.js/, (route) =>
      code.isOver.then(() => route.continue()),
    );
    await openApp(page);
    await page.getByRole('tab', { name: tab }).click();
    await expect(page.getByRole('progressbar')).toBeVisible();
    code.end();
    await expect(page.getByRole('button', { name: 'Sign In' })).toBeVisible();
  });

for (const { name, list, title = name, question } of [
  { name: 'Ethereum', title: /^ETH /, question: /v0\/coins\/ethereum\?/ },
  { name: 'Amberlight Capital', list: 'Funds', question: /coin-funds\/by-slug/ },
  { name: 'Sproutpad', list: /^Launchpads/, question: /ido-platforms\/by-key/ },
])
  test(`the page of ${name} names it before anything has come, and when nothing comes`, async ({ page }) => {
    const code = hold();
    await page.route(/DetailStack.*\.js/, (route) => code.isOver.then(() => route.continue()));
    const reply = hold();
    await page.route(question, (route) => reply.isOver.then(() => route.fulfill({ status: 500, json: {} })));
    await openApp(page);
    if (list) {
      await button(page, 'Explore').click();
      await page.getByRole('menuitem', { name: list }).click();
    }
    await page.getByText(name, { exact: true }).filter({ visible: true }).last().click();

    const heading = page.getByRole('heading', { name: title });
    await expect(heading).toBeVisible();
    const place = await heading.boundingBox();
    const asked = page.waitForRequest(question);
    code.end();
    await asked;
    expect(await heading.boundingBox()).toEqual(place);
    reply.end();
    await expect(button(page, 'Try again')).toBeVisible();
    await expect(heading).toBeVisible();
  });

test('languages that could not be loaded are there for the next who comes to choose', async ({ page }) => {
  const languages = /mobile\/v1\/locale/;
  const choose = () => page.getByRole('button', { name: /^Language/ }).click();
  await page.route(languages, (route) => route.fulfill({ status: 503, json: {} }));
  await openApp(page);
  await button(page, 'Menu').click();
  const failed = page.waitForResponse(languages);
  await choose();
  await failed;
  await page.unroute(languages);
  await button(page, 'Back').click();
  await choose();
  await expect(page.getByRole('radio', { name: 'Русский' })).toBeVisible();
});
