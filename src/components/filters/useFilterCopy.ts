import { useRef, useState } from 'react';

import { useOnLeave } from '@/hooks/useOnLeave';

/**
 * A form's own copy of a filter. The screens that the form opens report into it, and it is handed over when the form is
 * left. Without a change that is the initial object itself, so that a comparison finds none.
 */
export function useFilterCopy<Filter extends object>(initial: Filter, commit: (filter: Filter) => void) {
  const [opened] = useState(initial);
  const [filter, setFilter] = useState(initial);
  // A screen above may report while it is removed together with the form, when state can't change any more.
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

  useOnLeave(() => commit(holdTheSame(latest.current, opened) ? opened : latest.current));
  return { filter, update, set };
}

/** Whether two filters hold the same. An end that is undefined is the same as none. */
const holdTheSame = (one: object, other: object) => JSON.stringify(one) === JSON.stringify(other);
