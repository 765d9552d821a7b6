import type { TDateText, TNumeric } from './shared';

export type TNewsItem = {
  urlId: string;
  url?: string;
  title: string;
  date: TDateText;
  source?: { name: string };
  imageUrl?: string;
  fallbackImageUrl?: string;
  tags?: { name: string }[];
  /** Null marks an item of another site, which has no page in the app. */
  readingTimeMinutes: TNumeric | null;
  description?: string;
  fullContent?: string;
};

/** `cursorId` is null at the end of the list. */
export type TNewsPage = {
  data: TNewsItem[];
  cursorId: number | string | null;
  cursorDate?: TDateText;
};

export type TNewsSource = { id: number; name: string; lang: string; isSelectedByDefault: boolean };

export type TNewsCategory = { key: string; name: string };

export type TArticle = {
  id: number;
  slug: string;
  title: string;
  date: TDateText;
  leadImage?: string;
  author: { name: string } | null;
  tags?: { name: string; slug?: string }[];
  readingTimeMinutes?: TNumeric;
  category?: string;
  subcategory?: { slug: string };
  /** Exclusive articles belong to the web site; the app shows none of them. */
  exclusive?: boolean;
  mainText?: string;
};

export type TArticlesPage = { data: TArticle[]; nextCursor?: number | string };

export type TArticleDetailReply = { data?: TArticle };

export type TNewsQuery = {
  lang?: string;
  withFullContent?: boolean;
  limit?: number;
  cursorId?: TNewsPage['cursorId'];
  cursorDate?: TNewsPage['cursorDate'];
  search?: string;
  /** An empty choice of sources is sent too, and is no filter. */
  sourceIds?: number[];
  tag?: string;
  coinKeys?: string[];
};

export type TArticlesQuery = {
  locale?: string;
  cursor?: TArticlesPage['nextCursor'];
  search?: string;
  limit?: number;
};
