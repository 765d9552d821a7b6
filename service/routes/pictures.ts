import { readFile } from 'node:fs/promises';
import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';

import { Hono } from 'hono';

import { market } from '../data/live';
import { seedOf } from '../data/random';

const icons = join(
  dirname(createRequire(__filename).resolve('cryptocurrency-icons/package.json')),
  'svg/color',
);

/** Letters on a disc, in a colour that belongs to the name. */
function monogram(name: string, letters: string) {
  const hue = seedOf(name) % 360;
  const text = letters.replace(/[^\p{L}\p{N}]/gu, '').slice(0, 3) || '?';
  return `<svg xmlns="http://www.w3.org/2000/svg" width="60" height="60" viewBox="0 0 60 60"><circle cx="30" cy="30" r="30" fill="hsl(${hue} 58% 46%)"/><text x="30" y="31" fill="#fff" font-family="Inter,Arial,sans-serif" font-weight="600" font-size="${text.length > 2 ? 18 : 24}" text-anchor="middle" dominant-baseline="central">${text}</text></svg>`;
}

export const pictureRoutes = new Hono().get('/coins/:file{.+\\.svg}', async (c) => {
  const key = c.req.param('file').slice(0, -'.svg'.length);
  const symbol = market().coin(key)?.symbol ?? key;
  const known = /^[\w$]+$/.test(symbol)
    ? await readFile(join(icons, `${symbol.toLowerCase()}.svg`), 'utf8').catch(() => undefined)
    : undefined;
  return c.body(known ?? monogram(key, symbol), 200, {
    'content-type': 'image/svg+xml',
    'cache-control': 'public, max-age=86400',
  });
});
