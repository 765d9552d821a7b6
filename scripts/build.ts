import { spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import {
  existsSync,
  mkdirSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  renameSync,
  rmSync,
  statSync,
  writeFileSync,
} from 'node:fs';
import { basename, dirname, join, relative } from 'node:path';

import { prepareScripts } from './prepareScripts';

const WEB_DIR = 'dist/web';
const PAGE = 'index.html';
const SETTINGS = 'app.config.ts';
const SOURCES = [
  'src',
  'assets',
  'public',
  'index.ts',
  SETTINGS,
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

/** Changes whenever a source file or a setting that the app takes in does. */
function describeSources(): string {
  const hash = createHash('sha256');
  // The build also reads settings from them.
  const environments = readdirSync('.').filter((name) => name.startsWith('.env'));
  for (const file of [...SOURCES, ...environments].flatMap(listFiles).sort())
    hash.update(file).update(readFileSync(file));
  for (const name of new Set(readFileSync(SETTINGS, 'utf8').match(/OVALIX_\w+/g)))
    hash.update(`${name}=${process.env[name]?.trim() ?? ''}`);
  return hash.digest('hex');
}

/** The sources of the last build, and its files. */
type Stamp = { sources?: string; files: string[] };

const STAMP = join(WEB_DIR, '.build.json');
const readStamp = (): Stamp => (existsSync(STAMP) ? JSON.parse(readFileSync(STAMP, 'utf8')) : { files: [] });

/** Builds the app for the browser unless the last build is of the same sources; false when the build failed. */
export function buildWeb(): boolean {
  const sources = describeSources();
  if (readStamp().sources === sources) return true;

  const folder = newFolder();
  try {
    const { status } = spawnSync('npx', ['expo', 'export', '-p', 'web', '--output-dir', folder], {
      stdio: ['ignore', 'ignore', 'inherit'],
      shell: process.platform === 'win32',
    });
    if (status !== 0) return false;
    prepareScripts(folder);
    replaceBuild(folder, sources);
    return true;
  } finally {
    rmSync(folder, { recursive: true, force: true });
  }
}

/** Each build has a folder of its own, and clears away what others left that were interrupted long ago. */
function newFolder() {
  const parent = dirname(WEB_DIR);
  mkdirSync(parent, { recursive: true });
  for (const name of readdirSync(parent).filter((one) => one.startsWith(`${basename(WEB_DIR)}-`))) {
    const path = join(parent, name);
    if (statSync(path).mtimeMs < Date.now() - HOUR) rmSync(path, { recursive: true });
  }
  return mkdtempSync(`${WEB_DIR}-`);
}

const HOUR = 60 * 60 * 1000;

/** Puts a finished build in the place of the last one while people use that. */
function replaceBuild(folder: string, sources: string) {
  const last = readStamp();
  rmSync(STAMP, { force: true });
  const files = listFiles(folder).map((file) => relative(folder, file));
  // The page comes last, when all that it asks for is there.
  for (const file of [...files.filter((name) => name !== PAGE), PAGE]) {
    mkdirSync(dirname(join(WEB_DIR, file)), { recursive: true });
    renameSync(join(folder, file), join(WEB_DIR, file));
  }
  // Open pages go on asking for their own scripts.
  const used = new Set([...files, ...last.files].map((file) => join(WEB_DIR, file)));
  for (const file of listFiles(WEB_DIR)) if (!used.has(file)) rmSync(file);
  writeFileSync(STAMP, JSON.stringify({ sources, files }));
}
