import { useEffect, useEffectEvent } from 'react';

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
import { onMove } from '@/navigation/AppNavigator';

/**
 * Keeps the rates up to date: amounts come in dollars, and an old rate falsifies all of them for whoever reads them in
 * another currency. Old ones are renewed with each step to another screen; after a return to the app they are anyway.
 */
export function Rates({ isSettled }: { isSettled: boolean }) {
  const { symbol } = useGetRAppCurrencyFiat();
  const fiat = useFiatCoins({ isWanted: isSettled || symbol !== 'USD' });
  const crypto = useCryptoRate(isSettled);

  const renew = useEffectEvent(() => {
    fiat.renew();
    crypto.renew();
  });
  useEffect(() => onMove(() => renew()), []);

  return null;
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
