import type { Cache } from 'swr';

import { isOld } from './isOld';

type Asked<Reply> = { reply: Promise<Reply | undefined>; time: number };

// They stand among the answers to other requests, and go with them.
const keyOf = (question: string) => `early ${question}`;

/** Keeps a request of the app's start for the screen that will show its reply; undefined when it fails. */
export function askEarly<Reply>(cache: Cache, question: string, request: Promise<Reply>) {
  const reply = request.catch(() => undefined);
  cache.set(keyOf(question), { data: { reply, time: Date.now() } });
  return reply;
}

/** What was asked for early goes to one screen, unless that one opens much later. */
export function takeEarly<Reply>(cache: Cache, question: string, keepFor?: number) {
  const asked: Asked<Reply> | undefined = cache.get(keyOf(question))?.data;
  cache.delete(keyOf(question));
  return asked && !isOld(asked.time, keepFor) ? asked.reply : undefined;
}

/** Takes over a request of the start. Where there is none, or it fails, the screen asks for itself. */
export async function takeOrAsk<Reply>(
  cache: Cache,
  question: string,
  ask: () => Promise<Reply>,
  keepFor?: number,
) {
  const early = takeEarly<Reply>(cache, question, keepFor);
  return (early && (await early)) || ask();
}
