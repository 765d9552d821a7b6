import { spawnSync } from 'node:child_process';
import { appendFileSync, mkdirSync, readdirSync, renameSync, statSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { basename, dirname, join } from 'node:path';

import { open } from 'lmdb';

import type { Account } from './accounts';
import { realFolder } from './claimFolder';

/** Keeps the accounts when the service ends: one record for each, under its e-mail address. */
export type AccountStore = {
  accounts: Account[];
  save: (key: string, account: Account) => Promise<boolean>;
  remove: (key: string) => Promise<boolean>;
  close: () => Promise<void>;
};

const DATABASE = 'data.mdb';
const LOCK = 'lock.mdb';
const UNREADABLE = 'unreadable-';

/**
 * Damaged files are set aside, so that the service starts with the rest and nothing is lost. Undefined when another
 * service has the accounts open whose claim can't be seen from here, such as one in a container or of an earlier
 * version.
 */
export function openAccountStore(path: string): AccountStore | undefined {
  const folder = realFolder(path);
  prepareFiles(folder);
  const state = statSync(join(folder, DATABASE)).size ? lookAt(folder) : 'whole';
  if (state === 'in use') return undefined;
  if (state === 'damaged') {
    const aside = join(folder, `${UNREADABLE}${Date.now()}`);
    mkdirSync(aside, { mode: 0o700 });
    renameSync(join(folder, DATABASE), join(aside, DATABASE));
    prepareFiles(folder);
  }
  const store = readStore(folder);
  for (const place of findSetAside(folder))
    console.error(
      `Accounts that can't be read were set aside in ${place}. Put them back to try again, or delete them.`,
    );
  return store;
}

/** Only this user may read the accounts. The lock gets its full size now: later a full disk would end the process. */
function prepareFiles(folder: string) {
  for (const name of [DATABASE, LOCK]) writeFileSync(join(folder, name), '', { flag: 'a', mode: 0o600 });
  // Another service may be using the lock, so it only grows.
  const lock = join(folder, LOCK);
  appendFileSync(lock, Buffer.alloc(Math.max(0, LOCK_BYTES - statSync(lock).size)));
}

/** More than the lock takes. */
const LOCK_BYTES = 16_384;

/** Reads all bytes without decoding them, unless another process has the accounts open, and prints how that went. */
const READER = `
  const { writeSync } = require('node:fs');
  const [, lmdb, path] = process.argv;
  writeSync(1, 'begun');
  try {
    const database = require(lmdb).open({ path, noSubdir: false, encoding: 'binary' });
    if (database.readerList().includes('pid')) throw new Error('in use');
    for (const _ of database.getRange());
    writeSync(1, ', whole');
  } catch ({ code, message }) {
    writeSync(1, ', ' + code + ' ' + message);
  }`;

/** The database replaces a lock that nobody uses, so an error about the lock means that another process uses it. */
const IN_USE = /in use$|MDB_.*locks/;

/** The database's errors for a file that isn't a database, or whose parts don't fit together. */
const DAMAGE = /MDB_(INVALID|CORRUPTED|PAGE_NOTFOUND)/;

/**
 * Reading a damaged database may crash a process, so another one tries. When something else ends that one, such as
 * Ctrl+C, nothing is known about the database.
 */
function lookAt(folder: string, looks = 2): 'whole' | 'damaged' | 'in use' {
  const lmdb = createRequire(__filename).resolve('lmdb');
  const { stdout, signal } = spawnSync(process.execPath, ['-e', READER, lmdb, folder], { encoding: 'utf8' });
  if (stdout.endsWith('whole')) return 'whole';
  const hasCrashed = stdout.startsWith('begun') && ['SIGBUS', 'SIGSEGV', 'SIGABRT'].includes(signal ?? '');
  const isInUse = IN_USE.test(stdout);
  if (!isInUse && !hasCrashed && !DAMAGE.test(stdout))
    throw new Error(
      `The accounts in ${folder} stay as they are: looking at them was interrupted (${signal ?? stdout})`,
    );
  // An earlier start that was interrupted may still have been reading the accounts.
  if (looks > 1) return lookAt(folder, looks - 1);
  return isInUse ? 'in use' : 'damaged';
}

function findSetAside(folder: string) {
  const find = (place: string, beginning: string) =>
    readdirSync(place)
      .filter((name) => name.startsWith(beginning))
      .map((name) => join(place, name));
  const own = find(folder, UNREADABLE);
  try {
    // Earlier versions have put it beside the folder.
    return [...own, ...find(dirname(folder), `${basename(folder)}-${UNREADABLE}`)];
  } catch {
    return own;
  }
}

function readStore(folder: string): AccountStore {
  // When batches follow event turns, a failed write also rejects a promise inside the database, which ends the process.
  const database = open<unknown, string>({ path: folder, noSubdir: false, eventTurnBatching: false });
  const accounts: Account[] = [];
  for (const [index, key] of [...database.getKeys()].entries()) {
    const account = readAccount(() => database.get(key));
    if (account) {
      accounts.push(account);
      continue;
    }
    const aside = join(folder, `${UNREADABLE}${Date.now()}-${index}.msgpack`);
    writeFileSync(aside, database.getBinary(key) ?? '', { mode: 0o600 });
    written(database.remove(key)).catch(() => {});
  }
  return {
    accounts,
    save: (key, account) => written(database.put(key, account)),
    remove: (key) => written(database.remove(key)),
    close: () => database.close(),
  };
}

/** A write that fails says why in a second promise, which ends the process when nobody listens to it. */
const written = (writing: Promise<boolean>) =>
  writing.catch(async (error: Error & { commitError?: Promise<never> }) => {
    await error.commitError;
    throw error;
  });

function readAccount(read: () => unknown) {
  try {
    const value = read();
    return isAccount(value) ? value : undefined;
  } catch {
    return undefined;
  }
}

const isRecord = (value: unknown) => typeof value === 'object' && value !== null;

const isListOf = (list: unknown, isOne: (item: unknown) => boolean) =>
  Array.isArray(list) && list.every(isOne);

/** Whether it has the fields that requests look up in all accounts: one damaged account would stop every request. */
function isAccount(value: unknown): value is Account {
  const account: Partial<Account> = Object(value);
  const { id, lastId, email, dailyBonus, rewards = [], dropVotes = {} } = account;
  const { sessions, fcmTokens, watchlists, alerts, trackers, manuals } = account;
  return (
    [id, lastId, ...Object.values(dropVotes)].every(Number.isFinite) &&
    typeof email === 'string' &&
    isRecord(dailyBonus) &&
    [sessions, fcmTokens].every((list) => isListOf(list, (text) => typeof text === 'string')) &&
    [watchlists, alerts, trackers, manuals, rewards].every((list) => isListOf(list, isRecord))
  );
}
