import { useRoute, type RouteProp } from '@react-navigation/native';
import { useState, type PropsWithChildren } from 'react';

import type { RouteParams } from '@/core/routeParams';

import {
  DEFAULT_LAUNCHPAD_DETAIL_LIST_FILTER,
  DEFAULT_LAUNCHPAD_DETAIL_LIST_SORT,
  LaunchpadDetailContext,
} from './LaunchpadDetailContext';
import { useBadges } from './useBadges';
import { useLaunchpad } from './useLaunchpad';

type StackRoute = RouteProp<RouteParams, 'LAUNCHPAD_DETAIL_STACK'>;

/** The launchpad that the stack was opened with, shared by all of its screens. */
export function LaunchpadDetailContextProvider({ children }: PropsWithChildren) {
  const { params } = useRoute<StackRoute>();
  const given = findKey(params);
  // Going back to the stack may bring parameters without the key.
  const [key, setKey] = useState(given);
  if (given && given !== key) setKey(given);

  const launchpad = useLaunchpad(key);
  const seen = useBadges(launchpad.platformData.data?.key, launchpad.crowdSaleData.data);
  const [sort, setSort] = useState(DEFAULT_LAUNCHPAD_DETAIL_LIST_SORT);
  const [filters, setFilters] = useState(DEFAULT_LAUNCHPAD_DETAIL_LIST_FILTER);

  return (
    <LaunchpadDetailContext
      value={{
        ...launchpad,
        ...seen,
        sort,
        onSetSort: (tab, next) => setSort((known) => ({ ...known, [tab]: next })),
        filters,
        onSetFilters: (tab, next) => setFilters((known) => ({ ...known, [tab]: next })),
      }}
    >
      {children}
    </LaunchpadDetailContext>
  );
}

function findKey(stackParams: StackRoute['params'] | undefined) {
  const params: object = stackParams?.params ?? {};
  return 'key' in params && typeof params.key === 'string' ? params.key : undefined;
}
