import { FORGETFUL_WALLET, SILENT_WALLET } from '../service/users/chains';
import { openApp } from './openApp';
import { swipe } from './swipe';
import { expect, test, type APIRequestContext, type Page } from './test';

const ETH_WALLET = '0x52908400098527886E0F7030069857D2E4169EE7';
const SOL_WALLET = '7YkQpD3mVw9XzRb5cNtHs2LgEu8FjAa4KoWi6BvCnMxT';

const visible = { visible: true };
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter(visible).last();
const text = (page: Page, words: string | RegExp) => page.getByText(words, { exact: true }).filter(visible);
/** On the open tab alone: the others lie beside it. */
const dollars = (page: Page) =>
  page.getByText(/^\$\s/).and(page.locator(':not([aria-hidden="true"] *)')).filter(visible);
const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true }).last();

/** Signs in as somebody new who follows these wallets, by the names of their portfolios. */
async function openTracker(
  page: Page,
  request: APIRequestContext,
  portfolios: Record<string, string[]> = {},
) {
  const person = { access_token: `${crypto.randomUUID()}@ovalix.app` };
  const { token } = await (await request.post('/api/v0/auth/google-id', { data: person })).json();
  const headers = { authorization: `Bearer ${token}` };
  // New portfolios stand first.
  for (const [name, addresses] of Object.entries(portfolios).reverse()) {
    const data = { name, color: '#3B6CCE' };
    const { id } = await (await request.post('/api/v0/portfolio', { headers, data })).json();
    for (const address of addresses)
      await request.post('/api/v0/portfolio/wallet', { headers, data: { address, portfolioId: id } });
  }
  await page.addInitScript((session) => sessionStorage.setItem('ovalix.session', session), token);
  await openApp(page, { tab: 'TABS_PORTFOLIO' });
}

const readEvents = (page: Page) =>
  page.evaluate(() =>
    (window.ovalixDevice?.events ?? []).map(({ name, params }) => `${name} ${params.app_type}`),
  );

test('a first wallet makes a portfolio, also after an address that is refused', async ({ page, request }) => {
  await openTracker(page, request);
  await button(page, /^Web3 Portfolio Tracker/).click();
  const address = page.getByPlaceholder('Paste wallet address');
  await address.fill('   ');
  await expect(button(page, 'Add Wallet')).toBeDisabled();
  await address.fill('no address');
  await button(page, 'Add Wallet').click();
  await expect(page.getByRole('alertdialog')).toContainText('not an address');
  await button(page, 'OK').click();
  await expect(address).toHaveValue('no address');

  await address.fill(` ${SOL_WALLET} `);
  await button(page, 'Add Wallet').click();
  await expect(button(page, 'Default Portfolio')).toBeVisible();
  await expect(text(page, 'Solana')).toBeVisible();
  expect(await readEvents(page)).toContain('Add_portfolio_first Tracker');
});

test('a coin tells its wallets, and these lead to what was done with it', async ({ page, request }) => {
  await openTracker(page, request, { Mine: [ETH_WALLET, SOL_WALLET] });
  await button(page, /^\$ .*\$ [\d,]+/)
    .first()
    .waitFor();
  await expect(page.getByRole('progressbar')).toHaveCount(0);
  const row = page.getByRole('button', { name: /\$/ }).filter(visible).first();
  await row.click();
  await expect(text(page, 'Details')).toBeVisible();
  await button(page, /^0x529\.\.\.69EE7/).click();

  await expect(tab(page, 'Transactions')).toHaveAttribute('aria-selected', 'true');
  await expect(button(page, 'Ethereum (ETH)')).toBeVisible();
  await expect(text(page, /ETH$/).first()).toBeVisible();
  await button(page, 'Clear').click();
  await expect(button(page, 'Search')).toBeVisible();
});

