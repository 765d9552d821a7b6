/** @jest-environment node */
import { execFile, spawnSync } from 'node:child_process';
import {
  cpSync,
  existsSync,
  mkdirSync,
  mkdtempSync,
  readFileSync,
  rmSync,
  symlinkSync,
  writeFileSync,
} from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join, resolve } from 'node:path';
import { promisify } from 'node:util';

const run = promisify(execFile);

const folder = mkdtempSync(join(tmpdir(), 'ovalix-phones-'));

/** Makes the projects of both phones in a folder of their own, with everything that can be set up. */
beforeAll(async () => {
  for (const name of ['package.json', 'app.config.ts', 'react-native.config.js'])
    if (existsSync(name)) cpSync(name, join(folder, name));
  // The pictures that were made for the last projects are taken again.
  mkdirSync('.expo', { recursive: true });
  for (const name of ['assets', 'node_modules', '.expo']) symlinkSync(resolve(name), join(folder, name));
  writeFileSync(join(folder, 'ios.plist'), '<plist version="1.0"><dict/></plist>');
  writeFileSync(join(folder, 'android.json'), '{}');
  const settings = {
    OVALIX_FIREBASE_IOS: 'ios.plist',
    OVALIX_FIREBASE_ANDROID: 'android.json',
    OVALIX_GOOGLE_IOS_CLIENT_ID: '12-ab.apps.googleusercontent.com',
  };
  const env = { ...process.env, ...settings, CI: '1', EXPO_OFFLINE: '1' };
  await run('npx', ['expo', 'prebuild', '--no-install'], { cwd: folder, env });
}, 120_000);

afterAll(() => rmSync(folder, { recursive: true }));

type Linked = {
  root: string;
  platforms: { ios?: { scriptPhases?: { name: string; path: string }[] } };
};

test('no step of a package ends a build for iPhones', async () => {
  const list = ['expo-modules-autolinking', 'react-native-config', '--json', '--platform', 'ios'];
  const { stdout } = await run('npx', list, { cwd: folder, maxBuffer: 1e8 });
  const linked: Linked[] = Object.values(JSON.parse(stdout).dependencies);
  const steps = linked.flatMap(({ root, platforms }) =>
    (platforms.ios?.scriptPhases ?? []).map(({ path }) => join(root, path)),
  );

  // This tool comes with Firebase's code, and fails unless it is shown the file of the project.
  const tool = join(folder, 'SourcePackages/checkouts/firebase-ios-sdk/Crashlytics/upload-symbols');
  mkdirSync(dirname(tool), { recursive: true });
  writeFileSync(tool, '#!/bin/sh\ntest -f "$2"\n', { mode: 0o755 });
  const env = { ...process.env, BUILD_DIR: join(folder, 'Build/Products'), TARGET_NAME: 'Ovalix' };
  const endsBuild = (step: string) =>
    // With Firebase's file, and without it.
    [join(folder, 'ios'), join(folder, 'Build')].some(
      (project) => spawnSync('bash', [step], { env: { ...env, PROJECT_DIR: project } }).status !== 0,
    );
  expect(steps).not.toEqual([]);
  expect(steps.filter(endsBuild)).toEqual([]);
});

test("Google comes back to the app by the name of the iPhone's client", () => {
  const about = readFileSync(join(folder, 'ios/Ovalix/Info.plist'), 'utf8');
  expect(about).toContain('<string>com.googleusercontent.apps.12-ab</string>');
});

function readConfig(settings: Record<string, string>): unknown {
  const { env } = process;
  process.env = { ...env, ...settings };
  try {
    jest.resetModules();
    return jest.requireActual('../app.config').default;
  } finally {
    process.env = env;
  }
}

test('an empty setting is none, and Firebase needs a file for each phone', () => {
  const names = readFileSync('app.config.ts', 'utf8').match(/OVALIX_\w+/g) ?? [];
  expect(readConfig(Object.fromEntries(names.map((name) => [name, ''])))).toEqual(readConfig({}));
  expect(() => readConfig({ OVALIX_FIREBASE_IOS: 'a' })).toThrow('OVALIX_FIREBASE_ANDROID is missing');
  expect(() => readConfig({ OVALIX_FIREBASE_ANDROID: 'a' })).toThrow('OVALIX_FIREBASE_IOS is missing');
});

test('a release that looks for its service on the phone itself warns', () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  process.argv.push('export:embed');
  const countWarnings = (address: string) => {
    readConfig({ NODE_ENV: 'production', OVALIX_API_URL: address });
    return warn.mock.calls.splice(0).length;
  };
  expect(['', 'http://localhost:8080/api', 'https://api.example.com'].map(countWarnings)).toEqual([1, 1, 0]);
});
