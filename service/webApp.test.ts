import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { brotliDecompressSync } from 'node:zlib';

import { createApp } from './app';

const folder = mkdtempSync(join(tmpdir(), 'web-app-'));
const script = `entry-${'0123456789abcdef'.repeat(2)}.js`;
const app = createApp(folder);

beforeAll(() => writeFileSync(join(folder, script), 'let a;'.repeat(500)));
afterAll(() => rmSync(folder, { recursive: true }));

const packed = { headers: { 'accept-encoding': 'gzip, br' } };

it('serves the index page for every screen, also after a new build of the same size', async () => {
  for (const build of ['<p>one</p>', '<p>two</p>']) {
    const page = build.repeat(200);
    writeFileSync(join(folder, 'index.html'), page);
    for (const path of ['/', '/coins/bitcoin']) {
      const response = await app.request(path, packed);
      expect(response.headers.get('cache-control')).toBe('no-cache');
      expect(brotliDecompressSync(Buffer.from(await response.arrayBuffer())).toString()).toBe(page);
    }
  }
});

it('lets browsers keep what bears its hash, and has no file outside the folder', async () => {
  const response = await app.request(`/${script}`, packed);
  expect(response.headers.get('cache-control')).toContain('immutable');
  expect(response.headers.get('content-encoding')).toBe('br');
  expect((await response.arrayBuffer()).byteLength).toBeLessThan(200);

  for (const path of ['/missing.js', '/%E0%A4%A.js', '/..%2f..%2f..%2fetc%2fhosts.txt']) {
    expect((await app.request(path)).status).toBe(404);
  }
});
