/*
 * Reads and changes hand-kept portfolios, their coins, chart and transactions, with headers made
 * from the user's token. Creating or renaming a portfolio and adding, changing or deleting a
 * transaction end in `fetchSaved` with a portfolio as the result, which a caller can put in place
 * of its old one. Deleting a portfolio or an asset gives no typed portfolio, so the caller must
 * update its own copy or read again.
 */
import type {
  TPortfolioManual,
  TPortfolioManualChart,
  TPortfolioManualChartInterval,
  TPortfolioManualCoin,
  TPortfolioManualTransactionBody,
  TPortfolioManualTransactionDetail,
} from '@/core/records';

import { RestApiHelper, tryToken } from '../RestApiHelper';

const { build } = RestApiHelper;

/** Portfolios that the user enters by hand. A changed transaction gives back the whole portfolio. */
export const portfolioManualCalls = {
  getPortfolioManual(token?: string) {
    return build('getPortfolioManual').withHeaders(tryToken(token)).fetchList<TPortfolioManual>();
  },

  createPortfolioManual(token: string | undefined, name: string, color: string | undefined) {
    return build('createPortfolioManual')
      .withHeaders(tryToken(token))
      .withBody({ name, color })
      .fetchSaved<TPortfolioManual>();
  },

  // The portfolio's id travels in the body here, not in the path as it does for the deletion.
  renamePortfolioManual(
    token: string | undefined,
    portfolioId: number,
    name: string,
    color: string | undefined,
  ) {
    return build('renamePortfolioManual')
      .withHeaders(tryToken(token))
      .withBody({ portfolioId, name, color })
      .fetchSaved<TPortfolioManual>();
  },

  // Awaited without a return, so success resolves to undefined while a failure still rejects to
  // the caller.
  async deletePortfolioManual(token: string | undefined, portfolioId: number) {
    await build('deletePortfolioManual').withHeaders(tryToken(token)).withUrlParam('id', portfolioId).fetch();
  },

  getPortfolioManualCoins(token: string | undefined, portfolioId: number, locale?: string) {
    return build('getPortfolioManualCoins')
      .withHeaders(tryToken(token))
      .withQueryParams({ portfolioId, locale })
      .fetchList<TPortfolioManualCoin>();
  },

  // `fromTs` is passed on unconverted, so the caller must already have it in the unit that the
  // endpoint expects.
  getPortfolioManualChart(
    token: string | undefined,
    portfolioId: number,
    fromTs: number,
    interval: TPortfolioManualChartInterval,
  ) {
    return build('getPortfolioManualChart')
      .withHeaders(tryToken(token))
      .withQueryParams({ portfolioId, fromTs, interval })
      .fetchBody<TPortfolioManualChart>();
  },

  getPortfolioManualTransaction(token: string | undefined, transactionId: number) {
    return build('getPortfolioManualTransaction')
      .withHeaders(tryToken(token))
      .withUrlParam('transactionId', transactionId)
      .fetchBody<TPortfolioManualTransactionDetail>();
  },

  postPortfolioManualTransaction(token: string | undefined, transaction: TPortfolioManualTransactionBody) {
    return build('postPortfolioManualTransaction')
      .withHeaders(tryToken(token))
      .withBody(transaction)
      .fetchSaved<TPortfolioManual>();
  },

  putPortfolioManualTransaction(
    token: string | undefined,
    transactionId: number,
    transaction: TPortfolioManualTransactionBody,
  ) {
    return build('putPortfolioManualTransaction')
      .withHeaders(tryToken(token))
      .withUrlParam('transactionId', transactionId)
      .withBody(transaction)
      .fetchSaved<TPortfolioManual>();
  },

  // Both ids are numbers and easily swapped: the transaction goes into the path as `id`, the
  // portfolio into the body. The change call names the same path value `transactionId`, so the
  // parameter names can't be copied from one to the other.
  deletePortfolioManualTransaction(token: string | undefined, portfolioId: number, transactionId: number) {
    return build('deletePortfolioManualTransaction')
      .withHeaders(tryToken(token))
      .withUrlParam('id', transactionId)
      .withBody({ portfolioId })
      .fetchSaved<TPortfolioManual>();
  },

  // Two path parameters are filled, with `coinKey` going in as `assetKey`. The reply is left as
  // unknown.
  deletePortfolioManualAsset(token: string | undefined, portfolioId: number, coinKey: string) {
    return build('deletePortfolioManualAsset')
      .withHeaders(tryToken(token))
      .withUrlParam('portfolioId', portfolioId)
      .withUrlParam('assetKey', coinKey)
      .fetchBody<unknown>();
  },
};
