import '@/api/testing/nodeWeb';

import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { createInterface } from 'node:readline';

import { Hono } from 'hono';
import { proxy } from 'hono/proxy';

import { config, CONFIG_BASE_URL } from '@/api';

import { listen } from '../../../service/listen';

type SentRequest = { call: string; token?: string; body: unknown };

type Rule = { call: string; answer: (pass: () => Promise<Response>) => Promise<Response | undefined> };

/** Ends a process whose parent has gone, however that came. */
const endWithParent = 'data:text/javascript,process.stdin.on("end",()=>process.exit()).resume()';

/** The service in a process of its own, where it runs at its usual speed. */
async function startProcess() {
  const data = mkdtempSync(join(tmpdir(), 'ovalix-tests-'));
  const child = spawn(process.execPath, ['--import', 'tsx', '--import', endWithParent, 'service/main.ts'], {
    env: { ...process.env, PORT: '0', OVALIX_DATA: data },
    stdio: ['pipe', 'pipe', 'inherit'],
  });
  const stop = async () => {
    child.kill();
    await once(child, 'exit');
    rmSync(data, { recursive: true });
  };
  for await (const line of createInterface(child.stdout)) {
    const url = line.match(/http:\S+(?=\/)/)?.[0];
    if (url) return { url, stop };
  }
  throw new Error('The local service did not start');
}

/**
 * The local service behind a proxy, which records the requests, and can hold one back or answer it itself. A call is
 * written like "GET v0/user/alerts"; its beginning is enough to name it.
 */
export async function startLocalService() {
  const service = await startProcess();
  const sent: SentRequest[] = [];
  const rules: Rule[] = [];

  const door = new Hono();
  door.all('*', async (c) => {
    const { pathname, search } = new URL(c.req.url);
    const call = `${c.req.method} ${decodeURIComponent(pathname.replace('/api/', '') + search)}`;
    const body = await c.req.text();
    sent.push({
      call,
      token: c.req.header('authorization')?.replace('Bearer ', ''),
      body: body ? JSON.parse(body) : undefined,
    });
    const rule = rules.find((one) => call.startsWith(one.call));
    if (rule) rules.splice(rules.indexOf(rule), 1);
    const { method } = c.req;
    const pass = () =>
      proxy(service.url + pathname + search, { method, headers: c.req.header(), body: body || undefined });
    return (await rule?.answer(pass)) ?? pass();
  });
  const { url, close } = await listen(door, 0);
  config.baseURL = CONFIG_BASE_URL.prod = `${url}/api/`;

  const ask = async (path: string, body: object) =>
    (
      await fetch(`${service.url}/api/v0/auth/${path}`, { method: 'POST', body: JSON.stringify(body) })
    ).json();
  /** Gives the session's token. */
  const signIn = async (email: string, password: string): Promise<string> =>
    (await ask('password', { email, password })).token;

  const solveCaptcha = async () => (await fetch(`${service.url}/captcha/token`, { method: 'POST' })).text();

  return {
    sent,
    signIn,
    solveCaptcha,
    /** What X sends along when somebody without an e-mail address there has agreed. */
    async agreeAtX() {
      const redirect_uri = `${service.url}/auth/twitter`;
      const answer = new URLSearchParams({ redirect_uri, state: 'abcde', answer: 'yes' });
      const { url } = await fetch(`${service.url}/i/oauth2/answer?${answer}`);
      return { code: new URL(url).searchParams.get('code') ?? '', redirect_uri };
    },
    /** Signs in somebody who owns nothing yet, and gives the token. */
    async newUser(): Promise<string> {
      const person = { email: `${Math.random()}@example.com`, password: 'long enough' };
      await ask('register', { ...person, recaptchaToken: await solveCaptcha() });
      return signIn(person.email, person.password);
    },
    async close() {
      await service.stop();
      await close();
    },
    /** Answers the next such call in the place of the service. */
    answer(call: string, status: number, body: object) {
      rules.push({ call, answer: async () => Response.json(body, { status }) });
    },
    /** Lets the next such call through, but its reply breaks off on the way. */
    loseReply(call: string) {
      const answer: Rule['answer'] = async (pass) => {
        const reply = await pass();
        const begun = (await reply.text()).slice(0, -1);
        return new Response(begun, { status: reply.status, headers: { 'content-type': 'application/json' } });
      };
      rules.push({ call, answer });
    },
    /** Holds the next such call back until it is let go; then the service answers it, or this reply does. */
    hold(call: string, reply?: object) {
      let letGo = () => {};
      const released = new Promise<void>((resolve) => (letGo = resolve));
      let arrive = () => {};
      const arrived = new Promise<void>((resolve) => (arrive = resolve));
      rules.push({
        call,
        answer: async () => {
          arrive();
          await released;
          return reply && Response.json(reply);
        },
      });
      return { arrived, letGo };
    },
  };
}
