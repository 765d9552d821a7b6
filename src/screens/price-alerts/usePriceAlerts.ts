import { useEffect, useEffectEvent, useState } from 'react';

import { PriceAlertController } from '@/controllers/PriceAlertController';
import { useController } from '@/controllers/useController';
import { useGetRPriceAlertData, useRUserToken } from '@/core/store';
import { useOnReturn } from '@/hooks/useOnReturn';

/** The user's alerts from the store, which every change of an alert keeps up to date. */
export function usePriceAlerts() {
  const priceAlertController = useController(PriceAlertController);
  const token = useRUserToken();
  const data = useGetRPriceAlertData();
  const [isFailed, setIsFailed] = useState(false);

  const refresh = async () => {
    if (!token) return;
    await priceAlertController.getPriceAlerts().then(
      () => setIsFailed(false),
      () => setIsFailed(true),
    );
  };
  const load = useEffectEvent(refresh);

  useEffect(() => void load(), [token]);
  useOnReturn(() => isFailed && refresh());

  return { data, isLoading: !data && !isFailed, isFailed, isRefreshing: false, refresh };
}
