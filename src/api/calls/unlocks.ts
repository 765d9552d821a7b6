/*
 * Reads the table of token unlocks, finds coins for it by text and loads its filter options. Only
 * the table takes a user token.
 */
import type {
  TConsolidatedVestingBody,
  TFoundCoin,
  TPage,
  TTokenUnlock,
  TTokenUnlockFilterOptions,
} from '@/core/records';

import { RestApiHelper, tryToken } from '../RestApiHelper';

const { build } = RestApiHelper;

export const unlocksCalls = {
  getConsolidatedVesting(token: string | undefined, body: TConsolidatedVestingBody) {
    return build('getConsolidatedVesting')
      .withHeaders(tryToken(token))
      .withBody(body)
      .fetchPage<TPage<TTokenUnlock>>();
  },

  // A read sent by POST, so `limit` and `search` belong in the body, not in the query string.
  getConsolidatedVestingFind(body: { limit: number; search: string; enableSmallUnlocks?: boolean }) {
    return build('getConsolidatedVestingFind').withBody(body).fetchList<TFoundCoin>();
  },

  getConsolidatedVestingFilters() {
    return build('getConsolidatedVestingFilters').fetchBody<TTokenUnlockFilterOptions>();
  },
};
