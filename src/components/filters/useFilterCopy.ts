import { useRef, useState } from 'react';

import { useOnLeave } from '@/hooks/useOnLeave';

/**
 * A form's own copy of a filter. The screens that the form opens report into it, and it is handed over when the
 * form is left.
 */
export function useFilterCopy<Filter extends object>(initial: Filter, commit: (filter: Filter) => void) {
  const [filter, setFilter] = useState(initial);
  // A screen above may report in the moment in which both are removed, when nothing is drawn any more.
  const latest = useRef(initial);

  const update = (change: (latest: Filter) => Filter) => {
    latest.current = change(latest.current);
    setFilter(latest.current);
  };
  /** The handler that replaces one member. */
  const set =
    <Member extends keyof Filter>(member: Member) =>
    (value: Filter[Member]) =>
      update((current) => ({ ...current, [member]: value }));

  useOnLeave(() => commit(latest.current));
  return { filter, update, set };
}
