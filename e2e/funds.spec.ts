import type { TFundInvestmentTrackPoint } from '../src/core/records';
import { openApp } from './openApp';
import { expect, test, type Page } from './test';

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true }).last();
const tab = (page: Page, name: string) =>
  page.getByRole('tab', { name, exact: true }).filter({ visible: true });
const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });
const text = (page: Page, content: string) =>
  page.getByText(content, { exact: true }).filter({ visible: true }).last();

async function openFunds(page: Page) {
  await openApp(page);
  await button(page, 'Explore').click();
  await text(page, 'Funds').click();
}

async function goBack(page: Page) {
  await button(page, 'Back').click();
  // Another tap sooner than this belongs to a double tap.
  await page.waitForTimeout(350);
}

test('the list is filtered with one request, and leads to a fund with the same figures', async ({ page }) => {
  await openFunds(page);
  await text(page, 'Amberlight Capital').waitFor();
  const asked: URL[] = [];
  page.on('request', (request) => {
    if (request.url().includes('/funds/table?')) asked.push(new URL(request.url()));
  });

  await button(page, 'Filter').click();
  await button(page, 'Tier').click();
  await page.getByRole('checkbox', { name: '2', exact: true }).click();
  await goBack(page);
  await expect(button(page, 'Tier 1')).toBeVisible();
  await button(page, 'Latest Deal').click();
  await text(page, '90 Days').click();
  await expect(page.getByRole('textbox', { name: 'From' })).toHaveValue('90');
  await button(page, 'Reset').click();
  await goBack(page);
  await page.getByRole('radio', { name: 'Portfolio' }).click();
  expect(asked).toEqual([]);
  await goBack(page);

  await expect(text(page, 'Amberlight Capital')).toBeHidden();
  await expect(text(page, 'Tier 2')).toBeVisible();
  await expect(page.getByTestId('filter-dot')).toBeVisible();
  expect(asked.map(({ searchParams }) => Object.fromEntries(searchParams))).toEqual([
    { offset: '0', limit: '50', tier: '2', orderBy: 'portfolio', orderDirection: 'ASC' },
  ]);

  await button(page, 'Filter').click();
  await button(page, 'Reset All').click();
  await goBack(page);
  await page.getByPlaceholder('Search').fill('arcadia v');
  const card = button(page, /Arcadia Ventures/);
  await expect(card).toContainText('Portfolio');
  const [roi] = (await card.innerText()).match(/[\d.]+x/) ?? [];
  await card.click();
  await expect(heading(page, 'Arcadia Ventures')).toBeVisible();
  await expect(text(page, roi ?? '')).toBeVisible();
});

test('a fund leads to its coins, to other funds and back', async ({ page }) => {
  // Other funds are viewed most every day.
  const mostViewed = [{ slug: 'birchwood-partners', name: 'Birchwood Partners' }];
  await page.route('**/trending/by-views', (route) => route.fulfill({ json: { data: mostViewed } }));
  await openFunds(page);
  await button(page, 'Investment Focus').click();
  await button(page, 'Other').click();
  // Narratives have shares, but no price.
  const others = page.getByRole('dialog', { name: /^Others \d+%$/ });
  await expect(others).toContainText('%');
  await expect(others).not.toContainText('$');
  await page.keyboard.press('Escape');
  await expect(others).toBeHidden();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('dialog')).toBeHidden();

  await button(page, /Amberlight Capital/).click();
  await expect(heading(page, 'Amberlight Capital')).toBeVisible();

  await button(page, 'Top Investments').click();
  await button(page, 'TRON').click();
  await expect(tab(page, 'Overview')).toBeVisible();
  await expect(text(page, 'Converter')).toBeVisible();
  await goBack(page);
  await expect(button(page, 'TRON')).toBeVisible();

  // The chosen period holds for the next fund too.
  const answer = page.waitForResponse(/investments-count-by-month.*startDate/);
  await tab(page, '6M').click();
  const { data }: { data: TFundInvestmentTrackPoint[] } = await (await answer).json();
  // Each month of the period has a column. Of some investments only the year is known.
  await expect(page.getByText(/^(Jan|Feb|Mar|Apr|May|Jun|Jul|Aug|Sep|Oct|Nov|Dec)$/)).toHaveCount(
    data.filter(({ showOnlyYear }) => !showOnlyYear).length,
  );
  await expect(tab(page, '6M')).toHaveAttribute('aria-selected', 'true');
  await button(page, 'Birchwood Partners').click();
  await expect(heading(page, 'Birchwood Partners')).toBeVisible();
  await expect(tab(page, '6M')).toHaveAttribute('aria-selected', 'true');
  await goBack(page);
  await expect(heading(page, 'Amberlight Capital')).toBeVisible();
});

test('what could not be loaded says so, and comes with another try', async ({ page }) => {
  const broken = /funds\/table\?|v1\/search$|by-slug|focus-area|recent-funding-rounds/;
  const breakDown = () => page.route(broken, (route) => route.fulfill({ status: 500, json: {} }));
  await breakDown();
  await openFunds(page);
  await expect(text(page, 'Oh, something went wrong')).toBeVisible();

  // The names to search in are missing too, which is not the same as finding nothing.
  const search = page.getByPlaceholder('Search');
  await search.fill('cedar');
  await expect(text(page, 'Oh, something went wrong')).toBeVisible();
  await page.unroute(broken);
  await button(page, 'Try again').click();
  await expect(button(page, /Cedar Collective/)).toBeVisible();
  await search.fill('');
  const fund = button(page, /Amberlight Capital/);
  await expect(fund).toBeVisible();

  await breakDown();
  await fund.click();
  await expect(text(page, 'Oh, something went wrong')).toBeVisible();
  await expect(tab(page, 'Overview')).toBeHidden();
  await page.unroute(broken);
  await button(page, 'Try again').click();
  await expect(heading(page, 'Amberlight Capital')).toBeVisible();
});
