import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent } from 'react';

import { onReachabilityChange } from '@/platform/reachability';

import { useCallbackFromBackgroundAppState } from './useCallbackFromBackgroundAppState';

/** Repeats a load that failed when the connection returns, when its screen is shown again and when the app is. */
export function useAskAgain(isFailed: boolean, load: () => unknown) {
  const navigation = useContext(NavigationContext);
  const askAgain = useEffectEvent(() => {
    if (isFailed) load();
  });

  useEffect(() => onReachabilityChange((isOnline) => isOnline && askAgain()), []);
  useEffect(() => navigation?.addListener('focus', () => askAgain()), [navigation]);
  useCallbackFromBackgroundAppState(() => {
    if (isFailed) load();
  });
}
