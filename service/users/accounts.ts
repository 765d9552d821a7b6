import { createHash, randomUUID } from 'node:crypto';
import { constants } from 'node:os';

import type { UserRole } from '@/core/enums';
import type {
  TPortfolioTracker,
  TPriceAlert,
  TUserInfo,
  TUserNotificationSettings,
  TWatchList,
} from '@/core/records';

import type { Sent } from '../Sent';
import type { AccountStore } from './accountStore';
import type { DailyBonusState } from './dailyBonus';
import type { ManualBook } from './manualPortfolio';
import type { OwnReward } from './ownRewards';

/** A person's data. All of it is in memory, and what a request has changed is written to the store. */
export type Account = {
  id: number;
  email: string;
  /** Salted and hashed; none for people who came with another company's account. */
  password?: string;
  /** The hashes of the tokens that open it. */
  sessions: string[];
  /** The highest id that had been given to anything when the account was written. */
  lastId: number;
  role: UserRole;
  fcmTokens: string[];
  /** The session that registered each of these tokens. */
  pushSessions?: Record<string, string>;
  telegramToken: string;
  /** Given once the person has started the messenger's bot. */
  telegramChatId?: number;
  watchlists: TWatchList[];
  alerts: Sent<TPriceAlert>[];
  trackers: TPortfolioTracker[];
  manuals: ManualBook[];
  /** None until the person first changes them. */
  notifications?: TUserNotificationSettings;
  wantsDailyReminder?: boolean;
  dailyBonus: DailyBonusState;
  /** Newest first; none until the person first buys one. */
  rewards?: OwnReward[];
  /** Likes and dislikes of drop-hunting activities, by their keys. */
  dropVotes?: Record<string, number>;
};

const accounts = new Map<string, Account>();
let lastId = 1000;
/** Without one, as in most unit tests, everything ends with the process. */
let store: AccountStore | undefined;

/** From now on the accounts are read from this store and written to it. */
export function keepAccountsIn(accountStore: AccountStore) {
  store = accountStore;
  accounts.clear();
  for (const account of store.accounts) {
    accounts.set(keyOf(account.email), account);
    written.set(account, structuredClone(account));
    lastId = Math.max(lastId, account.lastId);
  }
}

/** The accounts as they were last written. */
const written = new WeakMap<Account, Account>();

/** A change that could not be written, as on a full disk. It is undone. */
export class NotKeptError extends Error {
  constructor(cause: unknown) {
    super(reasonOf(cause), { cause });
  }
}

/** File operations report a full disk by the error's name, the database by its number. */
const FULL_DISK: unknown[] = ['ENOSPC', 'EDQUOT', constants.errno.ENOSPC, constants.errno.EDQUOT];

/** Why something could not be written, in words for everybody. */
export function reasonOf(error: unknown) {
  if (!(error instanceof Error)) return String(error);
  return 'code' in error && FULL_DISK.includes(error.code) ? 'There is no room left' : error.message;
}

const lastTurns = new Map<string, Promise<unknown>>();

/**
 * The changes of one account run one after the other, so that a refused change undoes only itself. Inside `change`
 * never wait for another account's turn: two that wait for each other never end.
 */
export async function inTurn<Result>(email: string, change: () => Promise<Result>): Promise<Result> {
  const key = keyOf(email);
  const turn = (lastTurns.get(key) ?? Promise.resolve()).then(change);
  const end = turn.catch(() => {});
  lastTurns.set(key, end);
  try {
    return await turn;
  } finally {
    if (lastTurns.get(key) === end) lastTurns.delete(key);
  }
}

/** Writes what a request has changed, unless the account has been deleted meanwhile. */
export async function saveAccount(account: Account) {
  if (findAccount(account.email) !== account) return;
  account.lastId = lastId;
  try {
    await store?.save(keyOf(account.email), account);
  } catch (error) {
    undoChanges(account);
    throw new NotKeptError(error);
  }
  written.set(account, structuredClone(account));
}

/** Puts an account back to what was last written. */
export function undoChanges(account: Account) {
  const last = written.get(account);
  if (!last) return void accounts.delete(keyOf(account.email));
  for (const key of Object.keys(account)) if (!(key in last)) Reflect.deleteProperty(account, key);
  Object.assign(account, structuredClone(last));
}

export const nextId = () => ++lastId;

const keyOf = (email: string) => email.trim().toLowerCase();

export const findAccount = (email: string) => accounts.get(keyOf(email));

export function addAccount(fields: Pick<Account, 'email'> & Partial<Account>): Account {
  const account: Account = {
    id: nextId(),
    role: 'user',
    sessions: [],
    lastId,
    fcmTokens: [],
    telegramToken: randomUUID(),
    watchlists: [],
    alerts: [],
    trackers: [],
    manuals: [],
    dailyBonus: { points: 0, chain: 0, attempts: 0, claims: [] },
    ...fields,
  };
  accounts.set(keyOf(account.email), account);
  return account;
}

export async function removeAccount(account: Account) {
  try {
    await store?.remove(keyOf(account.email));
  } catch (error) {
    throw new NotKeptError(error);
  }
  accounts.delete(keyOf(account.email));
}

const hashOf = (token: string) => createHash('sha256').update(token).digest('hex');

export async function openSession(account: Account) {
  const token = randomUUID();
  account.sessions.push(hashOf(token));
  await saveAccount(account);
  return { token, user: { id: account.id } };
}

export function addPushToken(account: Account, pushToken: string, session: string) {
  account.fcmTokens = [...new Set([...account.fcmTokens, pushToken])];
  account.pushSessions = { ...account.pushSessions, [pushToken]: hashOf(session) };
}

export function removePushToken(account: Account, pushToken: string) {
  account.fcmTokens = account.fcmTokens.filter((other) => other !== pushToken);
}

export async function takeFromOthers(pushToken: string, owner: Account) {
  for (const other of everyAccount()) {
    if (other === owner || !other.fcmTokens.includes(pushToken)) continue;
    await inTurn(other.email, async () => {
      removePushToken(other, pushToken);
      await saveAccount(other);
    });
  }
}

/** Ends all sessions of an account except the one with this token, and the push messages to the ended ones. */
export function endSessions(account: Account, kept?: string) {
  const survivor = kept && hashOf(kept);
  account.fcmTokens = account.fcmTokens.filter(
    (token) => survivor && account.pushSessions?.[token] === survivor,
  );
  account.sessions = account.sessions.filter((session) => session === survivor);
}

export const everyAccount = () => [...accounts.values()];

export function sessionOwner(token: string) {
  const session = hashOf(token);
  return everyAccount().find(({ sessions }) => sessions.includes(session));
}

/** How many people have bought a reward. */
export const countOwners = (slug: string) =>
  everyAccount().filter(({ rewards }) => rewards?.some((own) => own.slug === slug)).length;

export const findByTelegramToken = (token: string | undefined) =>
  everyAccount().find(({ telegramToken }) => telegramToken === token);

export const toUserInfo = ({
  id,
  email,
  role,
  fcmTokens,
  telegramToken,
  telegramChatId,
  watchlists,
}: Account): TUserInfo => ({
  id,
  email,
  role,
  fcmTokens,
  telegramToken,
  telegramChatId,
  watchlists,
});
