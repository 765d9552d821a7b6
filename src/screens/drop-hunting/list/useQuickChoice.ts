import { useState } from 'react';

/**
 * A choice among what the stored filter allows, or among everything when the filter has no list. When the list changes,
 * the choice stays only if it is in it.
 */
export function useQuickChoice<Key extends string>(stored: readonly Key[] = []) {
  const [chosen, setChosen] = useState<Key>();
  const list = stored.join();
  const [followed, setFollowed] = useState(list);

  if (list !== followed) {
    setFollowed(list);
    if (chosen !== undefined && !stored.includes(chosen)) setChosen(undefined);
  }

  /** The same once more takes the choice back. */
  const choose = (key: Key) => setChosen((current) => (current === key ? undefined : key));
  const isOffered = (key: Key) => !stored.length || stored.includes(key);
  return { chosen, choose, isOffered };
}
