import { execFileSync } from 'node:child_process';
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

import { dependencies } from '../package.json';

type Permission = { $: { 'android:name': string; 'tools:node'?: 'remove' } };

/** The configuration, and the phone projects as a build makes them out of it. */
const { locales, _internal } = JSON.parse(
  execFileSync('npx', ['expo', 'config', '--type', 'introspect', '--json'], { encoding: 'utf8' }),
);
const { ios, android } = _internal.modResults;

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
  // Libraries that a build loads ask for this one, too.
  brought.push('com.google.android.gms.permission.AD_ID');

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

/** What iOS protects, and how the code of a package gets at it. */
const PROTECTED = {
  NSAppleMusicUsageDescription: /\bMPMediaLibrary\b/,
  NSBluetoothAlwaysUsageDescription: /\bCB(Central|Peripheral)Manager\b/,
  NSCalendarsUsageDescription: /\bEKEventStore\b/,
  NSCameraUsageDescription: /\bAVCaptureDevice\b/,
  NSContactsUsageDescription: /\bCNContactStore\b/,
  NSLocationWhenInUseUsageDescription: /\bCLLocationManager\b/,
  NSMicrophoneUsageDescription: /\bAVAudioRecorder\b/,
  NSMotionUsageDescription: /\bCM(Altimeter|MotionActivityManager|Pedometer)\b/,
  NSPhotoLibraryUsageDescription: /\bPH(Asset|PhotoLibrary)\b/,
  NSSpeechRecognitionUsageDescription: /\bSFSpeechRecognizer\b/,
  NSUserTrackingUsageDescription: /\bATTrackingManager\b/,
};

const list = (folder: string) => readdirSync(folder).map((name) => join(folder, name));

test('iOS is told why, in both languages, wherever a package could use what is protected', () => {
  const packages = list('node_modules').flatMap((path) => (path.includes('@') ? list(path) : [path]));
  const code = packages
    .map((path) => join(path, 'ios'))
    .filter((folder) => existsSync(folder))
    .flatMap((folder) => readdirSync(folder, { recursive: true }).map((path) => join(folder, String(path))))
    .filter((path) => /\.(mm?|swift)$/.test(path))
    .map((path) => readFileSync(path, 'utf8'))
    .join();

  // The system ends an app that asks without a reason, and the store refuses one whose code only could.
  const needed = Object.entries(PROTECTED).flatMap(([reason, use]) => (use.test(code) ? [reason] : []));
  expect(needed).not.toEqual([]);
  expect(needed.filter((reason) => !ios.infoPlist[reason] || !locales.ru.ios[reason])).toEqual([]);
});
