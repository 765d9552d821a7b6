import { randomUUID } from 'node:crypto';

import type { UserRole } from '@/core/enums';
import type {
  TPortfolioTracker,
  TPriceAlert,
  TUserInfo,
  TUserNotificationSettings,
  TWatchList,
} from '@/core/records';

import type { DailyBonusState } from './dailyBonus';
import type { ManualBook } from './manualPortfolio';

/** A person's data. It lives in memory: a restart of the service begins afresh. */
export type Account = {
  id: number;
  email: string;
  /** None for people who came with another company's account. */
  password?: string;
  role: UserRole;
  fcmTokens: string[];
  telegramToken: string;
  watchlists: TWatchList[];
  alerts: TPriceAlert[];
  trackers: TPortfolioTracker[];
  manuals: ManualBook[];
  /** None until the person first changes them. */
  notifications?: TUserNotificationSettings;
  wantsDailyReminder?: boolean;
  dailyBonus: DailyBonusState;
};

const accounts = new Map<string, Account>();
const sessions = new Map<string, Account>();
let lastId = 1000;

export const nextId = () => ++lastId;

const keyOf = (email: string) => email.trim().toLowerCase();

export const findAccount = (email: string) => accounts.get(keyOf(email));

export function addAccount(fields: Pick<Account, 'email'> & Partial<Account>): Account {
  const account: Account = {
    id: nextId(),
    role: 'user',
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

export function removeAccount(account: Account) {
  accounts.delete(keyOf(account.email));
  for (const [token, owner] of sessions) if (owner === account) sessions.delete(token);
}

export function openSession(account: Account) {
  const token = randomUUID();
  sessions.set(token, account);
  return { token, user: { id: account.id } };
}

export const sessionOwner = (token: string) => sessions.get(token);

export const toUserInfo = ({
  id,
  email,
  role,
  fcmTokens,
  telegramToken,
  watchlists,
}: Account): TUserInfo => ({
  id,
  email,
  role,
  fcmTokens,
  telegramToken,
  watchlists,
});
