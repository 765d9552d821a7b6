/*
 * Puts the node sale tabs into a stack navigator of their own, with the shared options and loader.
 */
import { createStackNavigator } from '@react-navigation/stack';

import { ScreenLoader } from '@/components/navigation/ScreenLoader';
import { ScreenOptions } from '@/components/navigation/screenOptions';
import { RouteNames } from '@/core/routes';

import { SaleTabs } from '../SaleTabs';
import { NodeSaleListTab } from './NodeSaleListTab';

const Stack = createStackNavigator();

/**
 * `NodeSaleList` is a constant declared further down. That works because it is read when this
 * component renders, after the whole module has run.
 */
export default function NodeSalesStack() {
  return (
    <Stack.Navigator screenOptions={ScreenOptions} screenLayout={ScreenLoader}>
      <Stack.Screen name={RouteNames.NODE_SALE__LIST} component={NodeSaleList} />
    </Stack.Navigator>
  );
}

/** Networks that sell the right to run their first nodes. */
const NodeSaleList = () => <SaleTabs list="NODE_SALE__LIST" component={NodeSaleListTab} />;
