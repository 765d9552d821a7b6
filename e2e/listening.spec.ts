import { AxeBuilder } from '@axe-core/playwright';

import { openApp } from './openApp';
import { expect, test, type Page } from './test';

/** Signs in as somebody new who keeps a portfolio by hand. */
async function signIn(page: Page) {
  const person = { access_token: `${crypto.randomUUID()}@ovalix.app` };
  const { token } = await (await page.request.post('/api/v0/auth/google-id', { data: person })).json();
  const headers = { authorization: `Bearer ${token}` };
  const data = { name: 'Savings', color: '#3B6CCE' };
  await page.request.post('/api/v0/manual-portfolio', { headers, data });
  await page.addInitScript((session) => sessionStorage.setItem('ovalix.session', session), token);
}

/** Opens the app as a push message does. */
const openPush = (page: Page, data: Record<string, string>) =>
  openApp(page, { device: { initialPush: { data } } });

const press = (page: Page, role: 'button' | 'menuitem' | 'tab', name: string | RegExp) =>
  page.getByRole(role, { name }).last().click();

const screens: [kind: string, loaded: string, open: (page: Page) => Promise<void>][] = [
  ['the start page', 'Fear & Greed', (page) => openApp(page, { tab: 'TABS_HOME' })],
  [
    'a ring with its legend',
    'Tokenomics',
    async (page) => {
      await openPush(page, { type: 'coinDetail', coinKey: 'arbitrum' });
      await press(page, 'tab', 'Fundraising');
    },
  ],
  [
    'an article',
    'The month in lending',
    async (page) => {
      await openApp(page);
      await press(page, 'button', 'Explore');
      await press(page, 'menuitem', /^Insights/);
      await page.getByRole('link', { name: 'The month in lending' }).click();
      await expect(page.getByRole('button', { name: 'Enlarge the picture' }).first()).toBeVisible();
    },
  ],
  [
    'a list of cards',
    'Next reward',
    async (page) => {
      await openApp(page);
      await press(page, 'button', 'Explore');
      await press(page, 'menuitem', /^Drop Hunting/);
    },
  ],
  ['the bonus of the day', 'Your Balance', (page) => openPush(page, { type: 'gamificationDaily' })],
  [
    'a form',
    'Total spent',
    async (page) => {
      await openApp(page, { tab: 'TABS_PORTFOLIO' });
      await press(page, 'button', 'Add transaction');
      await press(page, 'button', /Ethereum/);
    },
  ],
];

for (const [kind, loaded, open] of screens) {
  test(`a screen reader can tell ${kind}`, async ({ page }) => {
    await signIn(page);
    await open(page);
    await expect(page.getByText(loaded).last()).toBeVisible();
    await expect(page.getByRole('progressbar').filter({ visible: true })).toHaveCount(0);

    const { violations } = await new AxeBuilder({ page })
      .withTags(['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa'])
      // The colours are the design's own.
      .disableRules('color-contrast')
      .analyze();
    expect(violations.map(({ help, nodes }) => [help, nodes.map(({ html }) => html)])).toEqual([]);
  });
}
