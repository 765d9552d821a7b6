import type { TPortfolioTracker, TPriceAlertBody } from '@/core/records';

import { findReward, type MissionName } from '../data/rewards';
import { type Account, addAccount, findAccount, nextId } from './accounts';
import { newAlert } from './alertText';
import { FORGETFUL_WALLET, SILENT_WALLET } from './chains';
import { priceOf } from './coinPrices';
import { challengeOf, claim, completeMission, type DailyBonusState } from './dailyBonus';
import type { SavedTransaction } from './manualPortfolio';
import { newOwnReward, type OwnReward } from './ownRewards';
import { hashPassword } from './passwords';
import { toWallet } from './wallets';

const PASSWORD = 'ovalix-demo';
const DAY = 24 * 60 * 60 * 1000;

/** People to sign in as at once, each with some data. All but the first may open the developer menu. */
const demoRoles = new Map<string, Account['role']>([
  ['demo@ovalix.app', 'user'],
  ['developer@ovalix.app', 'developer'],
  ['translator@ovalix.app', 'translator'],
  ['manager@ovalix.app', 'super-manager'],
]);

function bought(coinKey: string, quantity: number, daysAgo: number): SavedTransaction {
  const date = Date.now() - daysAgo * DAY;
  const usdValue = quantity * priceOf(coinKey, date);
  return {
    id: nextId(),
    quoteSideId: nextId(),
    type: 'BUY',
    date,
    baseCurrencyKey: coinKey,
    baseQuantity: quantity,
    quoteCurrencyKey: 'united-states-dollar',
    quoteQuantity: usdValue,
    feeType: 'USD',
    feeValue: 0,
    alterHoldings: false,
    usdValue,
  };
}

/** One wallet is in both portfolios, and some networks fail. */
function trackers(): TPortfolioTracker[] {
  const wallet = (address: string) => toWallet(nextId(), address) ?? [];
  const shared = wallet('7YkQpD3mVw9XzRb5cNtHs2LgEu8FjAa4KoWi6BvCnMxT');
  const evm = wallet('0x52908400098527886E0F7030069857D2E4169EE7');
  // Their transactions can't be listed: one is a contract, the other isn't checked yet.
  const unwatched = [
    [wallet('0x8617E340B3D01FA5F11F306F4090FD50E238070D')]
      .flat()
      .map((one) => ({ ...one, isContract: true })),
    [wallet('0xDE709F2102306220921060314715629080E2FB77')]
      .flat()
      .map((one) => ({ ...one, isSpamWallet: null })),
  ].flat();
  return [
    {
      id: nextId(),
      name: 'My wallets',
      color: '#35AB7F',
      wallets: [evm, wallet(FORGETFUL_WALLET), shared].flat(),
    },
    {
      id: nextId(),
      name: 'Cold storage',
      color: '#AF69D0',
      wallets: [shared, wallet(SILENT_WALLET), unwatched].flat(),
    },
  ];
}

/** One of them is of a kind that the form doesn't offer. */
function alerts() {
  const alert = (coinKey: string, daysAgo: number, fields: Partial<TPriceAlertBody>) =>
    newAlert(
      {
        coinKey,
        alertType: 'PRICE_ABOVE',
        value1: null,
        value2: null,
        currency: 'USD',
        deliveryMail: true,
        deliveryPush: false,
        deliveryTg: false,
        ...fields,
      },
      new Date(Date.now() - daysAgo * DAY),
    ) ?? [];
  const rounded = (coinKey: string, factor: number) => Number((priceOf(coinKey) * factor).toPrecision(2));
  return [
    alert('bitcoin', 3, { value1: rounded('bitcoin', 1.5), comment: 'Time to take some profit' }),
    alert('bitcoin', 400, { alertType: 'PUMP_DUMP' }),
    alert('ethereum', 12, {
      alertType: 'PRICE_EXT_RANGE',
      value1: rounded('ethereum', 0.7),
      value2: rounded('ethereum', 1.4),
    }),
  ].flat();
}

/** Somebody who has claimed the bonus for a month, with a gap of a few days, but not today. */
function earnings(spent: number): DailyBonusState {
  const state: DailyBonusState = { points: -spent, chain: 0, attempts: 0, claims: [] };
  const missions = new Map<number, MissionName>([
    [40, 'welcome'],
    [38, 'watchlist'],
    [31, 'friend'],
    [19, 'quiz'],
    [12, 'quiz'],
    [8, 'friend'],
  ]);
  for (let daysAgo = 40; daysAgo > 0; daysAgo--) {
    const time = Date.now() - daysAgo * DAY;
    const mission = missions.get(daysAgo);
    if (mission) completeMission(state, mission, nextId(), time);
    if (daysAgo > 32 || (daysAgo > 4 && daysAgo < 8)) continue;
    claim(state, challengeOf(state).answer, nextId(), time);
  }
  return state;
}

/** Codes, links, and raffles that run, were won and were lost; newest first. */
function ownRewards(): OwnReward[] {
  const bought = (daysAgo: number, slug: string, fields?: Partial<OwnReward>) => {
    const reward = findReward(slug);
    return reward ? newOwnReward(reward, Date.now() - daysAgo * DAY, fields) : [];
  };
  return [
    bought(1, 'chart-tool-month'),
    bought(2, 'arbitrum-raffle'),
    bought(4, 'northgate-fee-voucher', { codes: ['NORTH-7K2M-99QD', 'NORTH-4FZ8-1TLC'] }),
    bought(6, 'safety-course'),
    bought(9, 'avalanche-raffle', { hasLuck: true }),
    bought(14, 'optimism-raffle', { hasLuck: false }),
  ].flat();
}

const priceOfAll = (own: OwnReward[]) =>
  own.reduce((sum, { slug }) => sum + (findReward(slug)?.amount ?? 0), 0);

/** A demo account is made when somebody first asks for it, because what it owns has the prices of the market. */
export async function findKnownAccount(email: string): Promise<Account | undefined> {
  const address = email.trim().toLowerCase();
  const role = demoRoles.get(address);
  const account = findAccount(address);
  if (account || !role) return account;
  const password = await hashPassword(PASSWORD);
  const own = ownRewards();
  return addAccount({
    email: address,
    password,
    role,
    rewards: own,
    dailyBonus: earnings(priceOfAll(own)),
    watchlists: [
      {
        id: nextId(),
        name: 'Favourites',
        color: '#3B6CCE',
        coins: ['bitcoin', 'ethereum', 'solana', 'dogecoin', 'chainlink'].map((key) => ({ key })),
      },
    ],
    alerts: alerts(),
    trackers: trackers(),
    manuals: [
      {
        id: nextId(),
        name: 'Savings',
        color: '#CF9B15',
        transactions: [
          bought('bitcoin', 0.05, 400),
          bought('ethereum', 1.2, 210),
          bought('solana', 14, 45),
          bought('bitcoin', 0.01, 12),
        ],
      },
    ],
  });
}
