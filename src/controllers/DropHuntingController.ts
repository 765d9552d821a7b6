import type { QueryParams } from '@/api';
import { EnumLanguage } from '@/core/enums';
import type { TDropHuntingActivityPage } from '@/core/records';
import { actionSetDropHuntingFilters } from '@/core/store';
import type { TDropHuntingFilters } from '@/core/store';

import { Controller } from './Controller';
import { alertAndRethrow } from './failures';
import { toDropHuntingQuery } from './filters/toDropHuntingQuery';

/** With more of them the address of the request would be too long. */
const MOST_COINS = 300;

type ActivityQuery = QueryParams & { offset: number; limit: number; coins?: string[] };

/** The airdrop activities and the user's votes on them. */
export class DropHuntingController extends Controller {
  /** A page of the activities. If there are too many coins for one address, several requests share them. */
  async fetchActivityTable({ coins, ...query }: ActivityQuery): Promise<TDropHuntingActivityPage> {
    const { data, count } = await this.api.fetchDropHuntingActivityTable({
      ...query,
      coins: coins?.slice(0, MOST_COINS),
      locale: this.locale,
    });
    const others = coins?.slice(MOST_COINS);
    if (!others?.length) return { data, count };

    const limit = query.limit - data.length;
    // The others are counted only once a page has room for them; until then, one more says that something follows.
    if (limit <= 0) return { data, count: count + 1 };
    const offset = Math.max(0, query.offset - count);
    const more = await this.fetchActivityTable({ ...query, coins: others, offset, limit });
    return { data: [...data, ...more.data], count: count + more.count };
  }

  prepareActivityTableFiltersForRequest() {
    return toDropHuntingQuery(this.getState().dropHunting.filters);
  }

  fetchActivityTableFilters() {
    return this.api.fetchDropHuntingActivityTableFilters({ locale: this.locale });
  }

  setActivityTableFilters(filters: TDropHuntingFilters) {
    this.dispatch(actionSetDropHuntingFilters(filters));
  }

  fetchActivity(slug: string) {
    return this.api.fetchDropHuntingActivity({ slug, locale: this.locale });
  }

  fetchActivityVotes(query: { activities: string[] }) {
    return this.api.fetchActivityVotes(this.getToken(), query);
  }

  async updateActivityVote(rating: number, key: string) {
    await alertAndRethrow(() => this.api.dropHuntingActivityVote(this.getToken(), { key, rating }));
  }

  getWidgetsCurrentActivityOverview() {
    return this.api.getWidgetsCurrentActivityOverview();
  }

  getDropHuntingWidgetsNextRewards() {
    return this.api.getDropHuntingWidgetsNextRewards();
  }

  getDropHuntingWidgetsHotEvents() {
    return this.api.getDropHuntingWidgetsHotEvents({ locale: this.locale });
  }

  private get locale() {
    return this.getState().app.language ?? EnumLanguage.EN;
  }
}