test('masked amounts are masked everywhere', async ({ page, request }) => {
  await openTracker(page, request, { Mine: [SOL_WALLET] });
  await expect(text(page, 'Solana')).toBeVisible();
  await button(page, 'Hide amounts').click();
  await expect(text(page, '*****').first()).toBeVisible();

  await tab(page, 'Allocation').click();
  await expect(text(page, 'Token Allocation')).toBeVisible();
  await expect(dollars(page)).toHaveCount(0);
  await tab(page, 'Transactions').click();
  const transaction = page
    .getByRole('button', { name: /^(Sent|Received)/ })
    .filter(visible)
    .first();
  await expect(transaction).toContainText('*****');
  await expect(dollars(page)).toHaveCount(0);
  await transaction.click();
  await expect(page.getByRole('dialog')).toContainText('*****');
});

test('a network that does not answer is named and asked again', async ({ page, request }) => {
  await openTracker(page, request, { Mine: [SILENT_WALLET, FORGETFUL_WALLET] });
  const sheet = page.getByRole('dialog');
  await expect(sheet).toContainText('TVx8L...A4uKt');
  await expect(sheet).toContainText('Tron');
  await expect(sheet).not.toContainText('Bitcoin');
  const asked = page.waitForRequest(/balance\/TVx8L.*networks=TRON/);
  await button(page, 'Refresh').click();
  await asked;
  await expect(sheet).toBeVisible();
  await button(page, 'Close').click();
  await expect(sheet).toBeHidden();
  // The total goes on telling that something is missing.
  await button(page, 'What is missing').click();
  await expect(sheet).toContainText('Tron');
});

test('without any answer there is no total, but a way to try again', async ({ page, request }) => {
  await page.route(/v0\/portfolio\/balance/, (route) => route.fulfill({ status: 500, body: '{}' }));
  await openTracker(page, request, { Mine: [SOL_WALLET] });
  await expect(text(page, 'N/A').first()).toBeVisible();
  await page.unroute(/v0\/portfolio\/balance/);
  await button(page, 'Try again').click();
  await expect(text(page, 'Solana')).toBeVisible();
  await expect(text(page, /^\$\s\d+,\d+$/).first()).toBeVisible();
});

test('a lost connection is told once, without complaints about code that nobody has asked for', async ({
  page,
  context,
  request,
}) => {
  const firstAnswer = page.waitForResponse(/balance\?.*network=SOL/);
  await page.route(/balance\?.*network=(?!SOL)/, async (route) => {
    await (await firstAnswer).finished();
    await context.setOffline(true);
    await route.abort();
  });
  await openTracker(page, request, { Mine: [SOL_WALLET, ETH_WALLET] });
  await expect(button(page, 'What is missing')).toBeVisible();
  await expect(text(page, 'Connection Failed')).toBeVisible();
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
});

test('a filter of networks says that it leaves nothing, and lets the coins of a new wallet through', async ({
  page,
  request,
}) => {
  await openTracker(page, request, { Mine: [ETH_WALLET] });
  const turnOff = async () => {
    await button(page, 'All Networks').click();
    await page.getByRole('checkbox', { name: 'All Networks' }).click();
    await button(page, 'Close').click();
    await expect(button(page, '0 networks')).toBeVisible();
    await expect(text(page, 'Nothing on the chosen networks').last()).toBeVisible();
  };
  await turnOff();
  await tab(page, 'Transactions').click();
  await turnOff();

  await button(page, 'Portfolios').click();
  await button(page, 'Add Wallet').click();
  await page.getByPlaceholder('Paste wallet address').fill(SOL_WALLET);
  await button(page, 'Add Wallet').click();
  await button(page, '0x529...69EE7').click();
  await page.getByRole('radio', { name: '7YkQp...CnMxT' }).click();
  await expect(text(page, /SOL$/).first()).toBeVisible();
  await tab(page, 'Portfolio').click();
  await expect(text(page, 'Solana')).toBeVisible();
});

test('a search that is closed at once still counts', async ({ page, request }) => {
  await openTracker(page, request, { Mine: [SOL_WALLET] });
  await expect(text(page, 'Solana')).toBeVisible();
  await button(page, 'Search').click();
  await page.getByPlaceholder('Search').last().fill('no such coin');
  await button(page, 'Close').click();
  await expect(text(page, 'Solana')).toBeHidden();
  await button(page, 'Search').click();
  await expect(page.getByPlaceholder('Search').last()).toHaveValue('no such coin');
});

