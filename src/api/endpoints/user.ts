import { del, get, patch, post, put } from './endpoint';

/** What belongs to one user. */
export const userEndpoints = {
  // Account and push token
  auth: get('v0/auth?addWatchlists=true'),
  passwordChange: post('v0/auth/password/change'),
  signIn: post('v0/auth/password'),
  signInGoogle: post('v0/auth/google-id'),
  signInAppleId: post('v0/auth/apple'),
  signInTwitter: post('v0/auth/twitter-authorize'),
  signUp: post('v0/auth/register'),
  recoverPassword: post('v0/auth/password/reset/init'),
  deleteAccount: del('v0/auth/delete'),
  userAddFCMToken: post('v0/user/fcm-token'),
  userDeleteFCMToken: del('v0/user/fcm-token'),

  // Sign-in of a browser
  authWebByQRCodeGetData: get('v0/auth/qr-code/{code}/data'),
  authWebByQRCodeAccept: post('v0/auth/qr-code/{code}'),
  authWebByQRCodeDecline: post('v0/auth/qr-code/{code}/decline'),

  // Notification settings
  getSettingsPushNotifications: get('v0/user/settings/notifications'),
  patchPushNotificationsSettings: patch('v0/user/settings/notifications'),
  getGamificationSettingsPushNotifications: get('v0/user/settings/notifications/gamification'),
  putGamificationSettingsPushNotifications: put('v0/user/settings/notifications/gamification'),

  // Watchlists
  getWatchLists: get('v0/user/watchlists'),
  getWatchListsCoins: get('v0/user/watchlist/{id}/coins'),
  createWatchListCoins: post('v0/user/watchlist'),
  renameWatchListCoins: patch('v0/user/watchlist/{id}'),
  deleteWatchList: del('v0/user/watchlist/{watchListId}'),
  addCoinToWatchList: patch('v0/user/watchlist/{watchListId}/addCoins'),
  removeCoinToWatchList: del('v0/user/watchlist/{watchListId}/removeCoins'),

  // Price alerts
  getPriceAlerts: get('v0/user/alerts'),
  postPriceAlerts: post('v0/user/alerts'),
  patchPriceAlert: patch('v0/user/alerts/{priceAlertId}'),
  deletePriceAlert: del('v0/user/alerts/{priceAlertId}'),
  'mobile/v1/user/alerts/exchanges': get('mobile/v1/user/alerts/exchanges'),
  'mobile/v1/user/alerts/tickers': get('mobile/v1/user/alerts/tickers'),

  // Wallet-tracker portfolios
  getPortfolioAll: get('v0/user/portfolios'),
  createPortfolio: post('v0/portfolio'),
  renamePortfolioTracker: put('v0/portfolio'),
  deletePortfolioTracker: del('v0/portfolio'),
  addPortfolioWallet: post('v0/portfolio/wallet'),
  deletePortfolioWallet: del('v0/portfolio/wallet'),
  getPortfolioBalanceByPortfolioId: get('v0/portfolio/balance'),
  getPortfolioBalanceByWallet: get('v0/portfolio/balance/{wallet}'),
  getPortfolioTransactions: get('v0/portfolio/history/{wallet}/transactions'),

  // Manual portfolios
  getPortfolioManual: get('v0/manual-portfolio'),
  createPortfolioManual: post('v0/manual-portfolio'),
  renamePortfolioManual: put('v0/manual-portfolio'),
  deletePortfolioManual: del('v0/manual-portfolio/{id}'),
  getPortfolioManualCoins: get('v0/manual-portfolio/coins'),
  getPortfolioManualChart: get('v0/manual-portfolio/chart'),
  getPortfolioManualTransaction: get('v0/manual-portfolio/transactions/{transactionId}'),
  postPortfolioManualTransaction: post('v0/manual-portfolio/transactions'),
  putPortfolioManualTransaction: put('v0/manual-portfolio/transactions/{transactionId}'),
  deletePortfolioManualTransaction: del('v0/manual-portfolio/transactions/{id}'),
  deletePortfolioManualAsset: del('v0/manual-portfolio/{portfolioId}/{assetKey}'),

  // Earn hub
  getRocketBalance: get('v0/gamification/balance'),
  getDailyBonus: get('v0/gamification/daily'),
  sendDailyBonus: post('v0/gamification/daily/reward'),
  getGamificationDailyChallenge: get('v0/gamification/daily/challenge'),
  getShopItems: get('v0/gamification/write-offs'),
  getMyShopItems: get('v0/gamification/my-write-offs'),
  getShopItemById: get('v0/gamification/write-offs/{id}'),
  getShopItemReword: get('v0/gamification/write-offs/{id}/rewards'),
  getMissionsHistory: get('v0/gamification/history'),
};
