import type { Cache } from 'swr';

import { isOld } from './isOld';

// They stand among the answers to other requests, and go with them.
const keyOf = (question: string) => `early ${question}`;

/** Keeps a request of the app's start for the screen that will show its reply; undefined when it fails. */
export function askEarly<Reply>(cache: Cache, question: string, request: Promise<Reply>) {
  cache.set(keyOf(question), { data: { request, time: Date.now() } });
  return request.catch(() => undefined);
}

/** Whoever takes a request hears how it ends. A screen that opens much later asks for itself. */
export function takeEarly<Reply>(cache: Cache, question: string, keepFor?: number) {
  const asked: { request: Promise<Reply>; time: number } | undefined = cache.get(keyOf(question))?.data;
  cache.delete(keyOf(question));
  return asked && !isOld(asked.time, keepFor) ? asked.request : undefined;
}