test('the transfers of a coin are all there, on whichever networks it was chosen', async ({
  page,
  request,
}) => {
  const transfers = [
    ['BTC', 'BTC'],
    ['ETH', 'ETH'],
    ['BASE', 'ETH'],
  ].map(([network = '', symbol], place) => ({
    hash: `0x${place}`,
    network,
    timestamp: Date.UTC(2024, 0, 1),
    from: { address: 'another wallet' },
    to: { address: ETH_WALLET },
    coin: { key: symbol, name: symbol, symbol },
    price: 3000,
    value: 1,
    assetAddress: '-',
  }));
  await page.route(/portfolio\/history/, (route) => {
    const asked = new URL(route.request().url()).searchParams.get('network')?.split(',');
    return route.fulfill({
      json: { transactions: transfers.filter(({ network }) => asked?.includes(network)) },
    });
  });
  await openTracker(page, request, { Mine: [ETH_WALLET, FORGETFUL_WALLET] });
  await tab(page, 'Transactions').click();
  const rows = page.getByRole('button', { name: /^Received/ }).filter(visible);
  const choose = async (coin: RegExp) => {
    await button(page, 'Search').click();
    await button(page, coin).click();
  };
  const press = async (network: string) => {
    await button(page, /^(All Networks|\d+ networks)$/).click();
    await page.getByRole('checkbox', { name: network, exact: true }).click();
    await button(page, 'Close').click();
  };

  await choose(/^BTC/);
  await expect(rows).toHaveCount(1);
  await button(page, 'Clear').click();
  await press('All Networks');
  await press('Base');
  await choose(/^ETH/);
  await expect(rows).toHaveCount(1);
  await press('All Networks');
  await expect(rows).toHaveCount(2);
});

/** 600 of them, so many milliseconds apart. */
const serveTransactions = (page: Page, apart: number) => {
  const transactions = Array.from({ length: 600 }, (_, place) => ({
    hash: `0x${place}`,
    network: 'SOL',
    timestamp: Date.UTC(2024, 0, 1) + place * apart,
    from: { address: 'another wallet' },
    to: { address: SOL_WALLET },
    coin: { key: 'solana', name: 'Solana', symbol: 'SOL' },
    price: 100,
    value: 1000 + place,
    assetAddress: '-',
  }));
  return page.route(/portfolio\/history/, (route) => route.fulfill({ json: { transactions } }));
};

test('hundreds of transactions of one day never pass for none', async ({ page, request }) => {
  await serveTransactions(page, 1);
  await openTracker(page, request, { Mine: [SOL_WALLET] });
  const seen = await page.evaluateHandle(() => {
    const texts = new Set<string>();
    const look = () => texts.add(document.body.innerText.replace(/\s+/g, ' '));
    new MutationObserver(look).observe(document.body, { childList: true, subtree: true });
    return texts;
  });
  await tab(page, 'Transactions').click();
  await expect(text(page, /1,599 SOL/)).toBeVisible();
  expect(await seen.evaluate((texts) => [...texts].join())).not.toContain('have any transactions yet');
});

test('of many transactions the newest stand first and the oldest last, in whatever order they come', async ({
  page,
  request,
}) => {
  await serveTransactions(page, 3_600_000);
  await openTracker(page, request, { Mine: [SOL_WALLET] });
  await tab(page, 'Transactions').click();
  const rows = page.getByRole('button', { name: /^Received/ }).filter(visible);
  await expect(rows.first()).toContainText('1,599 SOL');
  await expect(rows.first()).toContainText('$ 159,900');
  await rows.first().hover();
  await expect(async () => {
    await page.mouse.wheel(0, 20_000);
    await expect(text(page, /1,000 SOL/)).toBeVisible({ timeout: 200 });
  }).toPass({ intervals: [50] });
});

