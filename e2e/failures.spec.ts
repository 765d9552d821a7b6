import { openApp } from './openApp';
import { expect, test, type Page } from './test';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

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
