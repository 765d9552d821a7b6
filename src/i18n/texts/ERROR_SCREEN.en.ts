export const ERROR_SCREEN = {
  something_went_wrong: 'Oh, something went wrong',
  this_is_embarrassing: 'Well, this is embarrassing. Don’t worry we are working on it.',
  part_is_missing: 'This part of the app could not be loaded. Check your connection and try again.',
  'btn.refresh_app': 'Refresh App',
  'btn.try_again': 'Try again',
};
