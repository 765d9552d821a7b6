/*
 * Reads, creates, changes and deletes the user's price alerts, and offers the choices for a new
 * one. The choices build on each other: the exchanges are asked for by coin, and the tickers need
 * that coin and an exchange key.
 */
import type {
  TPriceAlert,
  TPriceAlertBody,
  TPriceAlertChanges,
  TPriceAlertExchange,
  TPriceAlertTicker,
} from '@/core/records';

import { RestApiHelper, tryToken } from '../RestApiHelper';

const { build } = RestApiHelper;

export const priceAlertsCalls = {
  getPriceAlert(token?: string) {
    return build('getPriceAlerts').withHeaders(tryToken(token)).fetchList<TPriceAlert>();
  },

  createPriceAlert(token: string | undefined, alert: TPriceAlertBody) {
    return build('postPriceAlerts').withHeaders(tryToken(token)).withBody(alert).fetchSaved<TPriceAlert>();
  },

  // The alert's id goes into the path and only the changes into the body.
  patchPriceAlert(token: string | undefined, priceAlertId: number, changes: TPriceAlertChanges) {
    return build('patchPriceAlert')
      .withHeaders(tryToken(token))
      .withUrlParam('priceAlertId', priceAlertId)
      .withBody(changes)
      .fetchSaved<TPriceAlert>();
  },

  // Resolves to nothing, so the caller must drop the alert from its own list.
  async deletePriceAlert(token: string | undefined, priceAlertId: number) {
    await build('deletePriceAlert')
      .withHeaders(tryToken(token))
      .withUrlParam('priceAlertId', priceAlertId)
      .fetch();
  },

  fetchPriceAlertExchanges(token: string | undefined, query: { coinKey: string }) {
    return build('mobile/v1/user/alerts/exchanges')
      .withHeaders(tryToken(token))
      .withQueryParams(query)
      .fetchList<TPriceAlertExchange>();
  },

  fetchPriceAlertTickers(token: string | undefined, query: { coinKey: string; exchangeKey: string }) {
    return build('mobile/v1/user/alerts/tickers')
      .withHeaders(tryToken(token))
      .withQueryParams(query)
      .fetchList<TPriceAlertTicker>();
  },
};
