/**
 * The record of a reply, without the fields that the service sends as null because it doesn't know them. A reply
 * that is no record counts as a failed one.
 */
export function readRecord<Reply extends object>(reply: Reply | undefined): Reply {
  if (!isObject(reply)) throw new Error('The reply is no record');
  leaveOutNulls(reply);
  return reply;
}

export function readList<Entry>(reply: Entry[] | undefined): Entry[] {
  if (!Array.isArray(reply)) throw new Error('The reply is no list');
  leaveOutNulls(reply);
  return reply;
}

function leaveOutNulls(part: object) {
  for (const [key, value] of Object.entries(part)) {
    if (value === null) Reflect.deleteProperty(part, key);
    else if (isObject(value)) leaveOutNulls(value);
  }
}

const isObject = (value: unknown): value is object => typeof value === 'object' && value !== null;
