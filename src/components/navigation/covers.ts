import { useEffect, useSyncExternalStore } from 'react';

import { createListeners } from '@/platform/listeners';

let count = 0;
const changes = createListeners<void>();

function add(covers: number) {
  count += covers;
  changes.notify();
}

/** For what lies over all screens while it is open. */
export function useCover(isOpen: boolean) {
  useEffect(() => {
    if (!isOpen) return undefined;
    add(1);
    return () => add(-1);
  }, [isOpen]);
}

export const useAreScreensCovered = () => useSyncExternalStore(changes.add, () => count > 0);
