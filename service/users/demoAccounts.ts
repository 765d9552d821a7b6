import { type Account, addAccount, findAccount, nextId } from './accounts';
import { priceOf } from './coinPrices';
import type { SavedTransaction } from './manualPortfolio';
import { hashPassword } from './passwords';
import { toWallet } from './wallets';

const PASSWORD = 'ovalix-demo';
const DAY = 24 * 60 * 60 * 1000;

/** People to sign in as at once: one with some data, one who may also open the developer menu. */
const demoRoles = new Map<string, Account['role']>([
  ['demo@ovalix.app', 'user'],
  ['developer@ovalix.app', 'developer'],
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

/** Made when they first sign in, because what they own has the prices of the market. */
export async function findDemoAccount(email: string): Promise<Account | undefined> {
  const address = email.trim().toLowerCase();
  const role = demoRoles.get(address);
  if (!role || findAccount(address)) return undefined;
  const password = await hashPassword(PASSWORD);
  const wallet = toWallet(nextId(), '0x52908400098527886E0F7030069857D2E4169EE7');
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
    trackers: [{ id: nextId(), name: 'My wallets', color: '#35AB7F', wallets: wallet ? [wallet] : [] }],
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
