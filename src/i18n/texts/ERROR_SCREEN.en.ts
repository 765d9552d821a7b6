export const ERROR_SCREEN = {
  something_went_wrong: 'Oh, something went wrong',
  this_is_embarrassing: 'Well, this is embarrassing. Don’t worry we are working on it.',
  part_is_missing: 'This part of the app could not be loaded. Check your connection and try again.',
  'alert.title': 'Error',
  signed_out: 'You have been signed out',
  session_has_ended: 'Your session has ended. Sign in again to see your data.',
  'btn.sign_in': 'Sign In',
  'btn.not_now': 'Not now',
  'btn.refresh_app': 'Refresh App',
  'btn.try_again': 'Try again',
};
