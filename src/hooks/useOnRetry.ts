import { useEffect, useEffectEvent } from 'react';

import { createListeners } from '@/platform/listeners';

const retries = createListeners<void>();

/** Tells all that could not be loaded that somebody tries again: the connection may be back for them, too. */
export const announceRetry = () => retries.notify();

/** Calls back when somebody tries to load anything again that had failed. */
export function useOnRetry(callback: () => unknown) {
  const call = useEffectEvent(callback);
  useEffect(() => retries.add(() => void call()), []);
}
