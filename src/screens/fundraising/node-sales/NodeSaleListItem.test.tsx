/*
 * Checks how a node sale writes its price: two bounds make a range, while a single one goes
 * through the currency format, which adds the decimals.
 */
import { screen } from '@testing-library/react-native';

import { drawOn } from '@/hooks/testing/drawOn';

import { NodeSaleListItem } from './NodeSaleListItem';

test.each([
  [100, 200, '$100 - $200'],
  [100, undefined, '$ 100.00'],
])('nodes for %p to %p dollars cost %s', (nodePriceFrom, nodePriceTo, price) => {
  const sale = { key: 'a', name: 'A', nodePriceFrom, nodePriceTo };
  drawOn('NODE_SALE__LIST_TAB_ACTIVE', <NodeSaleListItem data={sale} status="active" onPress={() => {}} />);
  expect(screen.getByText(price)).toBeOnTheScreen();
});
