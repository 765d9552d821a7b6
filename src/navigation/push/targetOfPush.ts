import { enumNotificationTypes } from '@/core/enums';
import { RouteNames, type RouteName } from '@/core/routes';

type PushTarget = { stack: RouteName; screen: RouteName; params?: object } | { url: string };

/** The screen or page to which a push message leads; undefined when it doesn't name one. */
export function targetOfPush(data: Record<string, string>): PushTarget | undefined {
  const { type, coinKey, activityKey, url, urlId, slug } = data;
  const coin = (params?: object) =>
    coinKey
      ? {
          stack: RouteNames.COIN_DETAIL_STACK,
          screen: RouteNames.COIN_DETAIL__MAIN,
          params: { coinKey, ...params },
        }
      : undefined;
  const content = (screen: RouteName, params: Record<string, string | undefined>) =>
    Object.values(params).every(Boolean)
      ? { stack: RouteNames.CONTENT_CENTER_STACK, screen, params }
      : undefined;

  switch (type) {
    case enumNotificationTypes.priceAlert:
    case enumNotificationTypes.coinDetail:
      return coin();
    case enumNotificationTypes.coinDetailVesting:
      return coin({ initialTab: RouteNames.COIN_DETAIL__TAB_VESTING });
    case enumNotificationTypes.webview:
      return url ? { url } : undefined;
    case enumNotificationTypes.gamificationDaily:
      return {
        stack: RouteNames.EARN_HUB_STACK,
        screen: RouteNames.EARN_HUB__MAIN,
        params: { screen: RouteNames.EARN_HUB__TAB_EARN },
      };
    case enumNotificationTypes.dropHuntingDetail:
      return activityKey
        ? {
            stack: RouteNames.DROP_HUNTING_STACK,
            screen: RouteNames.DROP_HUNTING__DETAIL,
            params: { key: activityKey },
          }
        : undefined;
    case enumNotificationTypes.content_news_detail:
      return content(RouteNames.CONTENT_CENTER__NEWS_DETAIL, { urlId });
    case enumNotificationTypes.content_article_detail:
      return content(RouteNames.CONTENT_CENTER__ARTICLE_DETAIL, { slug });
    default:
      return undefined;
  }
}
