import Constants from 'expo-constants';

import { defaultHost } from '@/platform/defaultHost';

const settings: Record<string, unknown> = Constants.expoConfig?.extra ?? {};
const address = (name: string, fallback: string) => {
  const value = settings[name];
  return typeof value === 'string' && value ? value : fallback;
};

const site = address('siteUrl', `${defaultHost}/`);

/** Pages of the web site: the roots, and paths below them that a key or a slug follows. */
export const OVALIX_SITE_LINKS = {
  site: { prod: site, test: address('testSiteUrl', site) },
  privacyPolicy: 'privacy-policy/',
  termsAndConditions: 'terms-and-conditions/',
  coinPrice: 'price/',
  coinICO: 'ico/',
  fund: 'funds/',
  fundraising_platform: 'fundraising-platforms/',
  rewards: 'earn/rewards/',
  quests: 'earn/quests/',
  drophunting: 'drophunting/',
} as const;

/** Account of the messenger bot that delivers price alerts. */
export const TELEGRAM_BOT = 'OvalixAlert_bot';

/** Starts a talk with the bot, which the token connects with the user. */
export const botAddress = (telegramToken = '') =>
  `${address('messengerUrl', defaultHost)}/${TELEGRAM_BOT}?start=${encodeURIComponent(telegramToken)}`;

/** Opens the wallet app, or the page where it is to be had. */
export const METAMASK_URL = address('metamaskUrl', 'https://metamask.app.link/a');

export const APP_STORE_URL = {
  android: address('androidStoreUrl', `${site}app/android/`),
  ios: address('iosStoreUrl', `${site}app/ios/`),
} as const;

/** The check that a person makes an account. Its script draws it on a page of the app's own. */
export const CAPTCHA = {
  scriptUrl: address('captchaScriptUrl', `${site}captcha/api.js`),
  siteKey: address('captchaSiteKey', 'local-captcha-key-of-forty-characters-00'),
} as const;

/** Signing in with an X account. Who redeems the codes holds the same challenge. */
export const X_SIGN_IN = {
  site: address('xUrl', site),
  clientId: address('xClientId', 'localxclientwithatotalof34letters1'),
  codeChallenge: address('xCodeChallenge', 'challenge'),
} as const;

/** Where people meet the makers of the app and each other: the web site knows the present addresses. */
export const COMMUNITY_LINKS = {
  twitter: `${site}community/twitter`,
  telegramNews: `${site}community/telegram-news`,
  telegramFundraising: `${site}community/telegram-fundraising`,
  telegramChatEn: `${site}community/telegram-chat-en`,
  telegramChatRu: `${site}community/telegram-chat-ru`,
  telegramInsightsRu: `${site}community/telegram-insights-ru`,
  linkedin: `${site}community/linkedin`,
  support: `${site}community/support`,
} as const;

export const IOS_REVIEW_APP = `${APP_STORE_URL.ios}?action=write-review`;
