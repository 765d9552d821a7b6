import { useEffect, useState } from 'react';

import { AsyncStorageKeys } from '@/core/enums';
import { quietly } from '@/core/quietly';
import { storage } from '@/platform/storage';

/** Old stories don't come back, so their marks needn't be kept for ever. */
const MOST_KEPT = 500;

/** The slides that were seen on this device. */
export function useSeenStories() {
  const [seen, setSeen] = useState<number[]>([]);

  useEffect(() => {
    quietly(async () => {
      const stored: unknown = JSON.parse((await storage.getItem(AsyncStorageKeys.STORIES_SEEN)) ?? '[]');
      if (Array.isArray(stored)) setSeen(stored.filter((id) => typeof id === 'number'));
    });
  }, []);

  const mark = (id: number) => {
    if (seen.includes(id)) return;
    const next = [...seen, id].slice(-MOST_KEPT);
    setSeen(next);
    quietly(() => storage.setItem(AsyncStorageKeys.STORIES_SEEN, JSON.stringify(next)));
  };
  return { seen, mark };
}
