import { useDeferredValue } from 'react';

/** Of a list longer than the screen: first what is in sight; all of it a moment later, without blocking touches. */
export const useFirstFew = <Item>(items: readonly Item[], few: number) =>
  items.slice(0, useDeferredValue(Infinity, few));
