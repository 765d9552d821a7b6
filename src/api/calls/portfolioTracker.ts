/*
 * Reads and changes portfolios made of wallets, then reads balances and transactions for them.
 * Changes to a portfolio carry its id in the body, also when it is deleted. Balances can be asked
 * for a whole portfolio by id or for one wallet by address, while transactions are read by wallet
 * only. These three reads check their replies before they return them.
 */
import type { EnumNetworks } from '@/core/enums';
import type {
  TPortfolioAll,
  TPortfolioTracker,
  TPortfolioTrackerBalance,
  TPortfolioTrackerTransactionsData,
  TPortfolioTrackerWalletBalance,
} from '@/core/records';

import { readList, readRecord } from '../readReply';
import { RestApiHelper, tryToken } from '../RestApiHelper';

const { build } = RestApiHelper;

/** Portfolios that follow wallets. The two balance calls name their networks differently. */
export const portfolioTrackerCalls = {
  getPortfolioAll(token?: string) {
    return build('getPortfolioAll').withHeaders(tryToken(token)).fetchBody<TPortfolioAll>();
  },

  createPortfolio(token: string | undefined, name: string, color: string | undefined) {
    return build('createPortfolio')
      .withHeaders(tryToken(token))
      .withBody({ name, color })
      .fetchSaved<TPortfolioTracker>();
  },

  // Sends name and color together, so a caller that changes one should pass the current value of
  // the other too.
  renamePortfolioTracker(
    token: string | undefined,
    portfolioId: number,
    name: string,
    color: string | undefined,
  ) {
    return build('renamePortfolioTracker')
      .withHeaders(tryToken(token))
      .withBody({ portfolioId, name, color })
      .fetchSaved<TPortfolioTracker>();
  },

  async deletePortfolioTracker(token: string | undefined, portfolioId: number) {
    await build('deletePortfolioTracker').withHeaders(tryToken(token)).withBody({ portfolioId }).fetch();
  },

  addPortfolioWallet(token: string | undefined, address: string, portfolioId: number) {
    return build('addPortfolioWallet')
      .withHeaders(tryToken(token))
      .withBody({ address, portfolioId })
      .fetchSaved<TPortfolioTracker>();
  },

  // The reply is typed as unknown, unlike that of adding a wallet, so the caller gets no updated
  // portfolio to rely on.
  deletePortfolioWallet(token: string | undefined, walletId: number, portfolioId: number) {
    return build('deletePortfolioWallet')
      .withHeaders(tryToken(token))
      .withBody({ walletId, portfolioId })
      .fetchBody<unknown>();
  },

  async getPortfolioBalanceByPortfolioId({
    token,
    portfolioId,
    networks,
  }: {
    token?: string;
    portfolioId: number;
    networks: EnumNetworks[];
  }) {
    // `Number.isFinite` converts nothing: a total of 0 passes, but a missing one, null or the text
    // "12.5" does not. In those cases `undefined` is handed to `readRecord` in place of the
    // balance to make the call fail.
    const balance = await build('getPortfolioBalanceByPortfolioId')
      .withHeaders(tryToken(token))
      .withQueryParams({ id: portfolioId, network: networks })
      .fetchBody<TPortfolioTrackerBalance>();
    // A reply without a total must fail: it would be shown as a balance of 0.
    return readRecord(Number.isFinite(readRecord(balance).totalBalanceUSD) ? balance : undefined);
  },

  // Unlike optional shop rewards, a missing `result` gets no empty list as a default; it goes to
  // `readList` as it is, so it is not passed off as an empty wallet.
  async getPortfolioBalanceByWallet({
    token,
    wallet,
    networks,
  }: {
    token?: string;
    wallet: string;
    networks: EnumNetworks[];
  }) {
    const balance = await build('getPortfolioBalanceByWallet')
      .withHeaders(tryToken(token))
      .withUrlParam('wallet', wallet)
      .withQueryParams({ networks })
      .fetchBody<TPortfolioTrackerWalletBalance>();
    return { ...balance, result: readList(readRecord(balance).result) };
  },

  // The networks are sent as `network`, as in the balance by portfolio and unlike the balance by
  // wallet.
  async getPortfolioTransactions(token: string | undefined, wallet: string, networks: EnumNetworks[]) {
    const data = await build('getPortfolioTransactions')
      .withHeaders(tryToken(token))
      .withUrlParam('wallet', wallet)
      .withQueryParams({ network: networks })
      .fetchBody<TPortfolioTrackerTransactionsData>();
    return { ...data, transactions: readList(readRecord(data).transactions) };
  },
};
