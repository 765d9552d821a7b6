import { EnumNetworks } from '@/core/enums';
import type { TPortfolioTracker, TPriceAlertBody } from '@/core/records';

import { type Account, addAccount, findAccount, nextId } from './accounts';
import { newAlert } from './alertText';
import { FORGETFUL_WALLET, SILENT_WALLET } from './chains';
import { priceOf } from './coinPrices';
import type { SavedTransaction } from './manualPortfolio';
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

/** One wallet stands in both portfolios, and some networks don't answer as they should. */
function trackers(): TPortfolioTracker[] {
  const wallet = (address: string) => toWallet(nextId(), address) ?? [];
  const shared = wallet('7YkQpD3mVw9XzRb5cNtHs2LgEu8FjAa4KoWi6BvCnMxT');
  const evm = [wallet('0x52908400098527886E0F7030069857D2E4169EE7')]
    .flat()
    .map((one) => ({ ...one, covalentNetworks: [EnumNetworks.SCROLL, EnumNetworks.BLAST] }));
  // Their transactions can't be told of: one is a contract, the other isn't checked yet.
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

/** Among them a kind that the form doesn't offer. */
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

/** Made when they first sign in, because what they own has the prices of the market. */
export async function findDemoAccount(email: string): Promise<Account | undefined> {
  const address = email.trim().toLowerCase();
  const role = demoRoles.get(address);
  if (!role || findAccount(address)) return undefined;
  const password = await hashPassword(PASSWORD);
  return addAccount({
    email: address,
    password,
    role,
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
