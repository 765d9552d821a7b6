export const ERROR_SCREEN = {
  something_went_wrong: 'Oh, something went wrong',
  this_is_embarrassing: 'Well, this is embarrassing. Don’t worry we are working on it.',
  'btn.refresh_app': 'Refresh App',
};
