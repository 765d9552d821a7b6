import { readFileSync } from 'node:fs';

import type { ExpoConfig } from 'expo/config';
import { withMainActivity, withPodfile } from 'expo/config-plugins';

/**
 * Identity, addresses and keys of the app. Every setting comes from the environment; the defaults fit the local
 * service. An outside service that has no key here is left out, and the app runs without it. An empty setting counts as
 * none.
 */
const env: Record<string, string | undefined> = Object.fromEntries(
  Object.entries(process.env).filter(([, value]) => value?.trim()),
);

const id = env.OVALIX_APP_ID ?? 'app.ovalix';
const firebaseAndroid = env.OVALIX_FIREBASE_ANDROID;
const firebaseIos = env.OVALIX_FIREBASE_IOS;
const hasFirebase = Boolean(firebaseAndroid && firebaseIos);
if (!hasFirebase && (firebaseAndroid ?? firebaseIos))
  throw new Error(
    `${firebaseIos ? 'OVALIX_FIREBASE_ANDROID' : 'OVALIX_FIREBASE_IOS'} is missing: Firebase needs its file for each phone, or none at all.`,
  );

// Firebase's file names the iPhone's client when the sign-in with Google is switched on in its project.
const googleIosClientId =
  env.OVALIX_GOOGLE_IOS_CLIENT_ID ??
  (firebaseIos && readFileSync(firebaseIos, 'utf8').match(/<key>CLIENT_ID<\/key>\s*<string>(.+?)</)?.[1]);

// Xcode and Android Studio don't know the shell's settings, and an app from the store would look for a local service.
const isRelease = env.NODE_ENV === 'production' && process.argv.includes('export:embed');
const addresses = {
  OVALIX_API_URL: 'this release finds no data',
  OVALIX_SITE_URL: 'this release opens no page of the web site',
  OVALIX_CAPTCHA_SCRIPT_URL: 'nobody can sign up',
};
for (const [name, consequence] of Object.entries(addresses))
  if (isRelease && /^$|\/\/(localhost|127\.|10\.0\.2\.2)/.test(env[name] ?? ''))
    console.warn(
      `warning: Without a public address in ${name}, ${consequence}. Set it, for example in the file .env.`,
    );

const sounds = [1, 2, 3, 4, 6].map((number) => `./assets/sounds/notificationsound${number}.mp3`);

// iOS ends an app that asks for one of these without saying why. Nobody is asked for the microphone, for photos or for
// movements, but an app whose packages could do so isn't let into the store without a word on them.
const reasons = {
  en: {
    NSUserTrackingUsageDescription:
      'With your consent, offers fit you better, and we learn which of them brought people to Ovalix.',
    NSCameraUsageDescription: 'The camera reads the QR codes of wallets and of the sign-in on the web.',
    NSMicrophoneUsageDescription: 'Ovalix plays the sounds of alerts and records nothing.',
    NSPhotoLibraryUsageDescription: 'Ovalix shows the pictures of its news and looks at none of yours.',
    NSMotionUsageDescription: 'Ovalix takes in how the phone is held, and counts no steps.',
  },
  ru: {
    NSUserTrackingUsageDescription:
      'С вашего согласия предложения подходят вам лучше, а мы узнаём, какие из них привели людей в Ovalix.',
    NSCameraUsageDescription: 'Камера читает QR-коды кошельков и входа на сайте.',
    NSMicrophoneUsageDescription: 'Ovalix проигрывает звуки уведомлений и ничего не записывает.',
    NSPhotoLibraryUsageDescription: 'Ovalix показывает картинки новостей и не смотрит ваши фото.',
    NSMotionUsageDescription: 'Ovalix учитывает, как вы держите телефон, и не считает шаги.',
  },
};

