import { LaunchpadListSortValue, type PlatformsType } from '@/core/enums';
import type { TLaunchpad } from '@/core/records';
import { holdsText } from '@/core/search';
import { baseSort } from '@/core/sorting';
import type { TLaunchpadListFilter, TLaunchpadListSort } from '@/core/store';

/** What the service is asked for. */
export function toLaunchpadsQuery(
  type: PlatformsType,
  period: string | undefined,
  { tokenPlatforms, tags, ...ranges }: TLaunchpadListFilter,
) {
  const orTokenPlatforms = tokenPlatforms?.join(',') || undefined;
  const orTags = tags?.join(',') || undefined;
  return { type, period, ...ranges, orTokenPlatforms, orTags };
}

/** Whether a filter is worth a mark. Cleared bounds stay in the record as members without a value. */
export const hasFilter = (filter: TLaunchpadListFilter) =>
  Object.values(filter).some((value?: number | string[]) =>
    typeof value === 'number' ? value > 0 : Boolean(value?.length),
  );

export interface Arrangement {
  text: string;
  withActive: boolean;
  withUpcoming: boolean;
  sort: TLaunchpadListSort;
}

/** What somebody wants to see of the launchpads, in their order. */
export function arrangeLaunchpads(
  launchpads: readonly TLaunchpad[],
  { text, withActive, withUpcoming, sort }: Arrangement,
) {
  const found = launchpads.filter(
    ({ name = '', projectCount }) =>
      holdsText(text, name) &&
      (!withActive || (projectCount?.active ?? 0) > 0) &&
      (!withUpcoming || (projectCount?.upcoming ?? 0) > 0),
  );
  if (sort.value === LaunchpadListSortValue.default) return found;
  const read = figures[sort.value];
  return found.sort((a, b) => baseSort(read(a), read(b), sort.direction));
}

const figures = {
  total: (launchpad: TLaunchpad) => launchpad.projectCount?.total,
  roi: (launchpad: TLaunchpad) => launchpad.avgRoi?.current,
  athRoi: (launchpad: TLaunchpad) => launchpad.avgRoi?.ath,
};
