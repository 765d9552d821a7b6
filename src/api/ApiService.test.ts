import './testing/nodeWeb';

import { once } from 'node:events';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';

import { Hono } from 'hono';

import { listen } from '../../service/listen';
import { ApiService } from './ApiService';
import { config } from './config';

type Answer = { status: number; type?: string; text?: string };

const sent: { call: string; token?: string; type?: string; body?: unknown }[] = [];
let answer: Answer;

const server = new Hono().all('*', async (c) => {
  const { pathname, search } = new URL(c.req.url);
  const text = await c.req.text();
  sent.push({
    call: `${c.req.method} ${pathname}${search}`,
    token: c.req.header('authorization'),
    type: c.req.header('content-type'),
    body: text ? JSON.parse(text) : undefined,
  });
  const { status, type, text: body = null } = answer;
  return new Response(body, { status, headers: type ? { 'content-type': type } : {} });
});

const api = new ApiService();

let running: Awaited<ReturnType<typeof listen>>;
beforeAll(async () => {
  running = await listen(server, 0);
});
afterAll(() => running.close());

beforeEach(() => {
  config.baseURL = `${running.url}/`;
  sent.length = 0;
  answer = { status: 200, type: 'application/json', text: '{"data":[]}' };
});

test('a call sends what is set, in the words of the service', async () => {
  await api.getNews({ lang: undefined, limit: 3, search: 'a&b=c', sourceIds: [3, 7], coinKeys: [] });
  await api.getFundsCoins(12);
  await api.authWebByQRCodeAccept('secret', 'a/../b?c');
  answer = { ...answer, text: '{"id":5}' };
  await api.renameWatchListCoins('secret', { id: 5, name: 'Mine', color: '#fff' });
  await api.deletePortfolioTracker(undefined, 8);

  const type = 'application/json';
  const token = 'Bearer secret';
  expect(sent).toEqual([
    { call: 'GET /v0/news?limit=3&search=a%26b%3Dc&sourceIds=3%2C7&coinKeys=', type },
    {
      call: 'GET /v0/coins?fundIds=12&withFundingRoundsData=true&lifeCycle=crowdsale,inactive,funding,scheduled,traded',
      type,
    },
    { call: 'POST /v0/auth/qr-code/a%2F..%2Fb%3Fc', type, token },
    { call: 'PATCH /v0/user/watchlist/5', type, token, body: { name: 'Mine', color: '#fff' } },
    { call: 'DELETE /v0/portfolio', type, body: { portfolioId: 8 } },
  ]);
});

test('a second coin does not open the first', async () => {
  await Promise.all([api.getPriceStatistics('bitcoin'), api.getPriceStatistics('ethereum')]);
  expect(sent.map(({ call }) => call).sort()).toEqual([
    'GET /v0/coins/bitcoin/price-stats',
    'GET /v0/coins/ethereum/price-stats',
  ]);
});

test.each(['', '.', '..'])('"%s" never stands for a part of an address', async (code) => {
  await expect(api.authWebByQRCodeAccept('secret', code)).rejects.toThrow();
  expect(sent).toEqual([]);
});

test('nothing goes unencrypted to a foreign host', async () => {
  config.baseURL = 'http://api.example.com/';
  await expect(api.auth('secret')).rejects.toThrow('unencrypted');
});

test.each<[string, Answer, unknown]>([
  ['JSON of any charset', { status: 200, type: 'application/json; charset=utf-8', text: '[1]' }, [1]],
  ['a text', { status: 201, type: 'text/plain', text: 'done' }, 'done'],
  ['no body', { status: 204 }, {}],
  ['an empty body', { status: 200, type: 'application/json', text: '' }, {}],
])('reads %s', async (_, reply, body) => {
  answer = reply;
  expect(await api.checkVersions('web', '1.0.0')).toEqual(body);
});

test.each<[string, Omit<Answer, 'status'>]>([
  ['a web page answers', { type: 'text/html; charset=utf-8', text: '<p>Please log in</p>' }],
  ['the answer breaks off', { type: 'application/json', text: '{"id":7,"na' }],
  ['it does not come back', { type: 'application/json', text: '{}' }],
])('nobody takes something for saved when %s', async (_, reply) => {
  answer = { status: 200, ...reply };
  const noReply = { name: '504' };
  await expect(api.patchPriceAlert('secret', 7, { isActive: false })).rejects.toMatchObject(noReply);
  await expect(api.createPortfolioManual('secret', 'Mine', '#fff')).rejects.toMatchObject(noReply);
  await expect(api.createWatchListCoins('secret', 'Mine', '#fff')).rejects.toMatchObject(noReply);
});

