import { spawnSync } from 'node:child_process';
import { chmodSync, existsSync, mkdirSync, renameSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import { open } from 'lmdb';

import type { Account } from './accounts';

/** Where the accounts outlive the service: a record an account, under its e-mail address. */
export type AccountStore = {
  accounts: Account[];
  save: (key: string, account: Account) => Promise<boolean>;
  remove: (key: string) => Promise<boolean>;
  close: () => Promise<void>;
};

/** What can't be read is set aside, so that the service starts with the rest and nothing is lost. */
export function openAccountStore(folder: string): AccountStore {
  mkdirSync(folder, { recursive: true });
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

/** A database that is cut short ends the process that reads it, so another one tries first. */
function isReadable(folder: string) {
  if (!existsSync(join(folder, 'data.mdb'))) return true;
  const read = `for (const _ of require('lmdb').open({ path: process.argv[1], noSubdir: false }).getRange());`;
  return spawnSync(process.execPath, ['-e', read, folder], { stdio: 'ignore' }).status === 0;
}

function readStore(folder: string): AccountStore {
  const database = open<unknown, string>({ path: folder, noSubdir: false, eventTurnBatching: false });
  const accounts: Account[] = [];
  for (const { key, value } of database.getRange()) {
    if (isAccount(value)) {
      accounts.push(value);
      continue;
    }
    const aside = join(folder, `unreadable-${Date.now()}-${accounts.length}.json`);
    writeFileSync(aside, JSON.stringify({ key, value }, null, 2), { mode: 0o600 });
    void database.remove(key);
    console.error(`The account ${key} can't be read. It is now in ${aside}.`);
  }
  return {
    accounts,
    save: (key, account) => database.put(key, account),
    remove: (key) => database.remove(key),
    close: () => database.close(),
  };
}

const lists = ['sessions', 'fcmTokens', 'watchlists', 'alerts', 'trackers', 'manuals'] as const;

function isAccount(value: unknown): value is Account {
  if (typeof value !== 'object' || value === null) return false;
  const { id, email, dailyBonus, ...rest }: Partial<Account> = value;
  return (
    typeof id === 'number' &&
    typeof email === 'string' &&
    typeof dailyBonus === 'object' &&
    lists.every((name) => Array.isArray(rest[name]))
  );
}
