import type { Cache } from 'swr';

import { isOld } from './isOld';
import { isOutOfPatience } from './secondTry';

type Asked<Reply> = { reply: Promise<Reply | undefined>; time: number };

// Early requests are kept in the cache of all replies, and are cleared with it.
const keyOf = (question: string) => `early ${question}`;

/** Prefetches: keeps a request of the app's start for the screen that will show its reply. Undefined when it fails. */
export function askEarly<Reply>(cache: Cache, question: string, request: Promise<Reply>) {
  const reply = request.catch(() => undefined);
  cache.set(keyOf(question), { data: { reply, time: Date.now() } });
  return reply;
}

/** Gives the reply of an early request to the first screen that wants it, unless it has become too old. */
export function takeEarly<Reply>(cache: Cache, question: string, keepFor?: number) {
  const asked: Asked<Reply> | undefined = cache.get(keyOf(question))?.data;
  cache.delete(keyOf(question));
  return asked && !isOld(asked.time, keepFor) ? asked.reply : undefined;
}

/** Takes over an early request. If there was none, or it failed, the screen sends its own. */
export async function takeOrAsk<Reply>(
  cache: Cache,
  question: string,
  ask: () => Promise<Reply>,
  keepFor?: number,
) {
  const early = takeEarly<Reply>(cache, question, keepFor);
  if (early) {
    const start = Date.now();
    const reply = await early;
    if (reply) return reply;
    if (isOutOfPatience(start)) throw new Error('The early request has failed after a long wait');
  }
  return ask();
}
