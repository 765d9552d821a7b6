export const PRICE_ALERTS = {
  LIST: {
    'header.title': 'Price Alerts',
    you_dont_have_alerts: "You don't have any\nalerts yet",
    click_button_below_to_add_alert: 'Click the button below to add\nan alert',
    'btn.addAlert': 'Add Alert',
    addAlert: 'Add Alert',
    alert_delete_price_alert: {
      title: 'Delete Price Alert',
      subtitle: 'Are you sure want to delete Price Alert?',
      'btn.cancel': 'Cancel',
      'btn.delete': 'Delete',
    },
    LIST_ITEM: { swipe_action: { delete: 'Delete' } },
    'MODAL.UN_AUTH': {
      'title.to_create_notifications':
        'To create or manage notifications, please sign up or log in to your account',
      create_price_alerts: 'Create price alerts with various parameters',
      manage_notifications_for_changes: 'Manage notifications for changes in your Portfolio',
      dont_miss_out_rewards: "Don't miss out on any rewards in Earn Hub",
      'btn.create_account': 'Create an Account',
      'btn.sign_in': 'Sign In',
    },
  },
};
