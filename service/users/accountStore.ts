import { spawnSync } from 'node:child_process';
import { chmodSync, existsSync, mkdirSync, renameSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import { open } from 'lmdb';

import type { Account } from './accounts';
import { realFolder } from './claimFolder';

/** Where the accounts outlive the service: a record an account, under its e-mail address. */
export type AccountStore = {
  accounts: Account[];
  save: (key: string, account: Account) => Promise<boolean>;
  remove: (key: string) => Promise<boolean>;
  close: () => Promise<void>;
};

/** What can't be read is set aside, so that the service starts with the rest and nothing is lost. */
export function openAccountStore(path: string): AccountStore {
  const folder = realFolder(path);
  // It tells who can sign in, and what they own.
  chmodSync(folder, 0o700);
  if (!isReadable(folder)) {
    const aside = `${folder}-unreadable-${Date.now()}`;
    renameSync(folder, aside);
    mkdirSync(folder, { mode: 0o700 });
    console.error(`The accounts in ${folder} can't be read. They are now in ${aside}.`);
  }
  return readStore(folder);
}

/** A database that is cut short ends the process that reads it, so another one tries first: bytes, whatever they say. */
function isReadable(folder: string) {
  if (!existsSync(join(folder, 'data.mdb'))) return true;
  const options = `{ path: process.argv[1], noSubdir: false, encoding: 'binary' }`;
  const read = `for (const _ of require('lmdb').open(${options}).getRange());`;
  return spawnSync(process.execPath, ['-e', read, folder], { stdio: 'ignore' }).status === 0;
}

function readStore(folder: string): AccountStore {
  // Batches by turn wait for promises of their own, and one that fails there ends the process.
  const database = open<unknown, string>({ path: folder, noSubdir: false, eventTurnBatching: false });
  const accounts: Account[] = [];
  for (const [index, key] of [...database.getKeys()].entries()) {
    const account = readAccount(() => database.get(key));
    if (account) {
      accounts.push(account);
      continue;
    }
    const aside = join(folder, `unreadable-${Date.now()}-${index}.msgpack`);
    writeFileSync(aside, database.getBinary(key) ?? '', { mode: 0o600 });
    written(database.remove(key)).catch(() => {});
    console.error(`The account ${key} can't be read. It is now in ${aside}.`);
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
  writing.catch((error: Error & { commitError?: Promise<unknown> }) => {
    error.commitError?.catch(() => {});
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

/** Whether it has what is looked up in everybody's account: there one that is damaged would stop all requests. */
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
