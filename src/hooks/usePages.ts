import { useSWRConfig } from 'swr';

import type { CursorPage, Pages } from './CursorList';
import { askEarly, takeEarly, takeOrAsk } from './early';
import { useCursorList } from './useCursorList';
import { useQuestion, type Question } from './useQuestion';

/** One page of rows, and how many rows there are on all pages or, where nobody counts them, whether others follow. */
export type Page<Row> = { rows: Row[] } & ({ total: number } | { hasMore: boolean });

export interface PagedRows<Row> {
  /** Pages are counted from 0. */
  loadPage: (page: number) => Promise<Page<Row>>;
  /** Rows move while they are paged through: what has come before is left out of later pages. */
  idOf: (row: Row) => string | number;
  /** How long they are good for whoever comes back to them, in milliseconds. */
  keepFor?: number;
}

/** The page that comes next, and what came before it. */
type Place = { page: number; received: number; ids: ReadonlySet<string | number> };

/** Rows that the service finds, page by page. They are kept for each question, and shown at once when it comes back. */
export function usePages<Row>(question: Question | undefined, paged: PagedRows<Row>) {
  const asked = useQuestion(question);
  const kept = useKeptPages<Row>();
  const loadPage = (place?: Place) =>
    place || !asked ? loadRows(paged, place) : kept.takeFirst(asked, paged);
  return useCursorList(question, loadPage, { kept, keepFor: paged.keepFor });
}

async function loadRows<Row>(
  { loadPage, idOf }: PagedRows<Row>,
  { page, received, ids }: Place = { page: 0, received: 0, ids: new Set() },
): Promise<CursorPage<Row, Place>> {
  const { rows, ...end } = await loadPage(page);
  const items = rows.filter((row) => !ids.has(idOf(row)));
  const count = received + rows.length;
  // An empty page is the last one, whatever the service counts.
  const hasMore = 'hasMore' in end ? end.hasMore : rows.length > 0 && count < end.total;
  const next = { page: page + 1, received: count, ids: new Set([...ids, ...items.map(idOf)]) };
  return { items, next: hasMore ? next : undefined };
}

/** The pages that came for each question. They are kept in the cache of all replies, and are cleared with it. */
export function useKeptPages<Row>() {
  const { cache } = useSWRConfig();
  const get = (question: string): Pages<Row, Place> | undefined => cache.get(`pages ${question}`)?.data;
  const set = (question: string, data: Pages<Row, Place>) => void cache.set(`pages ${question}`, { data });

  /** The first page, which may be on its way already. */
  const takeFirst = (question: string, paged: PagedRows<Row>) =>
    takeOrAsk(cache, question, () => loadRows(paged), paged.keepFor);

  /** Asks for a first page before its list is there. */
  const preload = async (question: string, paged: PagedRows<Row>) => {
    const time = Date.now();
    const page = await askEarly(cache, question, loadRows(paged));
    if (page && takeEarly(cache, question)) set(question, { ...page, time });
  };

  return { get, set, takeFirst, preload };
}
