import { useEffect, useEffectEvent, useRef } from 'react';
import { AppState } from 'react-native';

/** Calls back each time the app becomes active again. */
export function useCallbackFromBackgroundAppState(callback: () => void) {
  const lastState = useRef(AppState.currentState);
  const call = useEffectEvent(callback);

  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => {
      const wasAway = lastState.current === 'inactive' || lastState.current === 'background';
      lastState.current = state;
      if (wasAway && state === 'active') call();
    });
    return () => subscription.remove();
  }, []);
}
