import { NoReply } from './RequestError';

/** A reply without its list is a failed one; else it would look as if there were nothing. */
export function readList<Item>(reply: Item[] | undefined): Item[] {
  if (!Array.isArray(reply)) throw new NoReply('The reply holds no list');
  return reply;
}

export function readNumber(reply: number | undefined): number {
  if (typeof reply !== 'number') throw new NoReply('The reply holds no number');
  return reply;
}

export function readRecord<Reply extends object>(reply: Reply | undefined): Reply {
  if (!isObject(reply)) throw new NoReply('The reply is no record');
  return reply;
}

/**
 * Fields in which null has a meaning. `decimals`: a wallet can take the token; `cost`: the activity has no task to pay
 * for; `readingTimeMinutes`: the news is on another site; `author`: the text is an article, whose author is unknown;
 * `cursorId`: the list has ended.
 */
const MEANT_AS_NULL = new Set(['decimals', 'cost', 'readingTimeMinutes', 'author', 'cursorId']);

/** Takes the fields away that the service sends as null because it doesn't know them. */
export function leaveOutNulls<Reply extends object>(reply: Reply): Reply {
  for (const [key, value] of Object.entries(reply)) {
    if (value === null && !MEANT_AS_NULL.has(key)) Reflect.deleteProperty(reply, key);
    else if (isObject(value)) leaveOutNulls(value);
  }
  return reply;
}

const isObject = (value: unknown): value is object => typeof value === 'object' && value !== null;
