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

const config: ExpoConfig = {
  name: 'ovalix',
  slug: 'ovalix',
  scheme: 'ovalix',
  version: '1.0.0',
  orientation: 'portrait',
  userInterfaceStyle: 'automatic',
  icon: './assets/app/icon.png',
  ios: {
    bundleIdentifier: id,
    supportsTablet: false,
    usesAppleSignIn: true,
    googleServicesFile: firebaseIos,
  },
  android: {
    package: id,
    googleServicesFile: firebaseAndroid,
    adaptiveIcon: {
      foregroundImage: './assets/app/icon-foreground.png',
      monochromeImage: './assets/app/icon-foreground.png',
      backgroundColor: '#0587FF',
    },
  },
  web: { output: 'single', bundler: 'metro', name: 'Ovalix', favicon: './assets/app/favicon.png' },
  experiments: { reactCompiler: true },
  plugins: [
    ['expo-build-properties', { ios: { useFrameworks: 'static' } }],
    ['expo-notifications', { icon: './assets/app/notification.png', color: '#2185D0', sounds }],
    // How the phone is held needs no permission.
    ['expo-sensors', { motionPermission: false }],
    ['expo-splash-screen', { image: './assets/app/splash.png', imageWidth: 160, backgroundColor: '#FFFFFF' }],
    ...(hasFirebase ? ['@react-native-firebase/app'] : []),
  ],
  extra: {
    apiUrl: env.OVALIX_API_URL,
    testApiUrl: env.OVALIX_TEST_API_URL,
    siteUrl: env.OVALIX_SITE_URL,
    testSiteUrl: env.OVALIX_TEST_SITE_URL,
    androidStoreUrl: env.OVALIX_ANDROID_STORE_URL,
    iosStoreUrl: env.OVALIX_IOS_STORE_URL,
    metamaskUrl: env.OVALIX_METAMASK_URL,
    searchPageUrl: env.OVALIX_SEARCH_PAGE_URL,
    googleClientId: env.OVALIX_GOOGLE_CLIENT_ID,
    hasFirebase,
  },
};

export default config;
