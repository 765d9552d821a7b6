import { config } from '@/api';

import { createApp } from './app';

/** An address with stars where a call fills something in. */
const shapeOf = (address: string) =>
  address
    .replace(/\?.*/, '')
    .replace(/\{\w+\}|:\w+/g, '*')
    .replace(/\/$/, '');

test('every address that the app calls is known', () => {
  const known = new Set(createApp().routes.map(({ method, path }) => shapeOf(`${method} ${path}`)));
  const called = Object.values(config.request).map(
    ({ method, url }) => `${method.toUpperCase()} /api/${url}`,
  );
  expect(called.length).toBeGreaterThan(0);
  expect(called.filter((address) => !known.has(shapeOf(address)))).toEqual([]);
});

test('the page in place of X gives its code to this very site only', async () => {
  const app = createApp('no-web-app');
  const agree = (site: string) =>
    app.request(`http://localhost/i/oauth2/answer?answer=yes&state=a&redirect_uri=${site}/auth/twitter`);
  expect((await agree('http://localhost')).headers.get('location')).toContain('&code=');
  expect((await agree('http://elsewhere.example')).status).toBe(400);
});
