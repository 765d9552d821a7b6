import { RouteNames, type RouteName } from '@/core/routes';
import type { ImageName } from '@/theme';

type Row = {
  key: string;
  icon: ImageName;
  /** What the analytics call the row. */
  event: string;
  stack: RouteName;
  screen?: RouteName;
  /** Of the screen. */
  params?: { screen: RouteName };
};

export const centerMenuItems = [
  {
    key: 'funding_rounds',
    icon: 'wallet_money',
    event: 'funding_rounds',
    stack: RouteNames.FUNDING_ROUNDS_STACK,
    screen: RouteNames.FUNDING_ROUNDS__LIST,
  },
  { key: 'funds', icon: 'tab_center_funds', event: 'funds', stack: RouteNames.FUNDS_LIST_STACK },
  { key: 'token_unlock', icon: 'tab_center_vesting', event: 'vesting', stack: RouteNames.TOKEN_UNLOCK_STACK },
  {
    key: 'drop_hunting',
    icon: 'tab_center_drop_hunting',
    event: 'drop_hunting',
    stack: RouteNames.DROP_HUNTING_STACK,
  },
  {
    key: 'launchpads',
    icon: 'tab_center_launchpads',
    event: 'launchpads',
    stack: RouteNames.LAUNCHPAD_STACK,
  },
  {
    key: 'token_sale',
    icon: 'tab_token_sale',
    event: 'IDO',
    stack: RouteNames.TOKEN_SALES_STACK,
    screen: RouteNames.TOKEN_SALES__LIST,
  },
  {
    key: 'launchpools',
    icon: 'tab_center_launchpool',
    event: 'launchpools',
    stack: RouteNames.LAUNCHPOOLS_STACK,
    screen: RouteNames.LAUNCHPOOLS__LIST,
  },
  {
    key: 'node_sale',
    icon: 'tab_center_node_sales',
    event: 'node_sale',
    stack: RouteNames.NODE_SALE_STACK,
    screen: RouteNames.NODE_SALE__LIST,
  },
  { key: 'alerts', icon: 'tab_alerts', event: 'alerts', stack: RouteNames.PRICE_ALERTS_STACK },
  {
    key: 'content_center',
    icon: 'tab_content_center',
    event: 'news',
    stack: RouteNames.CONTENT_CENTER_STACK,
    screen: RouteNames.CONTENT_CENTER__MAIN,
  },
  {
    key: 'earn',
    icon: 'tab_earn',
    event: 'earn',
    stack: RouteNames.EARN_HUB_STACK,
    screen: RouteNames.EARN_HUB__MAIN,
    params: { screen: RouteNames.EARN_HUB__TAB_EARN },
  },
] as const satisfies Row[];

export type CenterMenuItem = Row & (typeof centerMenuItems)[number];
