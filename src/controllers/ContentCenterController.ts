import type { TArticle, TArticlesQuery, TNewsQuery } from '@/core/records';
import {
  actionContentCenterSetNewsResources,
  actionContentCenterSetNewsResourcesSelected,
} from '@/core/store';

import { Controller } from './Controller';

const PAGE_SIZE = 10;

type NewsQuestion = Pick<TNewsQuery, 'limit' | 'cursorId' | 'cursorDate' | 'tag' | 'search' | 'coinKeys'> & {
  /** An empty text asks for the news of every language; without this field it is the app's language. */
  locale?: string;
};

const isForEveryone = ({ exclusive }: TArticle) => !exclusive;

/** News and articles in the app's language. */
export class ContentCenterController extends Controller {
  getNews({ limit = PAGE_SIZE, ...question }: NewsQuestion = {}) {
    const { locale, ...query } = question;
    return this.api.getNews({
      ...query,
      limit,
      lang: 'locale' in question ? locale || undefined : this.language,
      withFullContent: false,
      sourceIds: this.resources.selected,
    });
  }

  getNewsCategories({ sourceIds }: { sourceIds?: number[] } = {}) {
    return this.api.getNewsTopCategories({ lang: this.language, sourceIds });
  }

  /** Loads the sources of the app's language. The user's choice among them stays; without one, the service's holds. */
  async getNewsResources() {
    const { language } = this;
    const sources = await this.api.getNewsResources({ lang: language });
    if (language !== this.language) return;

    const { data, selected } = this.resources;
    if (!selected || data[0]?.lang !== sources[0]?.lang) {
      this.setNewsResourcesSelected(
        sources.filter(({ isSelectedByDefault }) => isSelectedByDefault).map(({ id }) => id),
      );
    }
    this.dispatch(actionContentCenterSetNewsResources(sources));
  }

  setNewsResourcesSelected(sourceIds: number[]) {
    this.dispatch(actionContentCenterSetNewsResourcesSelected(sourceIds));
  }

  getNewsDetail({ urlId }: { urlId: string }) {
    return this.api.getNewsDetail({ lang: this.language, urlId });
  }

  /** A page may be empty and still have a next one: exclusive articles are left out. */
  async getNewsArticles({
    cursor,
    limit = PAGE_SIZE,
    search,
  }: Pick<TArticlesQuery, 'cursor' | 'limit' | 'search'> = {}) {
    const query = { locale: this.language, cursor: cursor || undefined, search, limit };
    const { data, nextCursor } = await this.api.getArticles(query);
    return { data: data.filter(isForEveryone), nextCursor };
  }

  async getNewsArticlesFeatured() {
    return (await this.api.getArticlesFeatured({ locale: this.language })).filter(isForEveryone);
  }

  getNewsArticleDetail({ slug }: { slug: string }) {
    return this.api.getArticleDetail({ slug, locale: this.language });
  }

  private get language() {
    return this.getState().app.language;
  }

  private get resources() {
    return this.getState().contentCenter.news.resources;
  }
}
