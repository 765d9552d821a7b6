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
  ios: {
    bundleIdentifier: id,
    supportsTablet: false,
    usesAppleSignIn: true,
    googleServicesFile: firebaseIos,
  },
  android: { package: id, googleServicesFile: firebaseAndroid },
  web: { output: 'single', bundler: 'metro', name: 'Ovalix' },
  experiments: { reactCompiler: true },
  plugins: [
    ['expo-build-properties', { ios: { useFrameworks: 'static' } }],
    ['expo-notifications', { sounds }],
    ...(hasFirebase ? ['@react-native-firebase/app'] : []),
  ],
  extra: {
    apiUrl: env.OVALIX_API_URL,
    testApiUrl: env.OVALIX_TEST_API_URL,
    siteUrl: env.OVALIX_SITE_URL,
    searchPageUrl: env.OVALIX_SEARCH_PAGE_URL,
    googleClientId: env.OVALIX_GOOGLE_CLIENT_ID,
    hasFirebase,
  },
};

export default config;
