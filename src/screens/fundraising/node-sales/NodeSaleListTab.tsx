/*
 * Ties the shared sale list to the node sale requests, with the status of the tab it stands in.
 */
import { CoinsController } from '@/controllers/CoinsController';
import { useController } from '@/controllers/useController';

import { SaleList } from '../SaleList';
import { useSaleStatus } from '../SaleTabs';
import { NodeSaleListItem } from './NodeSaleListItem';

/** The node sales of one status. */
export function NodeSaleListTab() {
  const status = useSaleStatus();
  const controller = useController(CoinsController);

  // The projects of a search go inside `filter` here, which stays undefined without them. The id
  // joins four fields, and a missing one leaves its place empty: key a with only a price of 100
  // gives 'a,,,100'.
  return (
    <SaleList
      kind="node sales"
      status={status}
      loadNames={(type) => controller.getNodeSaleListNames({ query: { type } })}
      loadPage={({ coins, ...page }) =>
        controller.getNodeSaleList({ query: { ...page, filter: coins && { coins } } })
      }
      // A project may sell its nodes twice.
      idOf={({ key, when, till, nodePriceFrom }) => [key, when, till, nodePriceFrom].join()}
      renderSale={(sale, open) => <NodeSaleListItem data={sale} status={status} onPress={open} />}
    />
  );
}
