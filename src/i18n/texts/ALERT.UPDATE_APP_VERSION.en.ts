export const ALERT_UPDATE_APP_VERSION = {
  major: {
    title: 'Update Available',
    message: 'To continue using the Ovalix app, you must update your app to the latest version.',
    'btn.update': 'Update Now',
  },
  minor: {
    title: 'Update Available',
    message: 'Update your app to the latest version?',
    'btn.skip': 'Skip update',
    'btn.update': 'Update',
  },
};
