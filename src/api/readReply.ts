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

/** Fields in which null says something. */
const MEANT_AS_NULL = new Set([
  'author', // The text is an article, whose author is unknown.
  'cost', // The activity has no task to pay for.
  'cursorId', // The list has ended.
  'decimals', // A wallet can take the token.
  'isSpamWallet', // Nobody has checked the wallet yet.
  'quoteCurrencyKey', // The coins were moved, not traded.
  'quoteQuantity',
  'readingTimeMinutes', // The news is on another site.
  'relatedTransaction', // The transaction stands alone.
  'value1', // That kind of alert has no such value.
  'value2',
]);

/**
 * Takes the fields away that the service sends as null because it doesn't know them. In a list null keeps its place: a
 * chart has a point for each date. Thousands of records come at once, so none is copied.
 */
export function leaveOutNulls<Part>(part: Part): Part {
  if (Array.isArray(part)) part.forEach(leaveOutNulls);
  else if (isObject(part))
    for (const key in part) {
      const value = part[key];
      if (value !== null) leaveOutNulls(value);
      else if (!MEANT_AS_NULL.has(key)) Reflect.deleteProperty(part, key);
    }
  return part;
}

const isObject = (value: unknown): value is object => typeof value === 'object' && value !== null;
