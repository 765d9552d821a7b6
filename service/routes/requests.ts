import type { HonoRequest } from 'hono';
import { createMiddleware } from 'hono/factory';
import { HTTPException } from 'hono/http-exception';
import type { ContentfulStatusCode } from 'hono/utils/http-status';

import { type Account, inTurn, saveAccount, sessionOwner, undoChanges } from '../users/accounts';

export const failure = (statusCode: ContentfulStatusCode, message: string) =>
  new HTTPException(statusCode, { message });

/** A refused field: the service names the rule that was broken. */
const brokenRule = (rule: 'length' | 'maxLength' | 'walletAddrss' | 'isNumber', text: string) =>
  new HTTPException(400, {
    res: Response.json({ statusCode: 400, message: [{ constraints: { [rule]: text } }] }, { status: 400 }),
  });

export const badWallet = () => brokenRule('walletAddrss', 'This is not an address of a supported network');

export const tokenOf = (request: HonoRequest) => request.header('authorization')?.match(/^Bearer (.+)$/)?.[1];

function ownerOf(request: HonoRequest) {
  const account = sessionOwner(tokenOf(request) ?? '');
  if (!account) throw failure(401, 'Unauthorized');
  return account;
}

export type Owned = { Variables: { account: Account } };

/** Lets in only requests that carry the token of a session, and keeps what they change in the account. */
export const signedIn = createMiddleware<Owned>(async (c, next) => {
  const account = ownerOf(c.req);
  c.set('account', account);
  if (['GET', 'HEAD'].includes(c.req.method)) return next();

  // Waits for the body before the account's other requests have to wait. If it never came, reading it again fails.
  await c.req.arrayBuffer().catch(() => {});
  await inTurn(account.email, async () => {
    // The session may have ended meanwhile.
    ownerOf(c.req);
    await next();
    // A refused request may have changed a part already.
    if (c.error) undoChanges(account);
    else await saveAccount(account);
  });
});

/** In characters, as mail has it. */
const LONGEST_EMAIL = 254;

export const isEmail = (text: string) =>
  text.length <= LONGEST_EMAIL && /^[^\s@]+@[^\s@]+\.[^\s@]{2,}$/.test(text);

export type Body = Record<string, unknown>;

export const isRecord = (value: unknown): value is Body =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

export async function readBody(request: HonoRequest): Promise<Body> {
  const body: unknown = await request.json().catch(() => undefined);
  if (!isRecord(body)) throw failure(400, 'The body is no JSON object');
  return body;
}

export function recordOf(body: Body, name: string): Body {
  const value = body[name];
  if (!isRecord(value)) throw failure(400, `${name} must be an object`);
  return value;
}

export function textOf(body: Body, name: string, longest = 200): string {
  const value = body[name];
  if (typeof value !== 'string' || !value.trim()) throw brokenRule('length', `${name} must not be empty`);
  if (value.length > longest)
    throw brokenRule('maxLength', `${name} must not be longer than ${longest} characters`);
  return value;
}

export const optionalTextOf = (body: Body, name: string, longest?: number) =>
  body[name] === undefined || body[name] === null || body[name] === ''
    ? undefined
    : textOf(body, name, longest);

export function numberOf(body: Body, name: string): number {
  const value = body[name];
  if (typeof value !== 'number' || !Number.isFinite(value))
    throw brokenRule('isNumber', `${name} must be a number`);
  return value;
}

export function textsOf(body: Body, name: string): string[] {
  const value = body[name];
  const texts = Array.isArray(value) ? value.filter((item) => typeof item === 'string') : [];
  if (texts.length === 0) throw brokenRule('length', `${name} must be a list of texts`);
  return texts;
}

export function oneOf<const Choice extends string>(
  body: Body,
  name: string,
  choices: readonly Choice[],
): Choice {
  const choice = choices.find((one) => one === body[name]);
  if (choice === undefined) throw failure(400, `${name} must be one of ${choices.join(', ')}`);
  return choice;
}

/** The entry with this id, as a path or a body names it. */
export function findById<Item extends { id: number }>(items: Item[], id: unknown, what: string): Item {
  if (typeof id !== 'string' && typeof id !== 'number') throw failure(400, `${what}: which one?`);
  const item = items.find((one) => String(one.id) === String(id));
  if (!item) throw failure(404, `${what} not found`);
  return item;
}

export const remove = <Item>(items: Item[], item: Item) => {
  items.splice(items.indexOf(item), 1);
};

/** A text or a number as a text. Anything else gives an empty one: an object may refuse to become a text. */
export const wordOf = (value: unknown) =>
  typeof value === 'string' || typeof value === 'number' ? String(value) : '';

/** The texts of a list that a query gives joined by commas, each once. */
export const listOf = (text = '') => [...new Set(text.split(','))].filter(Boolean);

/** Tells whether one of some values is in such a list, which is read once for all rows. Without a list all pass. */
export function wantedBy(text: string | undefined) {
  const wanted = new Set(listOf(text));
  return (...own: readonly (string | number | undefined)[]) =>
    !wanted.size || own.some((one) => wanted.has(String(one)));
}
