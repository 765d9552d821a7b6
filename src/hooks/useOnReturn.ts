import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent } from 'react';

import { onReachabilityChange } from '@/platform/reachability';

import { useCallbackFromBackgroundAppState } from './useCallbackFromBackgroundAppState';

/**
 * Calls back when the connection returns, when the screen is shown again and when the app is. What lies under another
 * screen waits until it is seen.
 */
export function useOnReturn(callback: () => unknown) {
  const navigation = useContext(NavigationContext);
  const callIfSeen = () => {
    if (!navigation || navigation.isFocused()) callback();
  };
  const call = useEffectEvent(callback);
  const comeOnline = useEffectEvent(callIfSeen);

  useEffect(() => onReachabilityChange((isOnline) => isOnline && comeOnline()), []);
  useEffect(() => navigation?.addListener('focus', () => call()), [navigation]);
  useCallbackFromBackgroundAppState(callIfSeen);
}
