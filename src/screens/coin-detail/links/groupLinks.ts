import { CONST_LINKS_TYPES } from '@/core/constants';
import type { TLink } from '@/core/records';

const groups = ['source', 'explorers', 'community', 'news'] as const;

/** The links by the groups of the catalogue, without the groups that have none. */
export function groupLinks(links: readonly TLink[] = []) {
  return groups
    .map((group) => ({
      group,
      rows: CONST_LINKS_TYPES[group].flatMap(({ id, icon }) =>
        links
          .filter(({ type }) => type === id)
          .map(({ value }) => ({ url: value, icon, text: writeAddress(value) })),
      ),
    }))
    .filter(({ rows }) => rows.length > 0);
}

const writeAddress = (url: string) => url.replace('https://', '').replace('http://', '').replace(/\/$/, '');
