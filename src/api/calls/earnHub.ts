/*
 * Calls for the rocket balance, the daily bonus, the shop and the mission history. Each builds a
 * request from an endpoint key, adds headers made from an optional token and ends in the fetch
 * that suits its reply type. The methods that pass a reply through a read helper are async, as
 * they need the reply in hand first; the others return the promise of the fetch as it is.
 */
import type {
  TDailyBonus,
  TDailyBonusClaim,
  TEarnHubListQuery,
  TGamificationPage,
  TMissionHistoryItem,
  TShopItem,
  TShopItemReply,
  TShopItemRewardsReply,
} from '@/core/records';

import { readList, readNumber, readRecord } from '../readReply';
import { RestApiHelper, tryToken } from '../RestApiHelper';

const { build } = RestApiHelper;

/** A reward of the shop is known to these calls by its slug. */
export const earnHubCalls = {
  async getRocketBalance(token?: string) {
    return readNumber(await build('getRocketBalance').withHeaders(tryToken(token)).fetchData<number>());
  },

  // The bonus is copied, with `rewards` replaced by what `readList` gives back, so callers get the
  // helper's list and not the raw field.
  async getDailyBonus(token?: string) {
    const bonus = await build('getDailyBonus').withHeaders(tryToken(token)).fetchBody<TDailyBonus>();
    return { ...bonus, rewards: readList(bonus.rewards) };
  },

  sendDailyBonus(token: string | undefined, challengeSolution: number) {
    return build('sendDailyBonus')
      .withHeaders(tryToken(token))
      .withBody({ challengeSolution })
      .fetchBody<TDailyBonusClaim>();
  },

  getGamificationDailyChallenge(token?: string) {
    return build('getGamificationDailyChallenge').withHeaders(tryToken(token)).fetchBody<{ data?: string }>();
  },

  getShopItems(token: string | undefined, query: TEarnHubListQuery) {
    return build('getShopItems')
      .withHeaders(tryToken(token))
      .withQueryParams(query)
      .fetchPage<TGamificationPage<TShopItem>>();
  },

  getMyShopItems(token: string | undefined, query: TEarnHubListQuery) {
    return build('getMyShopItems')
      .withHeaders(tryToken(token))
      .withQueryParams(query)
      .fetchPage<TGamificationPage<TShopItem>>();
  },

  getShopItemById(token: string | undefined, slug: string, lang?: string) {
    return build('getShopItemById')
      .withHeaders(tryToken(token))
      .withUrlParam('id', slug)
      .withQueryParams({ lang })
      .fetchBody<TShopItemReply>();
  },

  async getShopItemReward(token: string | undefined, slug: string) {
    const holding = await build('getShopItemReword')
      .withHeaders(tryToken(token))
      .withUrlParam('id', slug)
      .fetchBody<TShopItemRewardsReply>();
    // `readRecord` runs before `holding.rewards` is read. Missing or null rewards count as none: a
    // reply of `{}` gives `{ rewards: [] }`.
    return { ...readRecord(holding), rewards: readList(holding.rewards ?? []) };
  },

  // `type` follows the spread, so it wins over a `type` that the query may carry.
  getMissionsHistory(token: string | undefined, query: TEarnHubListQuery) {
    return build('getMissionsHistory')
      .withHeaders(tryToken(token))
      .withQueryParams({ ...query, type: 'missions' })
      .fetchPage<TGamificationPage<TMissionHistoryItem>>();
  },
};
