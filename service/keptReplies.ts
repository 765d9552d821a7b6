import type { Context } from 'hono';

import { market } from './data/live';
import { MINUTE } from './data/prices';
import { ownAddress } from './pictures';

const kept = new Map<string, { time: number; json: Uint8Array<ArrayBuffer> }>();
const encoder = new TextEncoder();

/** A long list that everybody asks for: written once and sent again until it is `minutes` old. */
export function keptReply(c: Context, name: string, minutes: number, make: () => unknown) {
  const id = `${ownAddress()} ${name}`;
  const now = market().time;
  let reply = kept.get(id);
  if (!reply || now >= reply.time + minutes * MINUTE) {
    reply = { time: now, json: encoder.encode(JSON.stringify(make())) };
    kept.set(id, reply);
  }
  return c.body(reply.json, 200, { 'content-type': 'application/json' });
}
