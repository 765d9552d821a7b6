import { CoinsController } from '@/controllers/CoinsController';
import { useController } from '@/controllers/useController';
import { useLoaded } from '@/hooks/useLoaded';

/** The coin that an alert watches. */
export function useCoin(key: string) {
  const coinsController = useController(CoinsController);
  return useLoaded(['alertCoin', key], async () => {
    const coin = await coinsController.fetchCoin({ key });
    if (!coin) throw new Error(`The service does not know ${key}`);
    return coin;
  });
}

/** Exchanges and pairs come and go; the pickers offer those of now. */
const keepFor = 5000;

interface Source {
  coinKey: string;
  /** Without it there are no pairs. */
  exchangeKey?: string;
}

/** The exchanges that trade the coin, and its pairs on the chosen one. */
export function usePriceAlertCreate({ coinKey, exchangeKey }: Source) {
  const coinsController = useController(CoinsController);
  const exchanges = useLoaded(
    ['alertExchanges', coinKey],
    () => coinsController.fetchPriceAlertExchanges({ coinKey }),
    { keepFor },
  );
  const tickers = useLoaded(
    exchangeKey && ['alertTickers', coinKey, exchangeKey],
    () => coinsController.fetchPriceAlertTickers({ coinKey, exchangeKey: exchangeKey ?? '' }),
    { keepFor },
  );
  return { exchanges, tickers };
}
