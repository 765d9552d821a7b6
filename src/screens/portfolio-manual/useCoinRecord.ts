import { PortfolioManualController } from '@/controllers/PortfolioManualController';
import { useController } from '@/controllers/useController';
import { useLoaded } from '@/hooks/useLoaded';

/** A coin with its present price. All who need the same coin share one request. */
export function useCoinRecord(coinKey: string | undefined) {
  const controller = useController(PortfolioManualController);

  return useLoaded(coinKey && ['portfolioManualActions/coin', coinKey], async () => {
    const [coin] = (await controller.getPortfolioManualQuoteCoins(coinKey ?? '')) ?? [];
    if (!coin) throw new Error(`The service does not know ${coinKey}`);
    return coin;
  });
}
