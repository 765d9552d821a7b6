import { spawn } from 'node:child_process';

import { buildWeb } from './build';

type Outcome = { name: string; passed: boolean; seconds: number };

/** Runs one check; its output stays quiet unless it fails or says what it counted. */
function check(name: string, command: string, args: string[]): Promise<Outcome> {
  const start = Date.now();
  return new Promise((resolve) => {
    const child = spawn(command, args, {
      shell: process.platform === 'win32',
      env: { ...process.env, FORCE_COLOR: '0' },
    });
    const output: Buffer[] = [];
    child.stdout.on('data', (data: Buffer) => output.push(data));
    child.stderr.on('data', (data: Buffer) => output.push(data));
    child.on('close', (code) => {
      const outcome = { name, passed: code === 0, seconds: Math.round((Date.now() - start) / 1000) };
      const text = Buffer.concat(output).toString();
      if (!outcome.passed) console.log(`\n${text.trimEnd()}\n`);
      const counts = text.match(/^(Tests:\s+.*|\s*\d+ passed.*)$/m)?.[0].trim();
      console.log(
        `${outcome.passed ? '✓' : '✗'} ${name}, ${outcome.seconds} s${counts ? ` (${counts})` : ''}`,
      );
      resolve(outcome);
    });
  });
}

const npx = (name: string, ...args: string[]) => check(name, 'npx', args);
const bundle = (platform: string) =>
  npx(`${platform} bundle`, 'expo', 'export', '-p', platform, '--output-dir', `dist/${platform}`);

async function runAll(): Promise<Outcome[]> {
  console.log('› Types, lint, unit tests, and every screen as on Android and iOS');
  const outcomes = await Promise.all([
    npx('types', 'tsc', '--noEmit'),
    npx('lint', 'eslint', '.', '--max-warnings=0'),
    npx('unit tests', 'jest', '--maxWorkers=5'),
    npx('phones', 'jest', '--config', 'phones/jest.config.js', '--maxWorkers=2'),
  ]);

  console.log('› The built app in the browser, then the phone bundles');
  const start = Date.now();
  const passed = buildWeb();
  outcomes.push({ name: 'web build', passed, seconds: Math.round((Date.now() - start) / 1000) });
  // A bundler takes every core, so the phones wait until the browser is done.
  if (passed) outcomes.push(await npx('browser tests', 'playwright', 'test'));
  outcomes.push(await bundle('android'));
  outcomes.push(await bundle('ios'));
  return outcomes;
}

runAll().then((outcomes) => {
  const failed = outcomes.filter((outcome) => !outcome.passed);
  console.log(
    `\nPassed: ${outcomes
      .filter(({ passed }) => passed)
      .map(({ name }) => name)
      .join(', ')}`,
  );
  if (failed.length) console.log(`Failed: ${failed.map(({ name }) => name).join(', ')}`);
  console.log(`${outcomes.length - failed.length} passed, ${failed.length} failed`);
  process.exit(failed.length ? 1 : 0);
});
