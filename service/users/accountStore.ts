import { existsSync, renameSync } from 'node:fs';

import { open } from 'lmdb';

import type { Account } from './accounts';

/** Where the accounts outlive the service: a record an account, under its e-mail address. */
export type AccountStore = {
  accounts: Account[];
  save: (key: string, account: Account) => Promise<boolean>;
  remove: (key: string) => Promise<boolean>;
  close: () => Promise<void>;
};

/** A store that can't be read is set aside, so that the service starts and nothing in it is lost. */
export function openAccountStore(folder: string): AccountStore {
  try {
    return readStore(folder);
  } catch (error) {
    if (!existsSync(folder)) throw error;
    const aside = `${folder}-unreadable-${Date.now()}`;
    renameSync(folder, aside);
    console.error(`The accounts in ${folder} can't be read (${String(error)}). They are now in ${aside}.`);
    return readStore(folder);
  }
}

function readStore(folder: string): AccountStore {
  const database = open<Account, string>({ path: folder, noSubdir: false });
  return {
    accounts: [...database.getRange()].map(({ value }) => value),
    save: (key, account) => database.put(key, account),
    remove: (key) => database.remove(key),
    close: () => database.close(),
  };
}
