import { useState } from 'react';

import { GamificationController } from '@/controllers/GamificationController';
import { useController } from '@/controllers/useController';

/** Loads the balance into the store. A failure has been told. */
export function useBalance() {
  const controller = useController(GamificationController);
  const [isLoading, setIsLoading] = useState(false);

  const load = async () => {
    setIsLoading(true);
    await controller.getRocketBalance().catch(() => {});
    setIsLoading(false);
  };
  return { isLoading, load };
}