const config: ExpoConfig = {
  name: 'Ovalix',
  slug: 'ovalix',
  scheme: 'ovalix',
  version: '1.0.0',
  orientation: 'portrait',
  userInterfaceStyle: 'automatic',
  icon: './assets/app/icon.png',
  // Without a folder for English, an iPhone in any language but Russian would give the reasons in Russian.
  locales: { en: { ios: reasons.en }, ru: { ios: reasons.ru } },
  ios: {
    bundleIdentifier: id,
    infoPlist: { ...reasons.en, CFBundleAllowMixedLocalizations: true },
    supportsTablet: false,
    usesAppleSignIn: true,
    // The app encrypts only what it sends, and what the system keeps for it.
    config: { usesNonExemptEncryption: false },
    googleServicesFile: firebaseIos,
    entitlements: env.OVALIX_KEYCHAIN_GROUP
      ? { 'keychain-access-groups': [env.OVALIX_KEYCHAIN_GROUP] }
      : undefined,
  },
  android: {
    package: id,
    googleServicesFile: firebaseAndroid,
    // Packages bring these along for what the app doesn't do.
    blockedPermissions: [
      'android.permission.SYSTEM_ALERT_WINDOW',
      'android.permission.READ_EXTERNAL_STORAGE',
      'android.permission.WRITE_EXTERNAL_STORAGE',
      'android.permission.ACTIVITY_RECOGNITION',
      'com.google.android.gms.permission.AD_ID',
    ],
    adaptiveIcon: {
      foregroundImage: './assets/app/icon-foreground.png',
      monochromeImage: './assets/app/icon-foreground.png',
      backgroundColor: '#0587FF',
    },
  },
  web: { output: 'single', bundler: 'metro', favicon: './assets/app/favicon.png' },
  experiments: { reactCompiler: true },
  plugins: [
    // Some of Firebase's libraries can only be linked statically, and so can what is built on them.
    [
      'expo-build-properties',
      {
        ios: {
          // Built with Xcode 27, the app would end as it starts. Expo 58 does it by itself.
          enableSceneSupport: true,
          useFrameworks: 'static',
          forceStaticLinking: [
            'RNFBAnalytics',
            'RNFBApp',
            'RNFBCrashlytics',
            'RNFBMessaging',
            'RNFBPerf',
            'RNFBRemoteConfig',
            'RNGoogleSignin',
          ],
        },
      },
    ],
    ['expo-notifications', { icon: './assets/app/notification.png', color: '#2185D0', sounds }],
    // The camera only reads codes, which needs no microphone.
    [
      'expo-camera',
      { microphonePermission: reasons.en.NSMicrophoneUsageDescription, recordAudioAndroid: false },
    ],
    // All texts run from left to right, and so does the app on phones that are written the other way.
    ['expo-localization', { supportsRTL: false, allowDynamicLocaleChangesAndroid: false }],
    // Keeps the session and the joined push topics out of backups, which may end up on another phone.
    ['expo-secure-store', { faceIDPermission: false }],
    [
      'expo-splash-screen',
      {
        image: './assets/app/splash.png',
        imageWidth: 160,
        backgroundColor: '#FFFFFF',
        dark: { backgroundColor: '#0D1014' },
      },
    ],
    // CocoaPods is the default, but has to be named: with empty options this plugin requires an `iosUrlScheme`.
    [
      '@react-native-google-signin/google-signin',
      {
        iosDependencyManager: 'cocoapods',
        ...(googleIosClientId && { iosUrlScheme: googleIosClientId.split('.').reverse().join('.') }),
      },
    ],
    // Two packages set the colour of notifications, and the build for Android fails unless one of them gives way.
    '@react-native-firebase/messaging',
    // Without their own step in the build, crash reports end the app on Android as soon as it starts.
    ...(hasFirebase ? ['@react-native-firebase/app', '@react-native-firebase/crashlytics'] : []),
  ],
  extra: {
    apiUrl: env.OVALIX_API_URL,
    testApiUrl: env.OVALIX_TEST_API_URL,
    siteUrl: env.OVALIX_SITE_URL,
    testSiteUrl: env.OVALIX_TEST_SITE_URL,
    androidStoreUrl: env.OVALIX_ANDROID_STORE_URL,
    iosStoreUrl: env.OVALIX_IOS_STORE_URL,
    metamaskUrl: env.OVALIX_METAMASK_URL,
    messengerUrl: env.OVALIX_MESSENGER_URL,
    searchPageUrl: env.OVALIX_SEARCH_PAGE_URL,
    keychainService: env.OVALIX_KEYCHAIN_SERVICE,
    keychainGroup: env.OVALIX_KEYCHAIN_GROUP,
    googleClientId: env.OVALIX_GOOGLE_CLIENT_ID,
    googleIosClientId,
    captchaScriptUrl: env.OVALIX_CAPTCHA_SCRIPT_URL,
    captchaSiteKey: env.OVALIX_CAPTCHA_SITE_KEY,
    xUrl: env.OVALIX_X_URL,
    xClientId: env.OVALIX_X_CLIENT_ID,
    xCodeChallenge: env.OVALIX_X_CODE_CHALLENGE,
    hasFirebase,
    eas: { projectId: env.OVALIX_EAS_PROJECT },
  },
};

// Firebase and the sign-in with Google need the same libraries, and the app must contain each only once. So both come
// from CocoaPods; without this line, Firebase would come as Swift packages.
const FIREBASE_FROM_PODS = '$RNFirebaseDisableSPM = true\n';

const withFirebaseFromPods = withPodfile(config, (project) => {
  const { modResults: podfile } = project;
  if (!podfile.contents.includes(FIREBASE_FROM_PODS))
    podfile.contents = FIREBASE_FROM_PODS + podfile.contents;
  return project;
});

// Who leaves the app while it starts finds the picture of the start over it for good on Android 12 and 13:
// `expo-splash-screen` then no longer takes it away. The system does so if nobody offers to. Needed until Expo 58.
const CREATED = 'super.onCreate(null)\n';
const SPLASH_LEFT_TO_SYSTEM = `${CREATED}    if (Build.VERSION.SDK_INT in 31..33) splashScreen.clearOnExitAnimationListener()\n`;

export default withMainActivity(withFirebaseFromPods, (project) => {
  const { modResults: activity } = project;
  if (!activity.contents.includes(SPLASH_LEFT_TO_SYSTEM))
    activity.contents = activity.contents.replace(CREATED, SPLASH_LEFT_TO_SYSTEM);
  return project;
});
