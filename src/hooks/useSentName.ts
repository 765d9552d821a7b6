import { useState } from 'react';

/**
 * For forms that make something with a name. It may be in the list while the form is still open, even if the reply was
 * lost, and must not make its own name count as taken. `isOwn` recognises it: it has the name that was sent, and is
 * still empty.
 */
export function useSentName<Item extends { name: string }>(isEmpty: (item: Item) => boolean) {
  const [sentName, setSentName] = useState<string>();
  return { setSentName, isOwn: (item: Item) => item.name === sentName && isEmpty(item) };
}
