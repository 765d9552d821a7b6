/** @jest-environment node */
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, readFileSync, readdirSync, symlinkSync, truncateSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { open } from 'lmdb';

import { createApp } from '../app';
import { keepAccountsIn } from './accounts';
import { openAccountStore, type AccountStore } from './accountStore';
import { claimFolder, realFolder } from './claimFolder';
import { giveCaptchaToken } from './outsideSignIns';

type Reply = {
  status: number;
  body: {
    token: string;
    message: string;
    data: { id: number; name: string }[] & { id: number; fcmTokens: string[] };
  };
};

type Ask = (method: string, path: string, body?: object, token?: string) => Promise<Reply>;

// A Mac's folder for temporary files lies behind a link.
const parent = realFolder(mkdtempSync(join(tmpdir(), 'ovalix-accounts-')));

let store: AccountStore;
afterEach(() => store?.close());

/** A service that has just been started on this folder. */
async function startService(folder: string) {
  await store?.close();
  store = openAccountStore(folder)!;
  keepAccountsIn(store);
  const app = createApp('no-web-app');
  const ask: Ask = async (method, path, body, token = '') => {
    const request = {
      method,
      body: body instanceof ReadableStream ? body : body && JSON.stringify(body),
      headers: { authorization: `Bearer ${token}` },
      duplex: 'half',
    };
    const response = await app.request(`/api/v0/${path}`, request);
    return { status: response.status, body: JSON.parse((await response.text()) || '{}') };
  };
  return ask;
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
  // Ctrl+C ends every process of the terminal, also the one that reads the accounts.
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

describe('what happens at the same moment', () => {
  type Race = (ask: Ask, token: string, otherToken: string) => Promise<unknown>;

  const list = { name: 'Moon', color: '#0587FF' };
  /** Does something while the next change is on its way to the disk. */
  function whileWriting(act: () => Promise<unknown>) {
    const { save } = store;
    jest.spyOn(store, 'save').mockImplementationOnce(async (...entry) => {
      await act();
      return save(...entry);
    });
  }

  test.each<[string, Race, unknown]>([
    [
      'two sign-ups of one address make one person',
      async (ask) => {
        const signUp = () => ask('POST', 'auth/register', proven({ ...person, email: 'eve@ovalix.app' }));
        return (await Promise.all([signUp(), signUp()])).map(({ status }) => status).sort();
      },
      [201, 400],
    ],
    [
      'a refused look undoes no change',
      async (ask, token) => {
        whileWriting(() => ask('HEAD', 'user/watchlist/0/coins', undefined, token));
        await ask('POST', 'user/watchlist', list, token);
        return (await ask('GET', 'user/watchlists', undefined, token)).body.data.length;
      },
      1,
    ],
    [
      'a refused change undoes no other one, and does not wait for one that is slow to come',
      async (ask, token) => {
        const { id } = (await ask('POST', 'user/watchlist', list, token)).body.data;
        const slow = new ReadableStream({
          async start(body) {
            expect((await ask('PATCH', `user/watchlist/${id}`, { name: 'Sun' }, token)).status).toBe(400);
            body.enqueue(Buffer.from('{ "coinKeys": ["bitcoin"] }'));
            body.close();
          },
        });
        await ask('PATCH', `user/watchlist/${id}/addCoins`, slow, token);
        return (await ask('GET', 'user/watchlists', undefined, token)).body.data;
      },
      [expect.objectContaining({ name: 'Moon', coins: [{ key: 'bitcoin' }] })],
    ],
    [
      'nobody waits for the change of somebody else',
      async (ask, token, otherToken) => {
        let other: Reply | undefined;
        whileWriting(async () => (other = await ask('POST', 'user/watchlist', list, otherToken)));
        await ask('POST', 'user/watchlist', list, token);
        return other?.status;
      },
      201,
    ],
    [
      'a deleted account takes no change that came later',
      async (ask, token) => {
        const changes = [
          ask('DELETE', 'auth/delete', undefined, token),
          ask('POST', 'user/watchlist', list, token),
        ];
        return (await Promise.all(changes)).map(({ status }) => status);
      },
      [200, 401],
    ],
  ])('%s', async (name, race, outcome) => {
    const ask = await startService(join(parent, name));
    const tokens = [];
    for (const email of ['ada@ovalix.app', 'grace@ovalix.app']) {
      await ask('POST', 'auth/register', proven({ ...person, email }));
      tokens.push((await ask('POST', 'auth/password', { ...person, email })).body.token);
    }
    const [token = '', otherToken = ''] = tokens;
    expect(await race(ask, token, otherToken)).toEqual(outcome);
  });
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

test('a start beside a service whose claim nobody sees leaves its accounts alone', async () => {
  const folder = join(parent, 'beside');
  const ask = await startService(folder);
  await ask('POST', 'auth/register', proven(person));
  await store.close();
  // It has a process of its own, since locks are held by process.
  const running = spawn(process.execPath, ['-e', RUNNING, require.resolve('lmdb'), folder]);
  await once(running.stdout, 'data');
  expect(openAccountStore(folder)).toBeUndefined();
  running.stdin.end();
  expect(await once(running, 'exit')).toEqual([0, null]);

  expect((await (await startService(folder))('POST', 'auth/password', person)).status).toBe(200);
});

/** Has the accounts open, and still writes one before it ends. */
const RUNNING = `
  const [, lmdb, path] = process.argv;
  const database = require(lmdb).open({ path, noSubdir: false });
  console.log([...database.getKeys()]);
  const ada = 'ada@ovalix.app';
  process.stdin.resume().on('end', () => database.put(ada, database.get(ada)));
`;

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