test('a list is all of a reply or its data, and a reply without one has failed', async () => {
  const send = (text: string) => {
    answer = { status: 200, type: 'application/json', text };
  };
  for (const text of ['[7]', '{"data":[7]}']) {
    send(text);
    expect(await api.getCoinTags()).toEqual([7]);
  }
  for (const text of ['null', '{}', '{"data":{}}', '"Gateway"']) {
    send(text);
    await expect(api.getCoinTags()).rejects.toThrow('no list');
    await expect(api.getNews({})).rejects.toThrow('no list');
    // Otherwise the wallet would look empty.
    const ofWallets = { portfolioId: 1, networks: [] };
    await expect(api.getPortfolioBalanceByPortfolioId(ofWallets)).rejects.toMatchObject({ name: '504' });
    await expect(api.getPortfolioTransactions('', 'wallet', [])).rejects.toMatchObject({ name: '504' });
  }
  // Otherwise it would look as if there were no sales.
  await expect(api.fetchCoinsCrowdSales()).rejects.toMatchObject({ name: '504' });
  send('{"tok');
  await expect(api.signIn('demo@ovalix.app', 'ovalix-demo')).rejects.toMatchObject({ name: '504' });
  send('"Gateway"');
  await expect(api.getHomeScreenData()).rejects.toMatchObject({ name: '504' });
  await expect(api.getMarketWidgets()).rejects.toMatchObject({ name: '504' });
  send('null');
  expect(await api.getFundDetail('fund')).toBeUndefined();
});

test('what the service sends as null is absent, unless it means something', async () => {
  answer = { ...answer, text: '{"data":[{"name":"a","tags":null,"author":null,"readingTimeMinutes":null}]}' };
  expect((await api.getNews({})).data).toStrictEqual([{ name: 'a', author: null, readingTimeMinutes: null }]);
  answer.text = '{"tracker":[{"wallets":[{"covalentNetworks":null,"isSpamWallet":null}]}],"manual":null}';
  expect(await api.getPortfolioAll()).toStrictEqual({ tracker: [{ wallets: [{ isSpamWallet: null }] }] });
  const candle = { open: 1, high: 2, low: 1, close: 2 };
  answer.text = JSON.stringify([candle, { ...candle, high: null }]);
  expect(await api.getCoinKLines({ coinKey: 'bitcoin' })).toEqual([candle]);
});

test.each<[Answer, string]>([
  [{ status: 400, type: 'application/json', text: '{"message":"No email"}' }, '{"message":"No email"}'],
  [{ status: 401, type: 'text/plain', text: 'Sorry' }, '"Sorry"'],
  [{ status: 500, type: 'application/json' }, '{}'],
  [{ status: 206, type: 'application/json', text: '{}' }, '{}'],
])('a refusal carries its status and body', async (reply, message) => {
  answer = reply;
  await expect(api.getAdBanners()).rejects.toMatchObject({ name: String(reply.status), message });
});

test('who waits for half a minute in vain is told so, also in the middle of a reply', async () => {
  const silent = createServer((request, response) => {
    if (request.url?.includes('v0/news'))
      response.writeHead(200, { 'content-type': 'application/json' }).write('{');
  }).listen(0);
  const { port } = silent.address() as AddressInfo;
  config.baseURL = `http://localhost:${port}/`;
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
  const asked = [api.checkVersions('web', '1.0.0'), api.getNews({})];
  const failures = Promise.allSettled(asked);
  await once(silent, 'request');
  await once(silent, 'request');
  jest.advanceTimersByTime(30_000);
  jest.useRealTimers();
  expect(await failures).toMatchObject([{ reason: { name: '504' } }, { reason: { name: '504' } }]);
  silent.closeAllConnections();
  silent.close();
});

test('nothing is no answer when a reply breaks off, though Android ends it as if it were whole', async () => {
  const noReply = { name: '504' };
  const headers = { 'content-type': 'application/json' };
  const fetch = jest.spyOn(global, 'fetch');
  fetch.mockResolvedValueOnce(new Response('', { headers: { ...headers, 'content-length': '16' } }));
  await expect(api.deletePriceAlert('secret', 7)).rejects.toMatchObject(noReply);
  fetch.mockResolvedValueOnce(new Response('', { headers }));
  await expect(api.getPriceStatistics('bitcoin')).rejects.toMatchObject(noReply);

  jest.useFakeTimers();
  fetch.mockImplementationOnce(async (_, request) => {
    const start = (body: ReadableStreamDefaultController) =>
      request?.signal?.addEventListener('abort', () => body.close());
    return new Response(new ReadableStream({ start }), { headers });
  });
  const failure = expect(api.deletePriceAlert('secret', 7)).rejects.toMatchObject(noReply);
  await jest.advanceTimersByTimeAsync(30_000);
  await failure;
  jest.useRealTimers();
  fetch.mockRestore();
});
