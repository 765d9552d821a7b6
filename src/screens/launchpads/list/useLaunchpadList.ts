import { MainController } from '@/controllers/MainController';
import { useController } from '@/controllers/useController';
import type { PlatformsType } from '@/core/enums';
import { useRLaunchpadsFilters } from '@/core/store';
import { useLoaded } from '@/hooks/useLoaded';

import { toLaunchpadsQuery } from './launchpadRows';

/** The launchpads of a kind that pass its filter, with what their sales of a period came to. */
export function useLaunchpadList(type: PlatformsType, period: string | undefined) {
  const controller = useController(MainController);
  const query = toLaunchpadsQuery(type, period, useRLaunchpadsFilters(type));
  return useLoaded(['ido-platforms/list', query], async () => (await controller.fetchLaunchpads(query)).data);
}
