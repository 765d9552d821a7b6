import { useEffect } from 'react';

import { CoinsController } from '@/controllers/CoinsController';
import { MainController } from '@/controllers/MainController';
import { useController } from '@/controllers/useController';
import { DedupingIntervals } from '@/core/constants';
import {
  useGetIsRAppCurrencyTypeCrypto,
  useGetRAppCurrencyCrypto,
  useGetRAppCurrencyFiat,
} from '@/core/store';
import { useCompactCoins } from '@/hooks/useCompactCoins';
import { useFiatCoins } from '@/hooks/useFiatCoins';
import { useLoaded } from '@/hooks/useLoaded';

/**
 * Amounts come in dollars, and an old rate falsifies all of them for whoever reads them in another currency. Returns
 * what renews the rates that have grown old; a return to the app does by itself.
 */
export function useRates(isSettled: boolean) {
  const { symbol } = useGetRAppCurrencyFiat();
  const fiat = useFiatCoins({ isWanted: isSettled || symbol !== 'USD' });
  const crypto = useCryptoRate(isSettled);

  return () => {
    fiat.renew();
    crypto.renew();
  };
}

function useCryptoRate(isSettled: boolean) {
  const coinsController = useController(CoinsController);
  const mainController = useController(MainController);
  const { symbol, price } = useGetRAppCurrencyCrypto();
  const isShown = useGetIsRAppCurrencyTypeCrypto();
  // Until there is a price, whoever has chosen that currency sees none at all.
  const { data: coins } = useCompactCoins({ isWanted: isSettled || (isShown && price === undefined) });

  // The list of all coins is too large to be asked for by the minute.
  const key = coins?.find((coin) => coin.symbol === symbol)?.key;
  const rate = useLoaded(
    isShown && key ? ['coins/rate', key] : undefined,
    () => coinsController.fetchCoinsV2({ keys: key }),
    { keepFor: DedupingIntervals.SHORT },
  );
  const known = rate.data ?? coins;
  useEffect(() => {
    if (known) mainController.initCryptoCurrencyPrice(known);
  }, [known, symbol, mainController]);

  return rate;
}
