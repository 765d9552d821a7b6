import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent } from 'react';

import { onReachabilityChange } from '@/platform/reachability';

import { useCallbackFromBackgroundAppState } from './useCallbackFromBackgroundAppState';

/** Calls back when the connection returns, when the screen is shown again and when the app is. */
export function useOnReturn(callback: () => unknown) {
  const navigation = useContext(NavigationContext);
  const call = useEffectEvent(callback);

  useEffect(() => onReachabilityChange((isOnline) => isOnline && call()), []);
  useEffect(() => navigation?.addListener('focus', () => call()), [navigation]);
  useCallbackFromBackgroundAppState(callback);
}
