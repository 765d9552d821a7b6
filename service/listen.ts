import type { AddressInfo } from 'node:net';

import { serve } from '@hono/node-server';
import type { Hono } from 'hono';

/** In bytes. An address may hold every key of a list that a search found. */
const LONGEST_HEAD = 500_000;

/** In milliseconds. A busy machine comes back late to a connection, and must not find it closed. */
const LONGEST_REST = 60_000;

/**
 * Starts the service; port 0 takes a free one. Fails when the port is taken. Here anybody can sign in as anybody, so
 * it listens on this machine only unless another address is named.
 */
export function listen(app: Hono, port: number, hostname = '127.0.0.1') {
  return new Promise<{ url: string; close: () => Promise<void> }>((resolve, reject) => {
    const serverOptions = { maxHeaderSize: LONGEST_HEAD, keepAliveTimeout: LONGEST_REST };
    const server = serve(
      { fetch: app.fetch, port, hostname, serverOptions },
      ({ port: taken }: AddressInfo) =>
        resolve({
          url: `http://localhost:${taken}`,
          close: () =>
            new Promise((closed) => {
              server.close(() => closed());
              // One that is still answering would rest as long as any other afterwards.
              if ('closeAllConnections' in server) server.closeAllConnections();
            }),
        }),
    );
    server.on('error', reject);
  });
}
