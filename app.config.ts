import type { ExpoConfig } from 'expo/config';

/** Identity, addresses and keys of the app. Every setting comes from the environment; the defaults fit the local service. */
const env = process.env;

const config: ExpoConfig = {
  name: 'ovalix',
  slug: 'ovalix',
  scheme: 'ovalix',
  version: '1.0.0',
  orientation: 'portrait',
  userInterfaceStyle: 'automatic',
  ios: { bundleIdentifier: env.OVALIX_APP_ID ?? 'app.ovalix', supportsTablet: false },
  android: { package: env.OVALIX_APP_ID ?? 'app.ovalix' },
  web: { output: 'single', bundler: 'metro', name: 'Ovalix' },
  experiments: { reactCompiler: true },
  extra: {
    apiUrl: env.OVALIX_API_URL,
    testApiUrl: env.OVALIX_TEST_API_URL,
    siteUrl: env.OVALIX_SITE_URL,
    testSiteUrl: env.OVALIX_TEST_SITE_URL,
    androidStoreUrl: env.OVALIX_ANDROID_STORE_URL,
    iosStoreUrl: env.OVALIX_IOS_STORE_URL,
  },
};

export default config;
