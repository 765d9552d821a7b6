import type { ExpoConfig } from 'expo/config';

/**
 * Identity, addresses and keys of the app. Every setting comes from the environment; the defaults fit the local service.
 * A service of others that has no key here is left out, and the app runs without it.
 */
const env = process.env;

const id = env.OVALIX_APP_ID ?? 'app.ovalix';
const firebaseAndroid = env.OVALIX_FIREBASE_ANDROID;
const firebaseIos = env.OVALIX_FIREBASE_IOS;
const hasFirebase = Boolean(firebaseAndroid ?? firebaseIos);
const sounds = [1, 2, 3, 4, 6].map((number) => `./assets/sounds/notificationsound${number}.mp3`);

// iOS ends an app that asks for one of these without saying why. Nobody is asked for the microphone or for photos, but
// an app whose packages could do so isn't let into the store without a word on them.
const reasons = {
  en: {
    NSUserTrackingUsageDescription:
      'With your consent, offers fit you better, and we learn which of them brought people to Ovalix.',
    NSCameraUsageDescription: 'The camera reads the QR codes of wallets and of the sign-in on the web.',
    NSMicrophoneUsageDescription: 'Ovalix plays the sounds of alerts and records nothing.',
    NSPhotoLibraryUsageDescription: 'Ovalix shows the pictures of its news and looks at none of yours.',
  },
  ru: {
    NSUserTrackingUsageDescription:
      'С вашего согласия предложения подходят вам лучше, а мы узнаём, какие из них привели людей в Ovalix.',
    NSCameraUsageDescription: 'Камера читает QR-коды кошельков и входа на сайте.',
    NSMicrophoneUsageDescription: 'Ovalix проигрывает звуки уведомлений и ничего не записывает.',
    NSPhotoLibraryUsageDescription: 'Ovalix показывает картинки новостей и не смотрит ваши фото.',
  },
};

const config: ExpoConfig = {
  name: 'ovalix',
  slug: 'ovalix',
  scheme: 'ovalix',
  version: '1.0.0',
  orientation: 'portrait',
  userInterfaceStyle: 'automatic',
  icon: './assets/app/icon.png',
  locales: { ru: { ios: reasons.ru } },
  ios: {
    bundleIdentifier: id,
    infoPlist: { ...reasons.en, CFBundleAllowMixedLocalizations: true },
    supportsTablet: false,
    usesAppleSignIn: true,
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
      'SYSTEM_ALERT_WINDOW',
      'READ_EXTERNAL_STORAGE',
      'WRITE_EXTERNAL_STORAGE',
      'ACTIVITY_RECOGNITION',
    ].map((name) => `android.permission.${name}`),
    adaptiveIcon: {
      foregroundImage: './assets/app/icon-foreground.png',
      monochromeImage: './assets/app/icon-foreground.png',
      backgroundColor: '#0587FF',
    },
  },
  web: { output: 'single', bundler: 'metro', name: 'Ovalix', favicon: './assets/app/favicon.png' },
  experiments: { reactCompiler: true },
  plugins: [
    // Firebase comes to iOS as Swift packages, which can't be built into an app any other way.
    ['expo-build-properties', { ios: { useFrameworks: 'dynamic' } }],
    ['expo-notifications', { icon: './assets/app/notification.png', color: '#2185D0', sounds }],
    // How the phone is held needs no permission.
    ['expo-sensors', { motionPermission: false }],
    // Codes have no sound.
    [
      'expo-camera',
      { microphonePermission: reasons.en.NSMicrophoneUsageDescription, recordAudioAndroid: false },
    ],
    // Keeps the session and the joined push topics out of backups, which may end up on another phone.
    ['expo-secure-store', { faceIDPermission: false }],
    ['expo-splash-screen', { image: './assets/app/splash.png', imageWidth: 160, backgroundColor: '#FFFFFF' }],
    // Two packages name the colour of notifications, and Android isn't built before one of them gives way.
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
    captchaScriptUrl: env.OVALIX_CAPTCHA_SCRIPT_URL,
    captchaSiteKey: env.OVALIX_CAPTCHA_SITE_KEY,
    xUrl: env.OVALIX_X_URL,
    xClientId: env.OVALIX_X_CLIENT_ID,
    xCodeChallenge: env.OVALIX_X_CODE_CHALLENGE,
    hasFirebase,
  },
};

export default config;
