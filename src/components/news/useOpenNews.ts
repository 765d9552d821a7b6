import { MainController } from '@/controllers/MainController';
import { useController } from '@/controllers/useController';
import type { TArticle, TNewsItem } from '@/core/records';
import { RouteNames, type RouteName } from '@/core/routes';
import { useOpenAbove } from '@/hooks/useOpenAbove';

/**
 * What a press on a card opens: its page in the app, or that of the site that wrote it. The service may mix its own
 * articles into the news, and a list of one kind leaves the other alone.
 */
export function useOpenNews(only?: 'news' | 'articles') {
  const openAbove = useOpenAbove();
  const mainController = useController(MainController);

  const openPage = (screen: RouteName, params: object) =>
    openAbove(RouteNames.CONTENT_CENTER_STACK, screen, params);

  return (item: TNewsItem | TArticle) => {
    if ('author' in item) {
      if (only === 'news') return;
      openPage(RouteNames.CONTENT_CENTER__ARTICLE_DETAIL, { slug: item.slug });
    } else if (only === 'articles') {
      return;
    } else if (item.readingTimeMinutes !== null) {
      openPage(RouteNames.CONTENT_CENTER__NEWS_DETAIL, { urlId: item.urlId });
    } else if (item.url) {
      const screen = RouteNames.CONTENT_CENTER__MAIN_TAB_NEWS;
      mainController.openSite({ url: item.url, isInAppBrowser: true, screen });
    }
  };
}
