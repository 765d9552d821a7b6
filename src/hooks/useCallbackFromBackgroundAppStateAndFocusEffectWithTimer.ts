import { useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';

import { useCallbackFromBackgroundAppState } from './useCallbackFromBackgroundAppState';

const DEFAULT_TIME_MS = 5000;

type Refresh = {
  callback: () => void;
  /** The least time between two runs, in milliseconds. */
  time?: number;
  /** The first trigger only starts that time. */
  isDisabledFirstLoad?: boolean;
};

/** Reloads a screen when it is shown, focused again or back in the foreground, but not too often. */
export function useCallbackFromBackgroundAppStateAndFocusEffectWithTimer({
  callback,
  time,
  isDisabledFirstLoad = false,
}: Refresh) {
  const navigation = useNavigation();
  const lastRun = useRef(0);
  const isFirstTrigger = useRef(true);

  // A new trigger is a trigger too, so its identity must change with these three and with nothing else.
  const trigger = useCallback(() => {
    const isHeldBack = isFirstTrigger.current && isDisabledFirstLoad;
    isFirstTrigger.current = false;

    const now = Date.now();
    if (lastRun.current && now - lastRun.current <= (time || DEFAULT_TIME_MS)) return;
    lastRun.current = now;
    if (!isHeldBack) callback();
  }, [callback, time, isDisabledFirstLoad]);

  useEffect(trigger, [trigger]);
  useEffect(() => navigation.addListener('focus', trigger), [navigation, trigger]);
  useCallbackFromBackgroundAppState(trigger);
}
