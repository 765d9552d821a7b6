import { openApp } from './openApp';
import { expect, test, type Page } from './test';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last();
const tab = (page: Page, name: string | RegExp) => page.getByRole('tab', { name }).last();
const text = (page: Page, content: string | RegExp) => page.getByText(content).filter({ visible: true });

async function goBack(page: Page) {
  await page.getByRole('button', { name: 'Back', exact: true }).last().click();
  // Another tap sooner than this belongs to a double tap.
  await page.waitForTimeout(350);
}

async function openLaunchpads(page: Page) {
  await openApp(page);
  await button(page, 'Explore').click();
  await page.getByRole('button', { name: /^Launchpads/ }).click();
  await expect(text(page, 'Sproutpad').first()).toBeVisible();
}

/** The addresses of the requests to a path, as they are sent. */
function record(page: Page, path: string) {
  const asked: string[] = [];
  page.on('request', (request) => request.url().includes(path) && asked.push(request.url()));
  return asked;
}

test('past sales are filtered and sorted, and stay in place while one of their coins is looked at', async ({
  page,
}) => {
  await openLaunchpads(page);
  await text(page, 'Sproutpad').first().click();
  await expect(text(page, 'Launchpad Statistics')).toBeVisible();
  await tab(page, /^Past/).click();

  const matches = record(page, 'coins/filters2');
  await button(page, 'Filter').click();
  await page.getByRole('radio', { name: 'ATH ROI' }).click();
  await page.getByRole('radio', { name: /^ATH ROI/ }).click();
  await button(page, 'Categories').click();
  await page.getByRole('checkbox', { name: 'Gaming' }).click();
  await page.getByRole('checkbox', { name: 'DeFi' }).click();
  await goBack(page);
  await expect(button(page, 'Categories, 2')).toBeVisible();
  expect(matches).toEqual([]);
  await goBack(page);

  await expect(text(page, '# Gaming').first()).toBeVisible();
  expect(matches).toHaveLength(1);
  const returns = async () =>
    (
      await text(page, /^ATH ROI$/)
        .locator('xpath=..')
        .allInnerTexts()
    ).map((line) => parseFloat(line.replace(/\D+/, '')));
  const shown = await returns();
  expect(shown.length).toBeGreaterThan(2);
  expect(shown).toEqual([...shown].sort((a, b) => b - a));
});
