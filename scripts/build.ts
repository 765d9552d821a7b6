import { spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import { prepareScripts } from './prepareScripts';

const WEB_DIR = 'dist/web';
const STAMP = join(WEB_DIR, '.built-from');
const SOURCES = [
  'src',
  'assets',
  'public',
  'index.ts',
  'app.config.ts',
  'babel.config.js',
  'metro.config.js',
  'scripts/prepareScripts.ts',
  'package-lock.json',
];

const listFiles = (path: string): string[] =>
  !existsSync(path)
    ? []
    : statSync(path).isDirectory()
      ? readdirSync(path).flatMap((name) => listFiles(join(path, name)))
      : [path];

/** Changes whenever a source file or a setting that the build takes in does. */
function describeSources(): string {
  const hash = createHash('sha256');
  for (const file of SOURCES.flatMap(listFiles).sort()) hash.update(file).update(readFileSync(file));
  for (const [name, value] of Object.entries(process.env).sort())
    if (name.startsWith('OVALIX_')) hash.update(`${name}=${value}`);
  return hash.digest('hex');
}

/** Builds the app for the browser unless the last build is of the same sources; false when the build failed. */
export function buildWeb(): boolean {
  const sources = describeSources();
  if (existsSync(STAMP) && readFileSync(STAMP, 'utf8') === sources) return true;

  const { status } = spawnSync('npx', ['expo', 'export', '-p', 'web', '--output-dir', WEB_DIR], {
    stdio: ['ignore', 'ignore', 'inherit'],
    shell: process.platform === 'win32',
  });
  if (status !== 0) return false;
  prepareScripts(WEB_DIR);
  writeFileSync(STAMP, sources);
  return true;
}
