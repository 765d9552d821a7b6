import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

import { useCallbackFromBackgroundAppState } from './useCallbackFromBackgroundAppState';
import { useQuestion, type Question } from './useQuestion';

const DEFAULT_TIME_MS = 5000;

type Refresh = {
  callback: () => void;
  /** What the screen loads, when that can change while it is shown. */
  question?: Question;
  /** The least time between two runs, in milliseconds. */
  time?: number;
  /** The first trigger only starts that time. */
  isDisabledFirstLoad?: boolean;
};

/**
 * Reloads a screen when it is shown, focused again or back in the foreground, but not too often; and at once when it
 * asks for something else, or another language or server.
 */
export function useCallbackFromBackgroundAppStateAndFocusEffectWithTimer({
  callback,
  question = '',
  time,
  isDisabledFirstLoad = false,
}: Refresh) {
  const navigation = useNavigation();
  const asked = useQuestion(question);
  const lastRun = useRef<{ asked?: string; time: number }>(undefined);

  const trigger = () => {
    const last = lastRun.current;
    const now = Date.now();
    if (last && last.asked === asked && now - last.time <= (time || DEFAULT_TIME_MS)) return;
    lastRun.current = { asked, time: now };
    if (last || !isDisabledFirstLoad) callback();
  };
  const start = useEffectEvent(trigger);

  useEffect(() => start(), [asked]);
  useEffect(() => navigation.addListener('focus', () => start()), [navigation]);
  useCallbackFromBackgroundAppState(trigger);
}
