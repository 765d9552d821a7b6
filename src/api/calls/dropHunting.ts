import type {
  TDropHuntingActivityDetail,
  TDropHuntingActivityPage,
  TDropHuntingAvailableFilters,
  TDropHuntingCurrentActivityOverview,
  TDropHuntingHotEvent,
  TDropHuntingNextReward,
  TDropHuntingVotes,
} from '@/core/records';

import { readList, readRecord } from '../readReply';
import type { QueryParams } from '../Request';
import { RestApiHelper, tryToken } from '../RestApiHelper';

const { build } = RestApiHelper;

export const dropHuntingCalls = {
  fetchDropHuntingActivityTable(query: QueryParams) {
    return build('drop-hunting/activities/table')
      .withQueryParams(query)
      .fetchPage<TDropHuntingActivityPage>();
  },

  async fetchDropHuntingActivityTableFilters(query: { locale?: string }) {
    const filters = await build('drop-hunting/activities/table/filters')
      .withQueryParams(query)
      .fetchBody<TDropHuntingAvailableFilters>();
    readList(readRecord(filters).coins);
    return filters;
  },

  async fetchDropHuntingActivity({ slug, locale }: { slug: string; locale?: string }) {
    const activity = await build('drop-hunting/activity')
      .withUrlParam('slug', slug)
      .withQueryParams({ locale })
      .fetchBody<TDropHuntingActivityDetail>();
    // Every activity has a status, so a record without one isn't an activity.
    return readRecord(readRecord(activity).status ? activity : undefined);
  },

  fetchActivityVotes(token: string | undefined, query: { activities: string[] }) {
    return build('drop-hunting/activities/votes')
      .withHeaders(tryToken(token))
      .withQueryParams(query)
      .fetchBody<TDropHuntingVotes>();
  },

  dropHuntingActivityVote(token: string | undefined, { key, rating }: { key: string; rating: number }) {
    return build('drop-hunting/activities/{key}/votes')
      .withHeaders(tryToken(token))
      .withUrlParam('key', key)
      .withBody({ rating })
      .fetchBody<unknown>();
  },

  async getWidgetsCurrentActivityOverview() {
    const overview = await build(
      'drop-hunting/widgets/current-activity-overview',
    ).fetchBody<TDropHuntingCurrentActivityOverview>();
    readRecord(readRecord(overview).recentlyDistributed);
    return overview;
  },

  getDropHuntingWidgetsNextRewards() {
    return build('drop-hunting/widgets/next-rewards').fetchList<TDropHuntingNextReward>();
  },

  getDropHuntingWidgetsHotEvents(query: { locale?: string }) {
    return build('drop-hunting/widgets/hot-events').withQueryParams(query).fetchList<TDropHuntingHotEvent>();
  },
};
