/** @jest-environment node */
import { execFile } from 'node:child_process';
import {
  cpSync,
  existsSync,
  mkdirSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  rmSync,
  symlinkSync,
  writeFileSync,
} from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { promisify } from 'node:util';

import { dependencies } from '../package.json';

const run = promisify(execFile);

/** Makes the projects of both phones in a folder of their own. */
async function makeProjects(settings: Record<string, string>) {
  const folder = mkdtempSync(join(tmpdir(), 'ovalix-phones-'));
  for (const name of ['package.json', 'app.config.ts', 'react-native.config.js'])
    cpSync(name, join(folder, name));
  // The pictures that were made for the last projects are taken again.
  mkdirSync('.expo', { recursive: true });
  for (const name of ['assets', 'node_modules', '.expo']) symlinkSync(resolve(name), join(folder, name));
  writeFileSync(join(folder, 'ios.plist'), '<plist version="1.0"><dict/></plist>');
  writeFileSync(join(folder, 'android.json'), '{}');
  const env = { ...process.env, ...settings, CI: '1', EXPO_OFFLINE: '1' };
  await run('npx', ['expo', 'prebuild', '--no-install'], { cwd: folder, env });
  return folder;
}

let bare: string;
let full: string;

beforeAll(async () => {
  bare = await makeProjects({});
  full = await makeProjects({
    OVALIX_FIREBASE_IOS: 'ios.plist',
    OVALIX_FIREBASE_ANDROID: 'android.json',
    OVALIX_GOOGLE_IOS_CLIENT_ID: '12-ab.apps.googleusercontent.com',
  });
}, 240_000);

afterAll(() => [bare, full].forEach((folder) => rmSync(folder, { recursive: true })));

const readIos = (folder: string, name: string) => readFileSync(join(folder, 'ios', name), 'utf8');

test("Firebase and Google's sign-in both come from CocoaPods, linked statically", () => {
  const pods = Object.keys(dependencies)
    .filter((name) => /firebase|google-signin/.test(name))
    .flatMap((name) => readdirSync(join('node_modules', name)))
    .flatMap((name) => name.match(/(.+)\.podspec$/)?.[1] ?? []);
  for (const folder of [bare, full]) {
    const [settings] = readIos(folder, 'Podfile').split('\ntarget ');
    expect(settings).toContain('$RNFirebaseDisableSPM = true');
    expect(settings).not.toContain("$RNGoogleSigninDependencyManager = 'spm'");
    const properties = JSON.parse(readIos(folder, 'Podfile.properties.json'));
    expect(properties['ios.useFrameworks']).toBe('static');
    expect(JSON.parse(properties['ios.forceStaticLinking']).sort()).toEqual(pods.sort());
  }
  // Later versions of Firebase don't come to CocoaPods.
  const firebase = JSON.parse(readFileSync('node_modules/@react-native-firebase/app/package.json', 'utf8'));
  expect(parseInt(firebase.sdkVersions.ios.firebase)).toBeLessThan(13);
});

type Resolved = { modules: { packageName: string }[]; configuration?: { buildFromSource?: string[] } };

test('what comes precompiled without its privacy manifest is built from source for iPhones', async () => {
  const list = ['expo-modules-autolinking', 'resolve', '--json', '--platform', 'apple'];
  const { stdout } = await run('npx', list, { cwd: bare, maxBuffer: 1e8 });
  const { modules, configuration }: Resolved = JSON.parse(stdout);
  const incomplete = modules
    .map(({ packageName }) => packageName)
    .filter((name) =>
      ['prebuilds', 'ios/PrivacyInfo.xcprivacy'].every((path) =>
        existsSync(join('node_modules', name, path)),
      ),
    );
  // The manifest of the library behind `expo-image` comes with that library's source only.
  expect(configuration?.buildFromSource?.sort()).toEqual([...incomplete, 'expo-image'].sort());
}, 120_000);

type Linked = { platforms: { ios?: { scriptPhases?: { name: string }[] } } };

/** The steps that packages add to the build for iPhones, listed like `pod install` does, without the app's settings. */
async function listSteps(folder: string) {
  const list = ['expo-modules-autolinking', 'react-native-config', '--json', '--platform', 'ios'];
  const { stdout } = await run('npx', list, { cwd: join(folder, 'ios'), maxBuffer: 1e8 });
  const linked: Linked[] = Object.values(JSON.parse(stdout).dependencies);
  return linked.flatMap(({ platforms }) => platforms.ios?.scriptPhases ?? []).map(({ name }) => name);
}

test('a build uploads the symbols for crash reports only if the app has Firebase', async () => {
  const step = '[RNFB] Crashlytics Configuration';
  expect(await listSteps(full)).toContain(step);
  expect(await listSteps(bare)).not.toContain(step);
}, 120_000);

test("Google comes back to the app by the name of the iPhone's client", () => {
  expect(readIos(full, 'Ovalix/Info.plist')).toContain('<string>com.googleusercontent.apps.12-ab</string>');
});

function readConfig(settings: Record<string, string>): object {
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
  const empty = Object.fromEntries(names.map((name) => [name, '']));
  // `mods` holds functions, which are new each time.
  expect(readConfig(empty)).toEqual({ ...readConfig({}), mods: expect.anything() });
  expect(() => readConfig({ OVALIX_FIREBASE_IOS: 'a' })).toThrow('OVALIX_FIREBASE_ANDROID is missing');
  expect(() => readConfig({ OVALIX_FIREBASE_ANDROID: 'a' })).toThrow('OVALIX_FIREBASE_IOS is missing');
});

test('a release warns of each address that leads to the phone itself', () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  process.argv.push('export:embed');
  const names = ['OVALIX_API_URL', 'OVALIX_SITE_URL', 'OVALIX_CAPTCHA_SCRIPT_URL'];
  const listWarnings = (address: string) => {
    readConfig({ NODE_ENV: 'production', ...Object.fromEntries(names.map((name) => [name, address])) });
    return warn.mock.calls.splice(0).map(([text]) => String(text).match(/OVALIX_\w+/)?.[0]);
  };
  expect(listWarnings('')).toEqual(names);
  expect(listWarnings('http://localhost:8080/api')).toEqual(names);
  expect(listWarnings('https://api.example.com')).toEqual([]);
});
