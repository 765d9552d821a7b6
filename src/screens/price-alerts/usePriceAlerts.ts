import { PriceAlertController } from '@/controllers/PriceAlertController';
import { useController } from '@/controllers/useController';
import { useGetRPriceAlertData, useRUserToken } from '@/core/store';
import { useLoaded } from '@/hooks/useLoaded';

/** The user's alerts from the store, which every change of an alert keeps up to date. */
export function usePriceAlerts() {
  const priceAlertController = useController(PriceAlertController);
  const token = useRUserToken();
  const data = useGetRPriceAlertData();
  const alerts = useLoaded(
    token ? ['price-alerts', token] : undefined,
    () => priceAlertController.getPriceAlerts(),
    // Any of them may have been triggered meanwhile.
    { keepFor: 0 },
  );

  return { ...alerts, data, isLoading: !data && !alerts.isFailed };
}
