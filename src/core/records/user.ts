import type { UserRole } from '@/core/enums';

import type { TSentWatchList } from './watchlists';

export type TUserInfo = {
  id: number;
  email: string;
  role?: UserRole;
  /** The push tokens of the user's devices. */
  fcmTokens?: string[];
  watchlists?: TSentWatchList[];
  /** Present once the user has connected the messenger bot. */
  telegramChatId?: number | string;
  telegramToken?: string;
};

export type TSignInReply = { token: string; user: { id: number } };

export type TSignUpReply = { user?: { id: number } };

export type TTwitterSignInBody = {
  authCode: { code: string; redirect_uri: string };
  email?: string;
  /** The code that confirms the e-mail address. */
  code?: string;
};

/** The browser that asks to be signed in. */
export type TAuthWebByQRCodeData = { ip: string; country: string; userAgent: string };

export type TUserNotificationSettings = {
  enableTransactionNotifications: boolean;
  transactionNotificationsRingtone: string;
  userLng: string;
  verifyTokensInTransactions: boolean;
  vestingUnlockFromWatchlist: boolean;
  hideSmallAssets: boolean;
  /** The tracked wallets whose transactions are notified. */
  walletIds: number[];
};

export type TGamificationNotificationSettings = { enableNotifyDaily: boolean };
