import '@/api/testing/nodeWeb';

import { Hono } from 'hono';

import { listen } from './listen';

test('the service ends at once, also while it is answering', async () => {
  let letGo = () => {};
  const app = new Hono();
  const asked = new Promise<void>((resolve) => {
    app.get('/', async (c) => {
      resolve();
      await new Promise<void>((released) => (letGo = released));
      return c.text('late');
    });
  });
  const { url, close } = await listen(app, 0);
  const reply = fetch(url).catch(() => 'cut off');
  await asked;

  const closed = close();
  letGo();
  await closed;
  expect(await reply).toBe('cut off');
});
