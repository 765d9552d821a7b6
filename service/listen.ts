import { type AddressInfo, isIP } from 'node:net';

import { serve } from '@hono/node-server';
import type { Hono } from 'hono';

/** In bytes. An address may hold every key of a list that a search found. */
const LONGEST_HEAD = 500_000;

/** In milliseconds. A busy machine comes back late to a connection, and must not find it closed. */
const LONGEST_REST = 60_000;

const isThisMachine = (hostname: string) => /^(localhost|127\..*|::1)$/.test(hostname);

/** A web site can point a name of its own at this machine, and its visitors' browsers would let it read all this. */
const isPlainAddress = (url: string) => {
  const { hostname } = new URL(url);
  return hostname === 'localhost' || isIP(hostname.replace(/[[\]]/g, '')) > 0;
};

const strangeName = () => Response.json({ statusCode: 421, message: 'Call me localhost' }, { status: 421 });

/** The address at which this machine reaches the service: `localhost`, unless it listens on a special address only. */
const urlOf = ({ address, port }: AddressInfo) => {
  const isLocalhost = /^(127\.0\.0\.1|0\.0\.0\.0|::)$/.test(address);
  return `http://${isLocalhost ? 'localhost' : isIP(address) === 6 ? `[${address}]` : address}:${port}`;
};

/**
 * Starts the service; port 0 takes a free one. Fails when the port is taken. Here anybody can sign in as anybody, so
 * it listens on this machine only unless another address is named.
 */
export function listen(app: Hono, port: number, hostname = '127.0.0.1') {
  return new Promise<{ url: string; close: () => Promise<void> }>((resolve, reject) => {
    const serverOptions = { maxHeaderSize: LONGEST_HEAD, keepAliveTimeout: LONGEST_REST };
    const fetch: typeof app.fetch = (request, ...rest) =>
      isThisMachine(hostname) && !isPlainAddress(request.url) ? strangeName() : app.fetch(request, ...rest);
    const server = serve({ fetch, port, hostname, serverOptions }, (place: AddressInfo) =>
      resolve({
        url: urlOf(place),
        close: () =>
          new Promise((closed) => {
            server.close(() => closed());
            // A connection that is still answering would otherwise stay open afterwards, for as long as any other.
            if ('closeAllConnections' in server) server.closeAllConnections();
          }),
      }),
    );
    server.on('error', reject);
  });
}
