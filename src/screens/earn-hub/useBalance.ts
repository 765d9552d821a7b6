import { useState } from 'react';

import { GamificationController } from '@/controllers/GamificationController';
import { useController } from '@/controllers/useController';

/** Loads the balance into the store. What was known stays when it can't be loaded anew. */
export function useBalance() {
  const controller = useController(GamificationController);
  const [state, setState] = useState<'loading' | 'failed' | 'known'>('loading');
  const unlessKnown = (next: typeof state) => setState((known) => (known === 'known' ? known : next));

  const load = async () => {
    unlessKnown('loading');
    const isLoaded = await controller.getRocketBalance().then(
      () => true,
      () => false,
    );
    unlessKnown(isLoaded ? 'known' : 'failed');
  };
  return { isLoading: state === 'loading', isFailed: state === 'failed', load };
}
