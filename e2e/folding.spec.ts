import { openApp } from './openApp';
import { expect, test } from './test';

test('the head of a fund makes way for a long tab, and comes back with one that stands at its top', async ({
  page,
}) => {
  await openApp(page);
  await page.getByRole('button', { name: 'Explore' }).click();
  await page.getByRole('menuitem', { name: /^Funds/ }).click();
  await page
    .getByRole('button', { name: /Retail ROI/ })
    .first()
    .click();
  const tab = (name: string) => page.getByRole('tab', { name, exact: true });
  const top = async () => (await tab('Portfolio').boundingBox())?.y ?? 0;
  await tab('Portfolio').click();
  await expect(page.getByRole('button', { name: 'Price / 24h %' })).toBeVisible();
  const open = await top();

  const scroll = async (by: number) => {
    await page.mouse.move(200, 600);
    await page.mouse.wheel(0, by);
  };
  await scroll(240);
  await page.waitForTimeout(500);
  expect(await top()).toBe(open);
  await scroll(200);
  await expect.poll(top).toBeLessThan(open - 50);
  const folded = await top();
  await scroll(-300);
  await page.waitForTimeout(500);
  expect(await top()).toBe(folded);
  await scroll(-140);
  await expect.poll(top).toBe(open);

  await scroll(600);
  await expect.poll(top).toBe(folded);
  await tab('Overview').click();
  await expect.poll(top).toBe(open);
});
