import { useState } from 'react';

/**
 * One of what the stored filter allows, or of everything when it has no list. Another list keeps the choice only if
 * it holds it.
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
