import { Hono } from 'hono';

import type { TArticle, TArticlesPage, TNewsItem, TNewsPage } from '@/core/records';

import { type Article, articles } from '../data/articles';
import { articleSeries } from '../data/articleSeries';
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
import type { Sent } from '../Sent';
import { failure, listOf } from './requests';

const WORDS_A_MINUTE = 180;

const minutesFor = (paragraphs: string[]) =>
  Math.max(1, Math.round(paragraphs.join(' ').split(' ').length / WORDS_A_MINUTE));

const html = (paragraphs: string[]) => paragraphs.map((text) => `<p>${text}</p>`).join('');

function newsItem(story: NewsStory): Sent<TNewsItem> {
  const { urlId, title, source, tag, coin, summary, paragraphs } = story;
  // Not everybody sends a picture, names the source or has a page of its own.
  const turn = story.id % 7;
  return {
    urlId,
    url: turn === 5 && !source.isExternal ? undefined : `${sourceSite(source)}/${urlId}`,
    title,
    date: new Date(story.time).toISOString(),
    source: turn === 3 ? null : { name: source.name },
    imageUrl: turn === 1 ? null : pictureUrl('scenes', urlId),
    fallbackImageUrl: pictureUrl('covers', tag),
    tags: [{ name: tag }, { name: coin.name }],
    readingTimeMinutes: source.isExternal ? null : String(minutesFor(paragraphs)),
    description: summary,
  };
}

const contains = (text: string, search: string) => text.toLowerCase().includes(search.toLowerCase());

function newsPage(query: Record<string, string | undefined>): Sent<TNewsPage> {
  const { search, sourceIds, tag, coinKeys, fundsSlugs, cursorId } = query;
  const limit = Math.min(100, Number(query.limit) || 10);
  const sources = new Set(listOf(sourceIds).map(Number));
  const slugs = new Set(listOf(fundsSlugs));
  const investors = funds.filter(({ slug }) => slugs.has(slug)).map(({ id }) => id);
  const coins = coinKeys
    ? listOf(coinKeys).flatMap((key) => market().coin(key) ?? [])
    : fundsSlugs
      ? market().coins.filter(({ fundIds }) => fundIds.some((id) => investors.includes(id)))
      : undefined;

  // Whoever names no language wants those of the sources.
  const asked = newsSources.filter(({ id }) => sources.size === 0 || sources.has(id));
  const languages = query.lang ? [newsLanguage(query.lang)] : [...new Set(asked.map(({ lang }) => lang))];
  const found: NewsStory[] = [];
  for (const story of newsFeed(market(), languages, Number(cursorId) || undefined, coins)) {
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

const MOST_FEATURED = 3;

const bodyOf = (article: Article) =>
  article.html?.((name) => pictureUrl('scenes', name)) ?? html(article.paragraphs);

const wordsIn = (text: string) => text.replace(/<[^>]*>/g, ' ').split(/\s+/);

const articleItem = (article: Article): TArticle => ({
  id: article.id,
  slug: article.slug,
  title: article.title,
  date: new Date(Math.floor(market().time / DAY) * DAY - article.age * DAY).toISOString(),
  leadImage: pictureUrl('scenes', article.slug),
  author: { name: article.author },
  tags: article.tags.map((name) => ({ name, slug: slugOf(name) })),
  readingTimeMinutes: minutesFor(wordsIn(bodyOf(article))),
  category: article.category,
  subcategory: { slug: article.subcategory },
  exclusive: article.isExclusive === true,
});

/** The newest first. The essays are written in English only. */
function articlesIn(locale: string | undefined): Article[] {
  if (newsLanguage(locale) === 'ru') return articleSeries.ru;
  return [...articles, ...articleSeries.en].sort((a, b) => a.age - b.age);
}

function articlesPage({
  cursor,
  search,
  limit,
  locale,
}: Record<string, string | undefined>): Sent<TArticlesPage> {
  const found = articlesIn(locale).filter(({ title }) => !search || contains(title, search));
  const start = Number(cursor) || 0;
  const end = start + (Number(limit) || 10);
  return { data: found.slice(start, end).map(articleItem), nextCursor: end < found.length ? end : null };
}

export const contentRoutes = new Hono()
  .get('/v0/news', (c) => c.json(newsPage(c.req.query())))
  .get('/v0/news/top-tags', (c) => {
    const lang = newsLanguage(c.req.query('lang'));
    const { data } = newsPage({ lang, sourceIds: c.req.query('sourceIds'), limit: '60' });
    // What these sources write about these days.
    const recent = new Set(data.flatMap(({ tags }) => tags?.map(({ name }) => name) ?? []));
    const names = newsTags(lang).filter((name) => recent.has(name));
    return c.json({ data: names.map((name) => ({ key: name, name })) });
  })
  .get('/v0/news-sources', (c) => {
    const lang = newsLanguage(c.req.query('lang'));
    return c.json({
      data: newsSources
        .filter((source) => source.lang === lang)
        .map(({ id, name, isSelectedByDefault }) => ({ id, name, lang, isSelectedByDefault })),
    });
  })
  .get('/v0/news/:urlId', (c) => {
    const story = storyById(market(), c.req.param('urlId'));
    if (!story) throw failure(404, 'News not found');
    const item = newsItem(story);
    // Some send no text, and some show the picture in it.
    const text = html([story.summary, ...story.paragraphs]);
    const picture = story.id % 4 === 1 && item.imageUrl ? `<img src="${item.imageUrl}">` : '';
    return c.json({ data: { ...item, fullContent: story.id % 5 === 2 ? null : picture + text } });
  })

  .get('/v0/articles', (c) => c.json(articlesPage(c.req.query())))
  .get('/v0/articles/featured', (c) =>
    c.json(
      articlesIn(c.req.query('locale'))
        .filter(({ isFeatured }) => isFeatured)
        .slice(0, MOST_FEATURED)
        .map(articleItem),
    ),
  )
  .get('/v0/articles/:slug', (c) => {
    const article = [...articles, ...articleSeries.en, ...articleSeries.ru].find(
      ({ slug }) => slug === c.req.param('slug'),
    );
    if (!article) throw failure(404, 'Article not found');
    return c.json({ data: { ...articleItem(article), mainText: bodyOf(article) } });
  });
