import { CoinsController } from '@/controllers/CoinsController';
import { useController } from '@/controllers/useController';
import { LaunchpadDetailTabType } from '@/core/enums';
import { arrange, type Loaded } from '@/hooks/loaded';
import { useLoaded } from '@/hooks/useLoaded';

import { useLaunchpadDetail } from '../LaunchpadDetailContext';
import type { TLaunchpadSaleRow } from '../launchpadSales';
import { findSales, sortSales, toFilterQuery } from './saleList';

/** The sales of a tab: those that a text finds, else those that its filter leaves, in its order. */
export function useSaleList(type: LaunchpadDetailTabType, text: string) {
  const { crowdSaleData, filters, sort } = useLaunchpadDetail();
  const controller = useController(CoinsController);
  const query = toFilterQuery(filters[type]);
  const matches = useLoaded(query && ['coins/filters2', query], async () => {
    const coins = await controller.fetchFilteredCoins(query);
    return new Set(coins.map(({ key }) => key));
  });

  const sales = arrange(crowdSaleData, (data) => data[type]);
  const findRows = (): Loaded<TLaunchpadSaleRow[]> => {
    const { data } = sales;
    if (!data?.length) return sales;
    if (text.trim()) return arrange(sales, (known) => findSales(known, text));

    const inOrder = (rows: TLaunchpadSaleRow[]) =>
      type === LaunchpadDetailTabType.past ? sortSales(rows, sort[type]) : rows;
    if (!query) return arrange(sales, inOrder);
    return arrange(matches, (found) => inOrder(data.filter(({ coin }) => found.has(coin.key))));
  };

  return { hasSales: Boolean(sales.data?.length), rows: findRows(), hasFilter: query !== undefined };
}
