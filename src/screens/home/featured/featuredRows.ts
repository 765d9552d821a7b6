import { EnumAnalyticsEventType } from '@/core/analytics';
import { RouteNames, type RouteName } from '@/core/routes';
import type { TextKey } from '@/i18n';
import type { ImageName } from '@/theme';

export type TFeaturedItem = {
  icon: ImageName;
  title: TextKey;
  text: TextKey;
  /** For the dark and the light scheme. */
  background: readonly [ImageName, ImageName];
  event: EnumAnalyticsEventType;
  opens: { stack: RouteName; screen?: RouteName };
};

/** The ways into the research lists, in their order. */
export const featuredRows: TFeaturedItem[] = [
  {
    icon: 'wallet_money',
    title: 'FEATURED.funding_rounds.title',
    text: 'FEATURED.funding_rounds.text',
    background: ['feature_icon_active', 'feature_icon_active'],
    event: EnumAnalyticsEventType.HOME_FEATURED_FUNDING_ROUNDS,
    opens: { stack: RouteNames.FUNDING_ROUNDS_STACK, screen: RouteNames.FUNDING_ROUNDS__LIST },
  },
  {
    icon: 'tab_center_drop_hunting',
    title: 'FEATURED.drop_hunting.title',
    text: 'FEATURED.drop_hunting.text',
    background: ['feature_icon_dark_6', 'feature_icon_light_6'],
    event: EnumAnalyticsEventType.HOME_FEATURED_DROP_HUNTING,
    opens: { stack: RouteNames.DROP_HUNTING_STACK },
  },
  {
    icon: 'feature_shield',
    title: 'FEATURED.funds.title',
    text: 'FEATURED.funds.text',
    background: ['feature_icon_dark_7', 'feature_icon_light_7'],
    event: EnumAnalyticsEventType.HOME_FEATURED_FUNDS_LIST,
    opens: { stack: RouteNames.FUNDS_LIST_STACK },
  },
  {
    icon: 'tab_center_vesting',
    title: 'FEATURED.token_unlock.title',
    text: 'FEATURED.token_unlock.text',
    background: ['feature_icon_dark_vesting', 'feature_icon_light_vesting'],
    event: EnumAnalyticsEventType.HOME_FEATURED_TOKEN_UNLOCK,
    opens: { stack: RouteNames.TOKEN_UNLOCK_STACK },
  },
  {
    icon: 'tab_center_launchpads',
    title: 'FEATURED.launchpads.title',
    text: 'FEATURED.launchpads.text',
    background: ['feature_icon_dark_launchpads', 'feature_icon_light_launchpads'],
    event: EnumAnalyticsEventType.HOME_FEATURED_LAUNCHPADS,
    opens: { stack: RouteNames.LAUNCHPAD_STACK },
  },
  {
    icon: 'empty_wallet_change',
    title: 'FEATURED.token_sales.title',
    text: 'FEATURED.token_sales.text',
    background: ['feature_token_sale_dm', 'feature_token_sale_lm'],
    event: EnumAnalyticsEventType.HOME_FEATURED_IDO,
    opens: { stack: RouteNames.TOKEN_SALES_STACK, screen: RouteNames.TOKEN_SALES__LIST },
  },
  {
    icon: 'spaceship_2',
    title: 'FEATURED.earn_hub.title',
    text: 'FEATURED.earn_hub.text',
    background: ['feature_icon_dark_3', 'feature_icon_light_3'],
    event: EnumAnalyticsEventType.HOME_FEATURED_EARN,
    opens: { stack: RouteNames.EARN_HUB_STACK, screen: RouteNames.EARN_HUB__TAB_EARN },
  },
  {
    icon: 'tab_alerts',
    title: 'FEATURED.alerts.title',
    text: 'FEATURED.alerts.text',
    background: ['feature_icon_dark_4', 'feature_icon_light_4'],
    event: EnumAnalyticsEventType.HOME_FEATURED_ALERTS,
    opens: { stack: RouteNames.PRICE_ALERTS_STACK, screen: RouteNames.PRICE_ALERTS__LIST },
  },
  {
    icon: 'content_marketing',
    title: 'FEATURED.content_center.title',
    text: 'FEATURED.content_center.text',
    background: ['feature_icon_dark_5', 'feature_icon_light_5'],
    event: EnumAnalyticsEventType.HOME_FEATURED_NEWS,
    opens: { stack: RouteNames.CONTENT_CENTER_STACK, screen: RouteNames.CONTENT_CENTER__MAIN },
  },
];
