export const ONBOARDING_NOTIFICATIONS = {
  back: 'Back',
  skip: 'Skip',
  title: 'Stay updated on important events',
  subtitle: 'Track the market in real-time. Get real-time alerts.',
  you_always_change_settings: 'You can always change or configure these settings later',
  'btn.enable_permission': 'Enable Notifications',
  'btn.next': 'Next',
  PUSH_PERMISSION_WIDGET: {
    title: "Don't miss out",
    subTitle:
      'It looks like you previously disabled notifications. To get updates on prices and changes, please enable notifications in your phone settings.',
    btn: 'Open Settings App',
  },
};
