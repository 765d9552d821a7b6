import { readFile } from 'node:fs/promises';
import { extname, join, normalize } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';

import type { Context } from 'hono';
import { getMimeType } from 'hono/utils/mime';

const packers = {
  br: (body: Buffer) => promisify(brotliCompress)(body, { params: { [constants.BROTLI_PARAM_QUALITY]: 6 } }),
  gzip: promisify(gzip),
};

const isPackable = (type: string) => /^text\/|javascript|json|svg|wasm|font\/ttf/.test(type);

/** Metro writes the hash of the content into these names. */
const isHashed = (path: string) => /[.-][0-9a-f]{32}\./.test(path);

/** The path inside the folder; nothing for one that isn't written properly. */
function readPath(path: string) {
  try {
    return normalize(decodeURIComponent(path));
  } catch {
    return undefined;
  }
}

/** Serves the built web app from a folder; each file is compressed once. */
export function serveWebApp(folder: string) {
  const packed = new Map<string, Promise<Buffer>>();

  return async (c: Context) => {
    const path = readPath(c.req.path);
    if (path === undefined) return c.notFound();
    const wanted = extname(path) ? path : '/index.html';
    const body = await readFile(join(folder, wanted)).catch(() => undefined);
    if (!body) {
      return wanted === '/index.html'
        ? c.text('The web app is not built yet. The service itself answers under /api.', 404)
        : c.notFound();
    }
    const type = getMimeType(wanted) ?? 'application/octet-stream';
    const headers: Record<string, string> = {
      'content-type': type,
      'cache-control': isHashed(wanted) ? 'public, max-age=31536000, immutable' : 'no-cache',
    };
    const accepted = c.req.header('accept-encoding') ?? '';
    const encoding = accepted.includes('br') ? 'br' : accepted.includes('gzip') ? 'gzip' : undefined;
    if (!encoding || !isPackable(type) || body.length < 1000)
      return c.body(new Uint8Array(body), 200, headers);

    // The index page keeps its name from build to build; it is small enough to be packed every time.
    const id = `${encoding} ${wanted}`;
    const packing = packed.get(id) ?? packers[encoding](body);
    if (isHashed(wanted)) packed.set(id, packing);
    return c.body(new Uint8Array(await packing), 200, {
      ...headers,
      'content-encoding': encoding,
      vary: 'accept-encoding',
    });
  };
}
