/*
 * Reads the launchpad list, its filters and widgets, and the page of a single launchpad. List,
 * filters and widgets are narrowed by query parameters, the single launchpad by a key in the path.
 * Two replies are checked in part and then returned as they came.
 */
import type { PlatformsType } from '@/core/enums';
import type {
  TLaunchpad,
  TLaunchpadFilterOptions,
  TLaunchpadsReply,
  TLaunchpadTokenSalesOverview,
  TLaunchpadTrendingItem,
  TLaunchpadWidgetTag,
  TProjectsFundingReply,
} from '@/core/records';

import { readList, readNumber, readRecord } from '../readReply';
import type { QueryParams } from '../Request';
import { RestApiHelper } from '../RestApiHelper';

const { build } = RestApiHelper;

type OfType = { type: PlatformsType };

export const launchpadsCalls = {
  fetchLaunchpads(query: QueryParams) {
    return build('ido-platforms/list').withQueryParams(query).fetchPage<TLaunchpadsReply>();
  },

  fetchLaunchpadsFilters(query: OfType) {
    return build('ido-platforms/filters').withQueryParams(query).fetchBody<TLaunchpadFilterOptions>();
  },

  // The inner `readRecord` runs first, so `projectCount` is read only from what it returns. The
  // number is checked and then dropped.
  async fetchIdoPlatformsWidgetTokensales(query: OfType) {
    const overview = await build('ido-platforms/widgets/tokensales')
      .withQueryParams(query)
      .fetchBody<TLaunchpadTokenSalesOverview>();
    readNumber(readRecord(overview).projectCount);
    return overview;
  },

  fetchIdoPlatformsWidgetTrending(query: OfType) {
    return build('ido-platforms/widgets/trending').withQueryParams(query).fetchList<TLaunchpadTrendingItem>();
  },

  fetchIdoPlatformsWidgetTags(query: OfType) {
    return build('ido-platforms/widgets/tags').withQueryParams(query).fetchList<TLaunchpadWidgetTag>();
  },

  // The string given to `build` is a key of the endpoint map, not a path: the `{key}` to fill
  // stands in the mapped URL.
  fetchIdoPlatformByKey({ key }: { key: string }) {
    return build('ido-platforms/by-key/').withUrlParam('key', key).fetchData<TLaunchpad>();
  },

  async launchpadProjectsFundingTracker({ key }: { key: string }) {
    const funding = await build('v0/ido-platforms/{key}/charts/projects-funding')
      .withUrlParam('key', key)
      .fetchBody<TProjectsFundingReply>();
    // It may be left out where no project has raised anything.
    readList(readRecord(funding).data ?? []);
    // The empty list above serves the check only. A reply without `data` is returned without it,
    // so callers must handle its absence.
    return funding;
  },
};
