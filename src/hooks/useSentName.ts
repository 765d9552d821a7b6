import { useState } from 'react';

/**
 * For forms that name something new. It is in the list before the form is left, also when only the reply was lost, and
 * its name isn't taken by somebody else then. `isOwn` tells it by the name that was sent, and by being empty still.
 */
export function useSentName<Item extends { name: string }>(isEmpty: (item: Item) => boolean) {
  const [sentName, setSentName] = useState<string>();
  return { setSentName, isOwn: (item: Item) => item.name === sentName && isEmpty(item) };
}
