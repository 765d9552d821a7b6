const pushPermissionWidget = {
  title: 'Push notifications',
  subTitle: 'To receive Push notifications from us, allow notifications in your device settings',
  btn: 'Open Settings App',
};

export const NOTIFICATION_SETTINGS = {
  MAIN: {
    'header.title': 'Notification settings',
    'un_auth.title': 'Unlock Personalized Alerts',
    'un_auth.desc': 'Create an account to access custom notifications and alerts',
    'btn.log_in': 'Log In',
    'btn.create_account': 'Create an Account',
    select_notification_option: 'Please select notification option',
    'ITEM.portfolio_notifications.title': 'Portfolio Notifications',
    'ITEM.portfolio_notifications.description': 'Alert Settings for Your Portfolio',
    'ITEM.earn_hub_notifications.title': 'Earn Hub Notifications',
    'ITEM.earn_hub_notifications.description': 'Manage alerts for daily Rewards and new Prices',
    'ITEM.market_notifications.title': 'Market Notifications',
    'ITEM.market_notifications.description': 'Manage notifications for key market movements',
    'ITEM.watchlist_notifications.title': 'Watchlist Notifications',
    'ITEM.watchlist_notifications.description': 'Manage notifications for your watchlist',
  },
  PORTFOLIO_TRACKER: {
    'header.title': 'Portfolio Notifications',
    enable_transaction_alerts_for_wallets_from_web3:
      'Enable transaction alerts for wallets from the web3 portfolio',
    transaction_alerts: 'Transaction alerts',
    disable_unknown_tokens: 'Disable unknown tokens',
    sound: 'Sound',
    sound_default: 'Default',
    wallets: 'Wallets',
    all_wallets: 'All Wallets',
    disable_txs_below_01: 'Disable TXs below $ 0.1',
    PUSH_PERMISSION_WIDGET: pushPermissionWidget,
  },
  EARN_HUB: {
    'header.title': 'Earn Hub Notifications',
    enable_spaceship_claiming_notifications: 'Enable spaceship claiming notifications',
    daily_rewards: 'Daily rewards',
    PUSH_PERMISSION_WIDGET: pushPermissionWidget,
  },
  MARKET: {
    'header.title': 'Market Notifications',
    'enable_notification_for_top_coins&altcoin_index':
      'Enable notifications for TOP-5 large coins & Altcoin Index!',
    'switch.price_change_5&ath': 'Price Chg. (>5%) & ATH',
    'switch.altcoin_index': 'Altcoin Index',
    PUSH_PERMISSION_WIDGET: pushPermissionWidget,
  },
  SELECT_SOUND: { 'header.title': 'Notification settings', default: 'Default', sound: 'Sound' },
  PORTFOLIO_WALLETS: {
    'header.title': 'Notification settings',
    no_wallets_available:
      'In your Portfolio Tracker, there are no EVM wallets available for Push notifications.',
    all_wallets: 'All Wallets',
    'label.disabled': 'Disabled',
    'label.contract': 'Contract',
  },
  WATCHLIST: {
    'header.title': 'Watchlist Notifications',
    PUSH_PERMISSION_WIDGET: pushPermissionWidget,
    token_unlock_notification: 'Token unlock notification',
    token_unlock_notification_description:
      'Get notified about major token unlocks for coins in your watchlist.',
  },
};
