/*
 * Starts real servers on free ports and calls them over the network, to check how `listen` closes,
 * which address it reports and which host names it answers to. Every server is closed again within
 * its test.
 */
import '@/api/testing/nodeWeb';

import { once } from 'node:events';
import { get } from 'node:http';
import { networkInterfaces } from 'node:os';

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
  // The `catch` is attached at once, so that the broken connection becomes a value to compare and
  // not an unhandled rejection.
  const reply = fetch(url).catch(() => 'cut off');
  await asked;

  // Closing begins before the handler is let go. Had it waited for the answer, the reply would not
  // be "cut off".
  const closed = close();
  letGo();
  await closed;
  expect(await reply).toBe('cut off');
});

test('it is found where it says, whatever address it listens on', async () => {
  const app = new Hono().get('/', (c) => c.text('open'));
  // Addresses with a scope work only together with their network interface, so they are left out.
  const own = Object.values(networkInterfaces()).flatMap((all = []) => all.filter(({ scopeid }) => !scopeid));
  for (const address of [undefined, '0.0.0.0', ...own.map((one) => one.address)]) {
    const { url, close } = await listen(app, 0, address);
    expect([address, (await fetch(url)).status]).toEqual([address, 200]);
    await close();
  }
});

test('on this machine only, it answers to localhost and plain addresses, not to any name that leads here', async () => {
  const app = new Hono().get('/', (c) => c.text('open'));
  const local = await listen(app, 0);
  const shared = await listen(app, 0, '0.0.0.0');
  const askAs = async (host: string, { url }: typeof local) => {
    const call = get(url.replace('localhost', '127.0.0.1'), { headers: { host } });
    const [reply] = await once(call, 'response');
    // Discards the body, so that the response can end.
    reply.resume();
    return reply.statusCode;
  };
  for (const host of ['localhost:8080', '127.0.0.1', '[::1]:8080', '10.0.2.2:8080'])
    expect([host, await askAs(host, local)]).toEqual([host, 200]);
  expect(await askAs('ovalix.example', local)).toBe(421);
  expect(await askAs('ovalix.example', shared)).toBe(200);
  await Promise.all([local.close(), shared.close()]);
});
