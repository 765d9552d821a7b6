import type { Context } from 'hono';

import { market } from './data/live';
import { MINUTE } from './data/prices';
import { ownAddress } from './pictures';

type KeptReply = { time: number; address: string; json: Uint8Array<ArrayBuffer> };

const kept = new Map<string, KeptReply>();
const encoder = new TextEncoder();

/** A long list that everybody asks for: written once and sent again until it is `minutes` old. */
export function keptReply(c: Context, name: string, minutes: number, make: () => unknown) {
  // The pictures in it have this address. One reply a name is kept, since callers can make up addresses.
  const address = ownAddress();
  const now = market().time;
  let reply = kept.get(name);
  if (reply?.address !== address || now >= reply.time + minutes * MINUTE) {
    reply = { time: now, address, json: encoder.encode(JSON.stringify(make())) };
    kept.set(name, reply);
  }
  return c.body(reply.json, 200, { 'content-type': 'application/json' });
}
