import { useEffect, useState } from 'react';

import type { LaunchpadDetailTabType } from '@/core/enums';
import { quietly } from '@/core/quietly';

import { compareWithLastVisit } from './lastVisit';
import type { LaunchpadSales } from './launchpadSales';

type Badge = { key: string; tab: LaunchpadDetailTabType };

/** The tabs of a launchpad that have more or fewer sales than at the last visit, until they are seen. */
export function useBadges(key: string | undefined, sales: LaunchpadSales | undefined) {
  const [badges, setBadges] = useState<readonly Badge[]>([]);
  const past = sales?.past.length;
  const active = sales?.active.length;
  const upcoming = sales?.upcoming.length;

  // By their numbers: the lists are made anew with every price.
  useEffect(() => {
    if (key === undefined || past === undefined || active === undefined || upcoming === undefined) return;
    quietly(async () => {
      const changed = await compareWithLastVisit(key, { past, active, upcoming });
      setBadges((known) => [...known, ...changed.map((tab) => ({ key, tab }))]);
    });
  }, [key, past, active, upcoming]);

  return {
    badges: badges.filter((badge) => badge.key === key).map(({ tab }) => tab),
    onSeen: (tabs: readonly LaunchpadDetailTabType[]) =>
      setBadges((known) => known.filter((badge) => badge.key !== key || !tabs.includes(badge.tab))),
  };
}
