import { useEffect, useEffectEvent, useRef } from 'react';

import { isOld } from './isOld';
import { useOnReturn } from './useOnReturn';
import { useQuestion, type Question } from './useQuestion';

const DEFAULT_TIME_MS = 5000;

type Refresh = {
  callback: () => void;
  /** What the screen loads, when that can change while it is shown. */
  question?: Question;
  /** The least time between two runs, in milliseconds. */
  time?: number;
  /** What has failed doesn't wait for that time. */
  isFailed?: boolean;
  /** The first trigger only starts that time. */
  isDisabledFirstLoad?: boolean;
};

/**
 * Reloads a screen when it is shown and when somebody comes back to it, but not too often; and at once when it asks for
 * something else, or another language or server.
 */
export function useCallbackFromBackgroundAppStateAndFocusEffectWithTimer({
  callback,
  question = '',
  time,
  isFailed = false,
  isDisabledFirstLoad = false,
}: Refresh) {
  const asked = useQuestion(question);
  const lastRun = useRef<{ asked?: string; time: number }>(undefined);

  const trigger = () => {
    const last = lastRun.current;
    const isFresh = last && last.asked === asked && !isOld(last.time, time || DEFAULT_TIME_MS);
    if (isFresh && !isFailed) return;
    lastRun.current = { asked, time: Date.now() };
    if (last || !isDisabledFirstLoad) callback();
  };
  const start = useEffectEvent(trigger);

  useEffect(() => start(), [asked]);
  useOnReturn(trigger);
}
