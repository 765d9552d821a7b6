export const MODAL_PRICE_ALERT_UN_AUTH = {
  'MODAL.UN_AUTH': {
    'title.to_create_notifications':
      'To create or manage notifications, please sign up or log in to your account',
    create_price_alerts: 'Create price alerts with various parameters',
    manage_notifications_for_changes: 'Manage notifications for changes in your Portfolio',
    dont_miss_out_rewards: "Don't miss out on any rewards in Earn Hub",
    'btn.create_account': 'Create an Account',
    'btn.sign_in': 'Sign In',
  },
};
