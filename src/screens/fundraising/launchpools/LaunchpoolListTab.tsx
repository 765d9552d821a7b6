/*
 * Ties the shared sale list to the launchpool requests: it supplies the names to search, the pages
 * and the look of an item.
 */
import { CoinsController } from '@/controllers/CoinsController';
import { useController } from '@/controllers/useController';

import { SaleList } from '../SaleList';
import { useSaleStatus } from '../SaleTabs';
import { LaunchpoolListItem } from './LaunchpoolListItem';

/** The launchpools of one status. */
export function LaunchpoolListTab() {
  const status = useSaleStatus();
  const controller = useController(CoinsController);

  // This request takes the projects as one text, so ['a', 'b'] goes out as 'a,b'; without a search
  // `coins` stays undefined.
  return (
    <SaleList
      kind="launchpools"
      status={status}
      loadNames={(type) => controller.getLaunchpoolListNames({ query: { type } })}
      loadPage={({ coins, ...page }) =>
        controller.getLaunchpoolList({ query: { ...page, coins: coins?.join(',') } })
      }
      idOf={({ key }) => key}
      renderSale={(pool, open) => <LaunchpoolListItem data={pool} status={status} onPress={open} />}
    />
  );
}
