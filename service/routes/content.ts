import { Hono } from 'hono';

import type { TArticle, TArticlesPage, TNewsItem, TNewsPage } from '@/core/records';

import { type Article, articles } from '../data/articles';
import { slugOf } from '../data/catalogue';
import { funds } from '../data/funds';
import { market } from '../data/live';
import {
  newsFeed,
  newsLanguage,
  newsSources,
  type NewsStory,
  newsTags,
  sourceSite,
  storyById,
} from '../data/news';
import { DAY } from '../data/prices';
import { pictureUrl } from '../pictures';
import { failure, listOf } from './requests';

const minutesFor = (paragraphs: string[]) =>
  Math.max(1, Math.round(paragraphs.join(' ').split(' ').length / 40));

const html = (paragraphs: string[]) => paragraphs.map((text) => `<p>${text}</p>`).join('');

function newsItem(story: NewsStory): TNewsItem {
  const { urlId, title, source, tag, coin, summary, paragraphs } = story;
  const picture = pictureUrl('scenes', urlId);
  return {
    urlId,
    url: `${sourceSite(source)}/${urlId}`,
    title,
    date: new Date(story.time).toISOString(),
    source: { name: source.name },
    imageUrl: picture,
    fallbackImageUrl: picture,
    tags: [{ name: tag }, { name: coin.name }],
    readingTimeMinutes: source.isExternal ? null : String(minutesFor(paragraphs)),
    description: summary,
  };
}

const contains = (text: string, search: string) => text.toLowerCase().includes(search.toLowerCase());

function newsPage(query: Record<string, string | undefined>): TNewsPage {
  const { search, sourceIds, tag, coinKeys, fundsSlugs, cursorId } = query;
  const limit = Math.min(100, Number(query.limit) || 10);
  const sources = new Set(listOf(sourceIds).map(Number));
  const investors = funds.filter(({ slug }) => listOf(fundsSlugs).includes(slug)).map(({ id }) => id);
  const coins = coinKeys
    ? listOf(coinKeys).flatMap((key) => market().coin(key) ?? [])
    : fundsSlugs
      ? market().coins.filter(({ fundIds }) => fundIds.some((id) => investors.includes(id)))
      : undefined;

  const found: NewsStory[] = [];
  for (const story of newsFeed(market(), newsLanguage(query.lang), Number(cursorId) || undefined, coins)) {
    if (sources.size > 0 && !sources.has(story.source.id)) continue;
    if (tag && slugOf(story.tag) !== tag && story.tag !== tag) continue;
    if (search && !contains(`${story.title} ${story.coin.symbol}`, search)) continue;
    found.push(story);
    if (found.length > limit) break;
  }
  const page = found.slice(0, limit);
  const last = found.length > limit ? page.at(-1) : undefined;
  return {
    data: page.map(newsItem),
    cursorId: last?.id ?? null,
    cursorDate: last ? new Date(last.time).toISOString() : null,
  };
}

const articleItem = (article: Article): TArticle => ({
  id: article.id,
  slug: article.slug,
  title: article.title,
  date: new Date(Math.floor(market().time / DAY) * DAY - article.age * DAY).toISOString(),
  leadImage: pictureUrl('scenes', article.slug),
  author: { name: article.author },
  tags: article.tags.map((name) => ({ name, slug: slugOf(name) })),
  readingTimeMinutes: minutesFor(article.paragraphs),
  category: article.category,
  subcategory: { slug: article.subcategory },
  exclusive: article.isExclusive === true,
});

function articlesPage({ cursor, search, limit }: Record<string, string | undefined>): TArticlesPage {
  const found = articles.filter(({ title }) => !search || contains(title, search));
  const start = Number(cursor) || 0;
  const end = start + (Number(limit) || 10);
  return { data: found.slice(start, end).map(articleItem), nextCursor: end < found.length ? end : null };
}

export const contentRoutes = new Hono()
  .get('/v0/news', (c) => c.json(newsPage(c.req.query())))
  .get('/v0/news/top-tags', (c) =>
    c.json({ data: newsTags(newsLanguage(c.req.query('lang'))).map((name) => ({ key: name, name })) }),
  )
  .get('/v0/news-sources', (c) => {
    const lang = newsLanguage(c.req.query('lang'));
    return c.json({
      data: newsSources
        .filter((source) => source.lang === lang)
        .map(({ id, name, isSelectedByDefault }) => ({ id, name, lang, isSelectedByDefault })),
    });
  })
  .get('/v0/news/:urlId', (c) => {
    const story = storyById(market(), c.req.param('urlId'), newsLanguage(c.req.query('lang')));
    if (!story) throw failure(404, 'News not found');
    return c.json({ data: { ...newsItem(story), fullContent: html([story.summary, ...story.paragraphs]) } });
  })

  .get('/v0/articles', (c) => c.json(articlesPage(c.req.query())))
  .get('/v0/articles/featured', (c) =>
    c.json(articles.filter(({ isFeatured }) => isFeatured).map(articleItem)),
  )
  .get('/v0/articles/:slug', (c) => {
    const article = articles.find(({ slug }) => slug === c.req.param('slug'));
    if (!article) throw failure(404, 'Article not found');
    return c.json({ data: { ...articleItem(article), mainText: html(article.paragraphs) } });
  });
