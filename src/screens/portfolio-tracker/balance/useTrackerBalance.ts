import { useIsFocused } from '@react-navigation/native';
import { useDeferredValue, useEffect, useState, useSyncExternalStore } from 'react';

import { PortfolioTrackerController } from '@/controllers/PortfolioTrackerController';
import { useController } from '@/controllers/useController';
import { DedupingIntervals } from '@/core/constants';
import type { TPortfolioTracker } from '@/core/records';
import { useCallbackFromBackgroundAppStateAndFocusEffectWithTimer } from '@/hooks/useCallbackFromBackgroundAppStateAndFocusEffectWithTimer';

import { askOf, startOf, TrackerBalance } from './TrackerBalance';

/** What the wallets of the portfolio hold, kept fresh while the screen is in use. */
export function useTrackerBalance(portfolio: TPortfolioTracker | undefined) {
  const controller = useController(PortfolioTrackerController);
  const isFocused = useIsFocused();
  const [loader] = useState(() => new TrackerBalance(controller, portfolio));
  // Each answer changes dozens of rows. Their drawing must not block touches.
  const latest = useDeferredValue(useSyncExternalStore(loader.subscribe, loader.getState, loader.getState));
  const question = askOf(portfolio);
  const state = latest.question === question ? latest : startOf(question);
  const { refresh: onRefreshBalance, retry } = loader;
  const isFailed = !state.balance && !state.balanceLoading;

  useEffect(() => {
    // There is a request for each network. The screen is drawn before they are sent.
    const turn = setTimeout(() => loader.follow(portfolio, isFocused));
    return () => clearTimeout(turn);
  }, [loader, portfolio, isFocused]);
  useEffect(() => loader.close, [loader]);
  useCallbackFromBackgroundAppStateAndFocusEffectWithTimer({
    callback: onRefreshBalance,
    time: DedupingIntervals.SHORT,
    isFailed: isFailed || state.isOutdated,
  });

  return { ...state, isFailed, onRefreshBalance, retry };
}
