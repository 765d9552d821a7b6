import { useDeferredValue } from 'react';

/** Of a row that runs out of the screen, what is in sight; all of it a moment later, without holding anything up. */
export const useFirstFew = <Item>(items: readonly Item[], few: number) =>
  items.slice(0, useDeferredValue(Infinity, few));
