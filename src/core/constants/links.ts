import Constants from 'expo-constants';

import { defaultHost } from '@/platform/defaultHost';
import { isIphone, osName } from '@/platform/device';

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

/** Opens a chat with the bot. The token tells it which user it is talking to. */
export const botAddress = (telegramToken = '') =>
  `${address('messengerUrl', defaultHost)}/${TELEGRAM_BOT}?start=${encodeURIComponent(telegramToken)}`;

/** Opens the wallet app, or the page from which it can be installed. */
export const METAMASK_URL = address('metamaskUrl', 'https://metamask.app.link/a');

const APP_STORE_URL = {
  android: address('androidStoreUrl', `${site}app/android/`),
  ios: address('iosStoreUrl', `${site}app/ios/`),
} as const;

/** The captcha of the sign-up. Its script runs on a page that the app writes. */
export const CAPTCHA = {
  scriptUrl: address('captchaScriptUrl', `${site}captcha/api.js`),
  siteKey: address('captchaSiteKey', 'local-captcha-key-of-forty-characters-00'),
} as const;

/** Signing in with an X account. The service, which redeems the codes, has to know the same challenge. */
export const X_SIGN_IN = {
  site: address('xUrl', site),
  clientId: address('xClientId', 'localxclientwithatotalof34letters1'),
  codeChallenge: address('xCodeChallenge', 'challenge'),
} as const;

/** The app's channels and chats elsewhere. The web site leads on to their current addresses. */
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

const IOS_REVIEW_APP = `${APP_STORE_URL.ios}?action=write-review`;

/** Where the store of this phone shows the app, and where it takes a review. */
export const STORE_PAGE = APP_STORE_URL[osName];
export const REVIEW_PAGE = isIphone ? IOS_REVIEW_APP : STORE_PAGE;
