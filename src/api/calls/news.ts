/*
 * Reads news and articles, each with a paged list, a detail call and side lists, and sends no user
 * token. The two families name the language differently: news calls take `lang`, article calls
 * take `locale`, and each name is sent as it stands.
 */
import type {
  TArticle,
  TArticleDetailReply,
  TArticlesPage,
  TArticlesQuery,
  TNewsCategory,
  TNewsItem,
  TNewsPage,
  TNewsQuery,
  TNewsSource,
} from '@/core/records';

import { RestApiHelper } from '../RestApiHelper';

const { build } = RestApiHelper;

export const newsCalls = {
  getNews(query: TNewsQuery) {
    return build('getNews').withQueryParams(query).fetchPage<TNewsPage>();
  },

  getNewsTopCategories(query: { lang?: string; sourceIds?: number[] }) {
    return build('getNewsTopCategories').withQueryParams(query).fetchList<TNewsCategory>();
  },

  getNewsResources(query: { lang?: string }) {
    return build('getNewsResources').withQueryParams(query).fetchList<TNewsSource>();
  },

  // `urlId` goes into the path and `lang` into the query. The result is typed as the item itself,
  // whereas the article detail is typed as a reply object.
  getNewsDetail({ urlId, lang }: { urlId: string; lang?: string }) {
    return build('getNewsDetail')
      .withUrlParam('urlId', urlId)
      .withQueryParams({ lang })
      .fetchData<TNewsItem>();
  },

  getArticles(query: TArticlesQuery) {
    return build('getArticles').withQueryParams(query).fetchPage<TArticlesPage>();
  },

  getArticlesFeatured(query: { locale?: string }) {
    return build('getArticlesFeatured').withQueryParams(query).fetchList<TArticle>();
  },

  getArticleDetail({ slug, locale }: { slug: string; locale?: string }) {
    return build('getArticleDetail')
      .withUrlParam('slug', slug)
      .withQueryParams({ locale })
      .fetchBody<TArticleDetailReply>();
  },
};
