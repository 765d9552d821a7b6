import { useState } from 'react';

import { DedupingIntervals } from '@/core/constants';
import type { CrowdsaleStatus } from '@/core/enums';
import type { TPage, TSaleName } from '@/core/records';
import { holdsText } from '@/core/search';
import type { LoadedRows } from '@/hooks/loaded';
import { useLoaded } from '@/hooks/useLoaded';
import { usePages } from '@/hooks/usePages';

export interface NamedSales<Sale> {
  /** Tells this kind of sales from the others when their replies are kept. */
  kind: string;
  /** All projects of a status. */
  loadNames: (type: CrowdsaleStatus) => Promise<TSaleName[]>;
  /** Some of their sales; with `coins` only those of these projects. */
  loadPage: (query: {
    skip: number;
    limit: number;
    type: CrowdsaleStatus;
    coins?: string[];
  }) => Promise<TPage<Sale>>;
  idOf: (sale: Sale) => string;
}

const PAGE_SIZE = 50;

/** The sales of one status, page by page. All names are loaded, so that a search finds projects while typing. */
export function useSalesByName<Sale>(
  status: CrowdsaleStatus,
  { kind, loadNames, loadPage, idOf }: NamedSales<Sale>,
) {
  const [text, setText] = useState('');
  const isSearching = text.trim() !== '';
  const names = useLoaded([kind, 'names', status], () => loadNames(status), {
    keepFor: DedupingIntervals.EXTRA_LONG,
  });
  const coins = isSearching && names.data ? findProjects(names.data, text) : undefined;

  const pages = usePages([kind, status, coins], {
    loadPage: async (page) => {
      if (coins && !coins.length) return { rows: [], total: 0 };
      const query = { skip: page * PAGE_SIZE, limit: PAGE_SIZE, type: status };
      const { data, total } = await loadPage(coins ? { ...query, coins } : query);
      return { rows: data, total };
    },
    idOf,
    // Some show a return, which changes with the price.
    keepFor: DedupingIntervals.SHORT,
  });

  const search = (typed: string) => {
    if (names.isFailed && !isSearching) names.refresh();
    setText(typed);
  };
  // Rows that nobody looks for must not be taken for what a search found.
  const isHelpless = isSearching && !names.data;
  const sales: LoadedRows<Sale> = isHelpless ? { ...names, data: undefined } : pages;
  return { text, search, sales };
}

/** The keys of the projects whose name or key holds the text. */
const findProjects = (names: readonly TSaleName[], text: string) =>
  names.flatMap(({ key, name }) => (holdsText(text, key, name) ? key : []));
