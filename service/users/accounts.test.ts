/** @jest-environment node */
import { mkdtempSync, readFileSync, readdirSync, symlinkSync, truncateSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { open } from 'lmdb';

import { createApp } from '../app';
import { keepAccountsIn } from './accounts';
import { openAccountStore, type AccountStore } from './accountStore';
import { claimFolder } from './claimFolder';
import { giveCaptchaToken } from './outsideSignIns';

type Reply = {
  status: number;
  body: {
    token: string;
    message: string;
    data: { id: number; name: string }[] & { id: number; fcmTokens: string[] };
  };
};

const parent = mkdtempSync(join(tmpdir(), 'ovalix-accounts-'));

let store: AccountStore;
afterEach(() => store?.close());

/** A service that has just been started on this folder. */
async function startService(folder: string) {
  await store?.close();
  store = openAccountStore(folder);
  keepAccountsIn(store);
  const app = createApp('no-web-app');
  return async (method: string, path: string, body?: object, token = ''): Promise<Reply> => {
    const request = {
      method,
      body: body instanceof ReadableStream ? body : body && JSON.stringify(body),
      headers: { authorization: `Bearer ${token}` },
      duplex: 'half',
    };
    const response = await app.request(`/api/v0/${path}`, request);
    return { status: response.status, body: await response.json() };
  };
}

/** Whoever makes an account has solved a captcha. */
const proven = (account: object) => ({ ...account, recaptchaToken: giveCaptchaToken() });

const person = { email: 'ada@ovalix.app', password: 'correct horse' };

test('what a person makes, and the session, outlive the service; the password is nowhere to be read', async () => {
  const folder = join(parent, 'kept');
  const before = await startService(folder);
  await before('POST', 'auth/register', proven(person));
  const { token } = (await before('POST', 'auth/password', person)).body;
  await before('POST', 'user/watchlist', { name: 'Moon', color: '#0587FF' }, token);

  const after = await startService(folder);
  expect((await after('GET', 'user/watchlists', undefined, token)).body.data).toMatchObject([
    { name: 'Moon' },
  ]);
  expect((await after('POST', 'auth/password', person)).status).toBe(200);
  expect((await after('POST', 'auth/password', { ...person, password: 'wrong horse' })).status).toBe(400);
  for (const file of readdirSync(folder)) {
    const content = readFileSync(join(folder, file), 'latin1');
    expect([content.includes(person.password), content.includes(token)]).toEqual([false, false]);
  }
});

test('a store that cannot be read is set aside, and the service starts', async () => {
  const folder = join(parent, 'damaged');
  await startService(folder);
  await store.close();
  writeFileSync(join(folder, 'data.mdb'), 'no database '.repeat(1000));
  const report = jest.spyOn(console, 'error').mockImplementation();

  const ask = await startService(folder);
  expect((await ask('POST', 'auth/register', proven(person))).status).toBe(201);
  const aside = readdirSync(folder).find((name) => name.startsWith('unreadable')) ?? 'nowhere';
  expect(readdirSync(join(folder, aside))).toEqual(['data.mdb']);
  report.mockClear();
  await startService(folder);
  expect(report).toHaveBeenCalledWith(expect.stringContaining(join(folder, aside)));
});

test('an interrupted look at the accounts proves nothing: they stay where they are', async () => {
  const folder = join(parent, 'interrupted');
  await (
    await startService(folder)
  )('POST', 'auth/register', proven(person));
  await store.close();
  // Ctrl+C ends every process of the terminal, also the one that looks.
  const { execPath } = process;
  process.execPath = join(parent, 'interrupted.sh');
  writeFileSync(process.execPath, '#!/bin/sh\nkill -INT $$', { mode: 0o700 });
  expect(() => openAccountStore(folder)).toThrow('interrupted');
  process.execPath = execPath;
  expect((await (await startService(folder))('POST', 'auth/password', person)).status).toBe(200);
});

test('a database that is cut short, and damaged records, are set aside; the rest stays', async () => {
  const folder = join(parent, 'half');
  const report = jest.spyOn(console, 'error').mockImplementation();
  const before = await startService(folder);
  await before('POST', 'auth/register', proven(person));
  await before('POST', 'auth/password', person);
  await store.save('odd@ovalix.app', JSON.parse('{ "email": "odd@ovalix.app" }'));
  await store.save('shop@ovalix.app', { ...store.accounts[0]!, rewards: JSON.parse('[null]') });
  await store.close();
  const bytes = open({ path: folder, noSubdir: false, encoding: 'binary' });
  await bytes.put('torn@ovalix.app', Buffer.from([0x83]));
  await bytes.close();

  const ask = await startService(folder);
  expect(readdirSync(folder).filter((file) => file.startsWith('unreadable'))).toHaveLength(3);
  expect(report).toHaveBeenCalledWith(expect.stringContaining(join(folder, 'unreadable')));
  expect(report).not.toHaveBeenCalledWith(expect.stringContaining('@'));
  expect((await ask('POST', 'auth/password', person)).status).toBe(200);
  expect((await ask('GET', 'gamification/write-offs')).status).toBe(200);

  await store.close();
  truncateSync(join(folder, 'data.mdb'), 8192);
  const anew = await startService(folder);
  expect((await anew('POST', 'auth/register', proven(person))).status).toBe(201);
});

test('what is refused, or finds no room on the disk, changes nothing', async () => {
  const ask = await startService(join(parent, 'full'));
  await ask('POST', 'auth/register', proven(person));
  const { token } = (await ask('POST', 'auth/password', person)).body;
  const list = { name: 'Moon', color: '#0587FF' };
  const { id } = (await ask('POST', 'user/watchlist', list, token)).body.data;
  expect((await ask('PATCH', `user/watchlist/${id}`, { name: 'Sun', color: '' }, token)).status).toBe(400);

  const report = jest.spyOn(console, 'error').mockImplementation();
  jest.spyOn(store, 'save').mockRejectedValueOnce(new Error('No space left on device'));
  expect((await ask('POST', 'user/watchlist', { ...list, name: 'Mars' }, token)).status).toBe(507);
  expect(report).toHaveBeenCalled();
  const { data } = (await ask('GET', 'user/watchlists', undefined, token)).body;
  expect(data).toMatchObject([{ name: 'Moon' }]);

  const reminder = 'user/settings/notifications/gamification';
  jest.spyOn(store, 'save').mockRejectedValueOnce(new Error('No space left on device'));
  expect((await ask('PUT', reminder, { enableNotifyDaily: true }, token)).status).toBe(507);
  expect((await ask('GET', reminder, undefined, token)).status).toBe(404);

  jest.spyOn(store, 'remove').mockRejectedValueOnce(new Error('No space left on device'));
  expect((await ask('DELETE', 'auth/delete', undefined, token)).status).toBe(507);
  expect((await ask('GET', 'auth', undefined, token)).status).toBe(200);
});

test('changes take turns: a refused one undoes no other, and whoever comes twice at once is one person', async () => {
  const ask = await startService(join(parent, 'turns'));
  const twice = async (path: string, body: () => object) => {
    const replies = await Promise.all([ask('POST', path, body()), ask('POST', path, body())]);
    return replies.map(({ status }) => status).sort();
  };
  expect(await twice('auth/register', () => proven(person))).toEqual([201, 400]);

  const { token } = (await ask('POST', 'auth/password', person)).body;
  const list = { name: 'Moon', color: '#0587FF' };
  const { id } = (await ask('POST', 'user/watchlist', list, token)).body.data;
  // It is on its way while the other one comes and is refused.
  const slow = new ReadableStream({
    async start(body) {
      expect((await ask('PATCH', `user/watchlist/${id}`, { name: 'Sun' }, token)).status).toBe(400);
      body.enqueue(Buffer.from('{ "coinKeys": ["bitcoin"] }'));
      body.close();
    },
  });
  expect((await ask('PATCH', `user/watchlist/${id}/addCoins`, slow, token)).status).toBe(200);
  expect((await ask('GET', 'user/watchlists', undefined, token)).body.data).toMatchObject([
    { name: 'Moon', coins: [{ key: 'bitcoin' }] },
  ]);
});

test('a demo account is the same one, however somebody signs in first', async () => {
  const ask = await startService(join(parent, 'demo'));
  const demo = { email: 'demo@ovalix.app', password: 'ovalix-demo' };
  expect((await ask('POST', 'auth/google-id', { access_token: demo.email })).status).toBe(200);
  expect((await ask('POST', 'auth/password', demo)).status).toBe(200);
});

test('a folder belongs to one service at a time', async () => {
  const folder = join(parent, 'claimed');
  const atOnce = [claimFolder(folder), claimFolder(folder)];
  expect((await Promise.all(atOnce)).sort()).toEqual([false, true]);
  symlinkSync(folder, `${folder}-link`);
  expect(await claimFolder(`${folder}-link`)).toBe(false);
});

test('a changed password ends the other sessions, and what their phones would hear', async () => {
  const ask = await startService(join(parent, 'sessions'));
  await ask('POST', 'auth/register', proven(person));
  const [own, other] = [
    await ask('POST', 'auth/password', person),
    await ask('POST', 'auth/password', person),
  ];
  const tokensAfter = async (session: Reply, token: string) =>
    (await ask('POST', 'user/fcm-token', { token }, session.body.token)).body.data.fcmTokens;
  await tokensAfter(other, 'other phone');
  expect(await tokensAfter(own, 'own phone')).toEqual(['other phone', 'own phone']);
  const change = { oldPassword: person.password, newPassword: 'battery staple' };
  expect((await ask('POST', 'auth/password/change', change, own.body.token)).status).toBe(200);
  expect((await ask('GET', 'auth', undefined, own.body.token)).body).toMatchObject({
    fcmTokens: ['own phone'],
  });

  // The next person on that phone.
  const next = { email: 'grace@ovalix.app', password: 'correct horse' };
  await ask('POST', 'auth/register', proven(next));
  await tokensAfter(await ask('POST', 'auth/password', next), 'own phone');
  expect((await ask('GET', 'auth', undefined, own.body.token)).body).toMatchObject({ fcmTokens: [] });
  expect((await ask('GET', 'auth', undefined, other.body.token)).status).toBe(401);
});

test('names that every object knows are names like any other; odd and huge requests are refused', async () => {
  const ask = await startService(join(parent, 'names'));
  for (const name of ['constructor', '__proto__'])
    expect((await ask('POST', 'auth/password', { email: name, password: 'x' })).status).toBe(400);
  expect((await ask('GET', 'news?lang=constructor')).status).toBe(200);
  const odd = { toString: 1 };
  const list = { skip: odd, limit: odd, filters: { funds: [odd] } };
  for (const sortingColumn of ['__proto__', odd])
    expect((await ask('POST', 'round/past', { ...list, sortingColumn })).status).toBe(200);

  await ask('POST', 'auth/register', proven(person));
  const { token } = (await ask('POST', 'auth/password', person)).body;
  expect((await ask('DELETE', 'portfolio', { portfolioId: { toString: 1 } }, token)).status).toBe(400);
  const endless = { id_token: `ada@${'ovalix'.repeat(500)}.app` };
  expect((await ask('POST', 'auth/apple', endless)).status).toBe(400);
  const huge = { email: person.email, password: 'x'.repeat(2_000_000) };
  expect((await ask('POST', 'auth/register', huge)).status).toBe(413);
});