test('portfolios are ordered, renamed and deleted', async ({ page, request }) => {
  await openTracker(page, request, { Alpha: [SOL_WALLET], Beta: [ETH_WALLET], Gamma: [] });
  await button(page, 'Alpha').click();
  const names = () => text(page, /^(Alpha|ALPHA|Beta|Gamma)$/).allTextContents();
  await expect(text(page, 'Gamma')).toBeVisible();
  await button(page, 'Sorting').click();
  await page.getByRole('slider', { name: 'Alpha' }).press('End');
  await button(page, 'Save').click();
  await expect.poll(names).toEqual(['Beta', 'Gamma', 'Alpha']);

  await button(page, 'Edit').focus();
  await button(page, 'Edit').click();
  const name = page.getByRole('textbox', { name: 'Rename Portfolio' });
  await name.fill('beta');
  await expect(text(page, 'The portfolio already exists')).toBeVisible();
  await name.fill('ALPHA');
  await button(page, 'Rename Portfolio').click();
  await expect.poll(names).toEqual(['Beta', 'Gamma', 'ALPHA']);

  await button(page, 'Delete').focus();
  await button(page, 'Delete').click();
  await button(page, 'Yes').click();
  await expect.poll(names).toEqual(['Beta', 'Gamma']);
  // After a dialog nothing can be touched at first.
  await text(page, 'Beta').hover();
  // A row takes a press over its whole width.
  const row = await text(page, 'Beta').boundingBox();
  await page.mouse.click(370, row?.y ?? 0);
  await expect(text(page, 'Ethereum')).toBeVisible();

  await page.reload();
  await button(page, 'Beta').click();
  await expect.poll(names).toEqual(['Beta', 'Gamma']);
});

test('a new portfolio is selected for whoever waits for it, and for nobody else', async ({
  page,
  request,
}) => {
  await openTracker(page, request, { One: [SOL_WALLET] });
  const choose = async (action: string) => {
    await button(page, 'Portfolios').click();
    await button(page, action).click();
  };
  const create = async (name: string) => {
    await choose('Add Portfolio');
    await page.getByRole('textbox', { name: 'Portfolio name' }).fill(name);
    await button(page, /^Web3 Portfolio Tracker/).click();
  };
  const isMade = (reply: { url: () => string; request: () => { method: () => string } }) =>
    reply.url().endsWith('/v0/portfolio') && reply.request().method() === 'POST';
  let letCome = () => {};
  const isLate = new Promise<void>((resolve) => (letCome = resolve));
  await page.route('**/v0/portfolio', (route) => isLate.then(() => route.continue()), { times: 1 });
  await create('Late');
  await button(page, 'Back').click();
  await choose('Add Wallet');
  await expect(text(page, 'One')).toBeVisible();
  const made = page.waitForResponse(isMade);
  letCome();
  await made;
  await page.getByPlaceholder('Paste wallet address').fill(ETH_WALLET);
  await button(page, 'Add Wallet').click();
  await expect(button(page, 'One')).toBeVisible();
  await expect(text(page, 'Ethereum')).toBeVisible();

  await create('Awaited');
  await expect(text(page, 'Sync Wallet To')).toBeVisible();
  await expect(text(page, 'Awaited')).toBeVisible();
});

test('a wallet goes from portfolio to portfolio, and leaves the last one after a question', async ({
  page,
  request,
}) => {
  await openTracker(page, request, { One: [SOL_WALLET, ETH_WALLET], Two: [] });
  // Beside the total stands each wallet with its own coins.
  await text(page, 'Ethereum').waitFor();
  await expect(page.getByRole('progressbar')).toHaveCount(0);
  await swipe(page, { x: 330, y: 150 }, { x: 60, y: 150 });
  await expect(text(page, 'Ethereum')).toBeHidden();
  await button(page, 'Portfolios').click();
  await button(page, 'Wallet Management').click();
  const box = page.getByRole('checkbox', { name: '7YkQp...CnMxT' });
  await expect(box).toBeChecked();
  await page.getByRole('slider', { name: 'One' }).press('ArrowRight');
  await expect(box).not.toBeChecked();
  await box.click();
  await expect(box).toBeChecked();
  // The other portfolio has it still.
  await box.click();
  await expect(box).not.toBeChecked();

  await page.getByRole('slider', { name: 'Two' }).press('ArrowLeft');
  await expect(box).toBeChecked();
  await box.click();
  await expect(page.getByRole('alertdialog')).toContainText('7YkQp...CnMxT');
  await button(page, 'Yes').click();
  await expect(box).toHaveCount(0);
});
