import { comeBackFromOtherApp } from './comeBackFromOtherApp';
import { openApp } from './openApp';
import { swipe } from './swipe';
import { expect, test, type Page } from './test';

const day = (date: string, unlock_percent: number, is_tge = false) => ({ date, unlock_percent, is_tge });
const steps = {
  unlock_frequency_type: 'month',
  unlock_frequency_value: 1,
  vesting_duration_type: 'month',
  vesting_duration_value: 12,
};
const unfollowed = {
  unlock_frequency_type: null,
  unlock_frequency_value: null,
  vesting_duration_type: null,
  vesting_duration_value: null,
};

/** Tokens are released on whole days of the UTC calendar. */
const schedule = {
  allocations: [
    {
      name: 'Team',
      tokens: 300_000,
      tokens_percent: 30,
      unlock_type: 'linear',
      round_date: '2025-07-01',
      ...steps,
      batches: [
        day('2025-01-01', 10, true),
        ...Array.from({ length: 12 }, (_, month) =>
          day(new Date(Date.UTC(2025, 6 + month, 1)).toISOString(), 7.5),
        ),
      ],
    },
    {
      name: 'Seed',
      tokens: 200_000,
      tokens_percent: 20,
      unlock_type: 'nonlinear',
      round_date: '2025-01-01',
      ...unfollowed,
      batches: [day('2025-01-01', 10, true), day('2025-03-10', 40), day('2025-09-10', 50)],
    },
    {
      name: 'Ecosystem',
      tokens: 500_000,
      tokens_percent: 50,
      unlock_type: null,
      round_date: null,
      ...unfollowed,
      batches: [],
    },
  ],
  vesting: {
    total_start_date: '2025-01-01',
    tge_start_date: '2025-01-01',
    links: ['https://a.example/plan'],
  },
};

/** Opens the schedule of a coin with a million tokens, as a push message does. */
async function openVesting(page: Page, now: string) {
  await page.clock.install({ time: new Date(now) });
  await page.route('**/coins/vesting/arbitrum', (route) => route.fulfill({ json: { data: schedule } }));
  await page.route('**/v0/coins/arbitrum?*', async (route) => {
    const reply = await (await route.fetch()).json();
    Object.assign(reply.data, { totalSupply: 1_000_000, maxSupply: null, price: { USD: 2 } });
    await route.fulfill({ json: reply });
  });
  await page.route('**/v0/coins/arbitrum/price-stats', (route) =>
    route.fulfill({
      json: {
        totalSupply: 1_000_000,
        nextUnlockTokens: 80_000,
        nextUnlockInDays: 5,
        nextUnlockDate: '2025-03-10',
      },
    }),
  );
  await openApp(page, {
    device: { initialPush: { data: { type: 'coinDetailVesting', coinKey: 'arbitrum' } } },
  });
  await expect(page.getByRole('heading', { name: 'Total Distribution Progress' })).toBeVisible();
}

const text = (page: Page, content: string | RegExp) => page.getByText(content).filter({ visible: true });
const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true }).last();

// Near midnight, where a day begins sooner or later than in London.
for (const [timezoneId, now] of [
  ['Asia/Tokyo', '2025-03-05T23:30:00Z'],
  ['America/New_York', '2025-03-05T00:30:00Z'],
] as const) {
  test.describe(timezoneId, () => {
    test.use({ timezoneId });

    test('all views of a schedule tell the same', async ({ page }) => {
      await openVesting(page, now);
      for (const share of ['Unlocked 5%', 'Next Unlock 8%', 'Locked 37%', 'Untracked 50%']) {
        await expect(text(page, share)).toBeVisible();
      }

      const next = page.getByRole('button', { name: /^Next Unlock/ }).last();
      await expect(next).toContainText('10 Mar 2025');
      await expect(next).toContainText(/5 d away/);
      await expect(next).toContainText('ARB 80.00K');

      await tab(page, 'Table').click();
      await expect(text(page, '10 Mar 2025').last()).toBeVisible();
      await page
        .getByRole('button', { name: /^Seed.*20%$/ })
        .last()
        .click();
      const summary = page.getByRole('dialog');
      await expect(summary).toContainText('Next unlock in 5 days:');
      await expect(summary).toContainText('10% TGE, then 10.03.2025 - 40%, 10.09.2025 - 50%');
      await summary.getByRole('button', { name: 'Close' }).click();
      await expect(summary).toHaveCount(0);

      await tab(page, 'Overview').click();
      await expect(text(page, 'Unlock in 5 days')).toBeVisible();
    });
  });
}

test('a schedule that could not be loaded says so, and comes with another try', async ({ page }) => {
  let isDown = true;
  await page.route('**/coins/vesting/arbitrum', (route) =>
    isDown ? route.fulfill({ status: 500, body: 'no' }) : route.fulfill({ json: { data: schedule } }),
  );
  await openApp(page, {
    device: { initialPush: { data: { type: 'coinDetailVesting', coinKey: 'arbitrum' } } },
  });
  const again = page.getByRole('button', { name: 'Try again' }).last();
  await expect(again).toBeVisible();
  isDown = false;
  await again.click();
  await expect(page.getByRole('heading', { name: 'Total Distribution Progress' })).toBeVisible();
});

