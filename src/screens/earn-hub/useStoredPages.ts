import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { LIMIT_GAMIFICATION_ITEMS } from '@/core/constants';
import type { TGamificationPage } from '@/core/records';
import { useGetRAppLanguage, useRUserToken } from '@/core/store';
import type { LoadedRows } from '@/hooks/loaded';
import { isNearEnd } from '@/hooks/readScrollTurn';
import { useAskAgain } from '@/hooks/useAskAgain';
import { useOnReturn } from '@/hooks/useOnReturn';

interface KeptPages<Item> {
  /** What the store holds. */
  page: TGamificationPage<Item>;
  /** What the list shows of it. */
  shown?: Item[];
  /** Brings a page into the store. */
  load: (query: { skip: number; isAnew: boolean }) => Promise<void>;
}

type State = 'loading' | 'renewing' | 'refreshing' | 'failed' | 'loaded';
type Load = { skip: number; isAnew: boolean };

/**
 * A list that the store holds page by page, for all tabs that show it. It begins anew for another user or language, and
 * goes on by itself until a filter has a page to show.
 */
export function useStoredPages<Item>({ page, load, ...kept }: KeptPages<Item>) {
  const shown = kept.shown ?? page.data;
  const navigation = useNavigation();
  const isSignedIn = Boolean(useRUserToken());
  const language = useGetRAppLanguage();
  const [state, setState] = useState<State>('loading');
  const running = useRef<Load>(undefined);
  const failedAt = useRef(0);

  const run = async (query: Load) => {
    running.current = query;
    if (query.isAnew) setState('refreshing');
    else setState(query.skip ? 'loading' : 'renewing');
    const isLoaded = await load(query).then(
      () => true,
      () => false,
    );
    // The reply to an earlier load is dropped, such as a page that was loading when somebody refreshed the list.
    if (running.current !== query) return;
    running.current = undefined;
    if (!isLoaded) failedAt.current = Date.now();
    setState(isLoaded ? 'loaded' : 'failed');
  };

  const reload = async () => {
    if (running.current?.skip !== 0) await run({ skip: 0, isAnew: false });
  };
  const loadMore = async () => {
    const skip = page.data.length;
    // If nothing came with the last page, nothing will, whatever the service counts.
    const isAtEnd = skip >= page.total || skip === page.skip;
    if (!isAtEnd && !running.current) await run({ skip, isAnew: false });
  };

  const start = useEffectEvent(reload);
  useEffect(() => void start(), [isSignedIn, language]);

  const isShort = state === 'loaded' && shown.length < LIMIT_GAMIFICATION_ITEMS;
  const fill = useEffectEvent(loadMore);
  useEffect(() => {
    if (isShort) fill();
  }, [isShort]);
  useAskAgain(state === 'failed', page.data.length ? loadMore : reload);

  // In a browser, a list that is covered reports its end at once, which is ignored. But another tab may have loaded the
  // list anew, and then its end is really near, and isn't reported again: so it is checked on the return.
  const isEndMissed = useRef(false);
  const reachEnd = () => {
    isEndMissed.current = !navigation.isFocused();
    if (!isEndMissed.current) loadMore();
  };
  useOnReturn(() => isEndMissed.current && reachEnd());

  // Without a limit, no page has been loaded yet.
  const isLoading = page.limit ? isBusy(state) && state !== 'renewing' : state !== 'failed';
  const rows: LoadedRows<Item> = {
    data: shown,
    isLoading,
    isFailed: state === 'failed',
    isRefreshing: state === 'refreshing',
    isRenewing: state === 'renewing',
    refresh: () => run({ skip: 0, isAnew: true }),
    isLoadingMore: isLoading,
    listProps: {
      onEndReached: reachEnd,
      // A list reports its end only once, but the next page may still be missing.
      onScroll: ({ nativeEvent }) => {
        const isRested = Date.now() - failedAt.current > PAUSE_MS;
        if (state === 'failed' && isRested && isNearEnd(nativeEvent)) loadMore();
      },
    },
  };
  return { rows, reload };
}

/** Between a failure and the next try of whoever goes on scrolling. */
const PAUSE_MS = 1000;

const isBusy = (state: State) => state !== 'failed' && state !== 'loaded';
