import Constants from 'expo-constants';
import useSWR from 'swr';

import { analyticsLogEvent, EnumAnalyticsEventType } from '@/core/analytics';
import { DedupingIntervals, OVALIX_SITE_LINKS } from '@/core/constants';
import { deviceCountry } from '@/platform/device';

const SLOW_MS = 5000;
const searchPage: unknown = Constants.expoConfig?.extra?.searchPageUrl;

/**
 * Loads the root of the web site to learn where the service can't be reached. Any response counts, whatever its status.
 * A failure is told only when a public search page answers: otherwise it is the device that is offline.
 */
export function useIsOvalixAvailable() {
  useSWR(OVALIX_SITE_LINKS.site.prod, (url) => reach(url).then(() => true), {
    dedupingInterval: DedupingIntervals.EXTRA_LONG,
    loadingTimeout: SLOW_MS,
    shouldRetryOnError: false,
    onError: (error: unknown) =>
      report('error', error instanceof Error && error.message ? error.message : '-'),
    onLoadingSlow: () => report('loadingSlow', '-'),
  });
}

/** A browser may not read a page of another origin, but without asking to it still learns that the page answered. */
const reach = (url: string) => fetch(url, { mode: 'no-cors' });

async function report(kind: 'error' | 'loadingSlow', message: string) {
  if (typeof searchPage !== 'string') return;
  try {
    await reach(searchPage);
  } catch {
    return;
  }
  analyticsLogEvent(EnumAnalyticsEventType.OX_APP_FETCH_ERROR, [kind, `g:ok;${message}`, deviceCountry()]);
}
