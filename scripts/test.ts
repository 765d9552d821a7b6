import { spawn } from 'node:child_process';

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
      const counts = text.match(/^(Tests:\s+.*|\s*\d+ (flaky|passed).*)$/gm)?.map((line) => line.trim());
      console.log(
        `${outcome.passed ? '✓' : '✗'} ${name}, ${outcome.seconds} s${counts ? ` (${counts.join(', ')})` : ''}`,
      );
      resolve(outcome);
    });
  });
}

const npx = (name: string, ...args: string[]) => check(name, 'npx', args);
const phones = (name: string, part: string) =>
  npx(name, 'jest', '--config', 'phones/jest.config.js', '--maxWorkers=2', '-t', part);

async function runAll(): Promise<Outcome[]> {
  console.log('› Types, lint, format, unit tests, and every screen as on Android and iOS');
  // The screens take longest, since one is drawn after the other: the next step begins without them.
  const screens = phones('phones', 'visiting');
  const outcomes = await Promise.all([
    npx('types', 'tsc', '--noEmit'),
    npx('lint', 'eslint', '.', '--max-warnings=0', '--rule', 'prettier/prettier:off'),
    npx('format', 'prettier', '--check', '.'),
    npx('unit tests', 'jest', '--maxWorkers=5'),
  ]);

  console.log('› The app as a browser and both phones get it, and all else as on phones');
  // They wait more than they work, and find the app translated by the first visits.
  const others = phones('other phone tests', '^(?!visiting)');
  const web = await npx('web build', 'tsx', 'scripts/buildWeb.ts');
  const folder = ['--output-dir', 'dist/phones'];
  outcomes.push(web, await npx('phone bundles', 'expo', 'export', '-p', 'android', '-p', 'ios', ...folder));
  outcomes.push(await screens, await others);

  console.log('› The built app in the browser');
  // Like people, these tests notice when the machine is busy with something else, and try again.
  if (web.passed) outcomes.push(await npx('browser tests', 'playwright', 'test', '--retries=1'));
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
