/*
 * Turns the activity table's filter into query parameters. Fields that need another name or form
 * are taken out and added back one by one, and whatever is left passes through under its own name.
 */
import { subDays } from 'date-fns/subDays';

import type { QueryParams } from '@/api';
import { EnumConditions } from '@/core/enums';
import type { TDropHuntingFilters } from '@/core/store';

/**
 * The filter holds an age as a text of days; the service gets the moment that many days before
 * now, so the result moves with the clock.
 */
const daysAgo = (count: string) => subDays(new Date(), Number(count)).toISOString();

/** The query parameters of the activity table's filter. An empty list narrows nothing, so it isn't sent. */
export function toDropHuntingQuery(filters: TDropHuntingFilters): QueryParams {
  // `conditions` is taken out as well: it only picks a parameter's name and isn't sent itself.
  const { activityTypesAny, rewardTypes, statuses, categories, tags, ecosystems, conditions, ...others } =
    filters;
  const query: QueryParams = { ...others };
  if (activityTypesAny?.length) query.activityTypesAny = activityTypesAny;
  if (rewardTypes?.length) query.rewardTypes = rewardTypes;
  if (statuses?.length) query.statuses = statuses.join(',');
  if (categories?.length) query.categoryIds = categories.map(({ id }) => id);
  if (tags?.length) query.tagIdsAny = tags.map(({ id }) => id);
  if (ecosystems?.length) {
    // Without a condition the ecosystems are joined by `or`.
    const name = conditions?.ecosystems === EnumConditions.and ? 'andEcosystemKeys' : 'orEcosystemKeys';
    query[name] = ecosystems.join(',');
  }
  // Has to follow the spread of `others`, which has already put the bare count of days under this
  // name.
  if (filters.activityCreatedFrom) query.activityCreatedFrom = daysAgo(filters.activityCreatedFrom);
  if (filters.statusUpdatedFrom) query.statusUpdatedFrom = daysAgo(filters.statusUpdatedFrom);
  return query;
}
