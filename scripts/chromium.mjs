import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { createRequire } from 'node:module';
import { delimiter, join, resolve } from 'node:path';

// The headless shell comes first: it draws the same page with half the work.
const NAMES = [
  'chromium-headless-shell',
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
];

/** Where the browser test tool keeps the browser that it installs itself. */
function installedByTestTool() {
  const require = createRequire(resolve('package.json'));
  return require('playwright-core').chromium.executablePath();
}

/**
 * The first Chromium that starts: the one named in CHROMIUM_PATH, then those on PATH, then the test tool's own.
 * @returns {string | undefined}
 */
export function findChromium() {
  const folders = (process.env.PATH ?? '').split(delimiter);
  const onPath = NAMES.flatMap((name) => folders.map((folder) => join(folder, name)));
  const candidates = [process.env.CHROMIUM_PATH, ...onPath, installedByTestTool()];
  return candidates.find(
    (file) => file && existsSync(file) && spawnSync(file, ['--version'], { stdio: 'ignore' }).status === 0,
  );
}
