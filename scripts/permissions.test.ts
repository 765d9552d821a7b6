import { execFileSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';

import { dependencies } from '../package.json';

type Permission = { $: { 'android:name': string; 'tools:node'?: 'remove' } };

/** The phone projects as a build makes them out of the configuration. */
const { ios, android } = JSON.parse(
  execFileSync('npx', ['expo', 'config', '--type', 'introspect', '--json'], { encoding: 'utf8' }),
)._internal.modResults;

test('Android asks for nothing that the app does without', () => {
  const own: Permission[] = android.manifest.manifest['uses-permission'];
  const [blocked, wanted] = [true, false].map((isBlocked) =>
    own.filter(({ $ }) => ($['tools:node'] === 'remove') === isBlocked).map(({ $ }) => $['android:name']),
  );
  const brought = Object.keys(dependencies)
    .map((name) => `node_modules/${name}/android/src/main/AndroidManifest.xml`)
    .filter((path) => existsSync(path))
    .flatMap((path) => [
      ...readFileSync(path, 'utf8').matchAll(/<uses-permission[^>]*android:name="([^"]+)"/g),
    ])
    .map(([, name]) => name);

  const asked = new Set([...wanted!, ...brought].filter((name) => !blocked!.includes(name!)));
  expect([...asked].map((name) => name?.replace('android.permission.', '')).sort()).toEqual([
    'ACCESS_NETWORK_STATE',
    'ACCESS_WIFI_STATE',
    'CAMERA',
    'INTERNET',
    'MODIFY_AUDIO_SETTINGS',
    'POST_NOTIFICATIONS',
    'RECEIVE_BOOT_COMPLETED',
    'VIBRATE',
    'WAKE_LOCK',
  ]);
});

test('iOS says why it asks: without a reason the system ends the app', () => {
  expect(ios.infoPlist).toMatchObject({
    NSUserTrackingUsageDescription: expect.stringMatching(/\w/),
    NSCameraUsageDescription: expect.stringMatching(/\w/),
  });
});
