import type { QueryParams } from '@/api';
import { EnumLanguage } from '@/core/enums';
import { actionSetDropHuntingFilters } from '@/core/store';
import type { TDropHuntingFilters } from '@/core/store';
import { Controller } from './Controller';
import { alertAndRethrow } from './failures';
import { toDropHuntingQuery } from './filters/toDropHuntingQuery';

/** The airdrop activities and the user's votes on them. */
export class DropHuntingController extends Controller {
  fetchActivityTable(query: QueryParams) {
    return this.api.fetchDropHuntingActivityTable({ ...query, locale: this.locale });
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
