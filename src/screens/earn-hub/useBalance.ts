import { useState } from 'react';

import { GamificationController } from '@/controllers/GamificationController';
import { useController } from '@/controllers/useController';

/** Loads the balance into the store. A failure has been told. */
export function useBalance() {
  const controller = useController(GamificationController);
  const [isLoading, setIsLoading] = useState(false);
  const [isFailed, setIsFailed] = useState(false);

  const load = async () => {
    setIsLoading(true);
    const isLoaded = await controller.getRocketBalance().then(
      () => true,
      () => false,
    );
    setIsFailed(!isLoaded);
    setIsLoading(false);
  };
  return { isLoading, isFailed, load };
}
