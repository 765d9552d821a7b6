import type { AddressInfo } from 'node:net';

import { serve } from '@hono/node-server';
import type { Hono } from 'hono';

/** Starts the service; port 0 takes a free one. Fails when the port is taken. */
export function listen(app: Hono, port: number) {
  return new Promise<{ url: string; close: () => Promise<void> }>((resolve, reject) => {
    const server = serve({ fetch: app.fetch, port }, ({ port: taken }: AddressInfo) =>
      resolve({
        url: `http://localhost:${taken}`,
        close: () => new Promise((closed) => server.close(() => closed())),
      }),
    );
    server.on('error', reject);
  });
}