test('the unlocks of one allocation are left out, and the schedule fills the screen', async ({ page }) => {
  await openVesting(page, '2025-03-05T12:00:00Z');
  await page.getByRole('button', { name: 'View all' }).last().click();
  await expect(text(page, '10 Mar 2025')).toBeVisible();
  await page.getByRole('button', { name: 'All Allocations' }).click();
  await page.getByRole('checkbox', { name: 'Seed' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click();
  await expect(text(page, '10 Mar 2025')).toHaveCount(0);
  await expect(text(page, '1 Jul 2025')).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).last().click();

  await page.getByRole('button', { name: 'Full screen' }).click();
  await expect(page.getByRole('heading', { name: 'Vesting Schedule' }).last()).toBeVisible();
  await page
    .getByRole('button', { name: /^Team.*30%$/ })
    .last()
    .click();
  await expect(page.getByRole('dialog')).toContainText('6 months-cliff, then 7.5% monthly for 12 months');
  await page.keyboard.press('Escape');
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await page.getByRole('button', { name: 'Back' }).last().click();
  await expect(page.getByRole('button', { name: 'Full screen' })).toBeVisible();
});

test('a coin tells how it raised its money, round by round', async ({ page }) => {
  await openApp(page, { device: { initialPush: { data: { type: 'coinDetail', coinKey: 'worldcoin' } } } });
  await tab(page, 'Fundraising').click();
  await expect(text(page, 'Total Raised')).toBeVisible();
  await page.getByRole('button', { name: /^PRE SEED/ }).click();
  await expect(page.getByRole('dialog', { name: 'PRE SEED' })).toContainText('Tokens For Sale');
  await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await tab(page, 'Sort by Date').click();
  await expect(page.getByRole('heading', { name: 'Funding Rounds' })).toHaveCount(0);
  await expect(page.getByRole('button', { name: /^PRE SEED/ })).toBeVisible();
});

async function openUnlocks(page: Page) {
  await openApp(page);
  await page.getByRole('button', { name: 'Explore' }).click();
  await page.getByRole('menuitem', { name: /Token Unlocks/ }).click();
  const cards = page.getByRole('button', { name: /of M\.Cap/ });
  await expect(cards.first()).toBeVisible();
  return cards;
}

test('after a night an unlock is as near as on a phone opened then', async ({ page, context }) => {
  const readTimes = (phone: Page) => text(phone, /^(Today|\d+ [wdh])$/).allTextContents();
  // The next unlocks are those of today.
  const evening = new Date().setUTCHours(-28, 30);
  await page.clock.install({ time: evening });
  await openUnlocks(page);
  const before = await readTimes(page);

  await page.clock.fastForward('20:00:00');
  await comeBackFromOtherApp(page);
  const other = await context.newPage();
  await other.clock.install({ time: evening + 20 * 3600_000 });
  await openUnlocks(other);
  const now = await readTimes(other);
  expect([before[0], now[0]]).toEqual(['1 d', '7 h']);
  await expect.poll(() => readTimes(page)).toEqual(now);
});

test('the unlocks of the market are searched, sorted, and lead to their coin', async ({ page }) => {
  // Nobody knows how many tokens the first one brings.
  await page.route('**/consolidated-vesting', async (route) => {
    const response = await route.fetch();
    const { data, total } = await response.json();
    await route.fulfill({
      response,
      json: { data: [{ ...data[0], nextUnlocks: null }, ...data.slice(1)], total },
    });
  });
  const cards = await openUnlocks(page);
  await expect(cards.first()).toContainText('N/A');

  const search = page.getByRole('textbox').last();
  await cards.first().hover();
  await page.mouse.wheel(0, 300);
  await search.click();
  // The list becomes shorter and goes back to its top while somebody types, and the field keeps its letters.
  await page.keyboard.type('no such coin', { delay: 200 });
  await expect(text(page, /“no such coin”/)).toBeVisible();
  await search.fill('');
  await expect(cards.first()).toBeVisible();
  await expect(search).toBeFocused();
  await swipe(page, { x: 200, y: 600 }, { x: 200, y: 500 });
  await expect(search).not.toBeFocused();
  await expect(cards.first()).toBeVisible();

  const asked: object[] = [];
  page.on('request', (request) => {
    if (request.url().endsWith('consolidated-vesting')) asked.push(request.postDataJSON());
  });
  for (const name of ['Locked', 'Unlocked', 'Date']) {
    await page
      .getByRole('button', { name: /^Filter/ })
      .last()
      .click();
    await page.getByRole('radio', { name, exact: true }).click();
    await page.getByRole('button', { name: 'Back' }).last().click();
    await expect(cards.first()).toBeVisible();
  }
  // Nobody has scrolled, so each order takes one page.
  await expect
    .poll(() => asked)
    .toMatchObject([
      { sortingColumn: 'lockedTokensPercent', sortingDirection: 'DESC', skip: 0 },
      { sortingColumn: 'unlockedTokensPercent', skip: 0 },
      { sortingColumn: 'date', skip: 0 },
    ]);

  await cards.first().click();
  await expect(page.getByRole('heading', { name: 'Total Distribution Progress' })).toBeVisible();
});

test('a double tap that closes an explanation opens no card below it', async ({ page }) => {
  const cards = await openUnlocks(page);
  await page.getByRole('button', { name: 'Explain' }).click();
  await expect(page.getByRole('dialog')).toBeVisible();
  await cards.first().dblclick({ force: true, delay: 50 });
  await page.getByRole('switch').click();
  await expect(page.getByRole('switch')).toBeChecked();
});

test('a keyboard finds the mark of an explanation again after closing it', async ({ page }) => {
  await openUnlocks(page);
  const mark = page.getByRole('button', { name: 'Explain' });
  await mark.press('Enter');
  await expect(page.getByRole('dialog')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(mark).toBeFocused();
  await page.keyboard.press('Tab');
  await page.keyboard.press('Shift+Tab');
  await expect(mark).toBeFocused();
});
