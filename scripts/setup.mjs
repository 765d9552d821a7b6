// Installs what the other commands need. It runs before anything is installed, so it uses Node's own modules only.
import { execFileSync, spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { accessSync, constants, existsSync, mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';

import { findChromium } from './chromium.mjs';

const root = fileURLToPath(new URL('..', import.meta.url));
const say = (text) => console.log(`› ${text}`);

function run(command, args, options = {}) {
  const shell = process.platform === 'win32';
  return spawnSync(command, args, { cwd: root, stdio: 'inherit', shell, ...options }).status === 0;
}

function fail(text) {
  console.error(`✗ ${text}`);
  process.exit(1);
}

function checkNode() {
  const [major, minor] = process.versions.node.split('.').map(Number);
  if (major < 20 || (major === 20 && minor < 19))
    fail(`Ovalix needs Node.js 20.19 or newer; this is ${process.versions.node}.`);
}

/** Without it none of the tools starts, and none says so in plain words. */
function checkTemporaryFolder() {
  try {
    mkdirSync(tmpdir(), { recursive: true });
    accessSync(tmpdir(), constants.W_OK);
  } catch {
    fail(`Nothing can be written to ${tmpdir()}, the folder for temporary files. TMPDIR names another one.`);
  }
}

function installPackages() {
  const lock = createHash('sha256')
    .update(readFileSync(join(root, 'package-lock.json')))
    .digest('hex');
  const stamp = join(root, 'node_modules', '.ovalix-installed');
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === lock) return;

  // Until all is there again nothing counts as installed.
  rmSync(stamp, { force: true });
  say('Installing packages (a minute or two the first time)');
  // After an update only what changed is fetched.
  const command = existsSync(join(root, 'node_modules')) ? 'install' : 'ci';
  if (!run('npm', [command, '--no-audit', '--no-fund', '--loglevel=error']))
    fail('The packages could not be installed. Is there a connection to the npm registry?');
  writeFileSync(stamp, lock);
}

function installChromium() {
  if (findChromium()) return;

  say('Installing Chromium for the browser tests');
  run('npx', ['playwright', 'install', 'chromium'], { timeout: 5 * 60_000 });
  if (findChromium()) return;

  const isRoot = process.getuid?.() === 0;
  if (isRoot && existsSync('/usr/bin/apt-get')) {
    say("That failed; trying the system's packages");
    const env = { ...process.env, DEBIAN_FRONTEND: 'noninteractive' };
    execFileSync('apt-get', ['update', '-qq'], { stdio: 'inherit' });
    const install = (name) =>
      run('apt-get', ['install', '-y', '-qq', name], { env, stdio: ['ignore', 'ignore', 'inherit'] });
    if (!install('chromium-headless-shell')) install('chromium');
  }
  if (!findChromium()) fail('Chromium is missing. Install it, or name its program in CHROMIUM_PATH.');
}

checkNode();
checkTemporaryFolder();
installPackages();
if (process.argv.includes('--browser')) installChromium();
