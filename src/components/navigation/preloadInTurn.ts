import { quietly } from '@/core/quietly';
import { whenCalm } from '@/platform/calm';

/** Loads the code of screens one after the other while nothing moves, so that it is there at the first tap. */
export const preloadInTurn = (preloads: (() => Promise<unknown>)[]) =>
  quietly(async () => {
    for (const preload of preloads) {
      await whenCalm();
      await preload();
    }
  });
