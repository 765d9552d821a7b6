import { useEffect } from 'react';

import { MainController } from '@/controllers/MainController';
import { useController } from '@/controllers/useController';
import { useCompactCoins } from '@/hooks/useCompactCoins';

/** Prices in the crypto display currency follow the compact coin list. */
export function useCryptoCurrencyPrice({ isWanted }: { isWanted: boolean }) {
  const mainController = useController(MainController);
  const { data: coins } = useCompactCoins({ isWanted });

  useEffect(() => {
    if (coins) mainController.initCryptoCurrencyPrice(coins);
  }, [coins, mainController]);
}
