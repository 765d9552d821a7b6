import { defineEvents, withFirst } from '../eventTemplate';

const clicked = (event: string, registration_authorization: string) => ({
  event,
  params: { registration_authorization },
});

const succeeded = (event: string, registration_authorization: string) => ({
  event,
  params: { registration_authorization, entity_label: withFirst('User ID: ') },
});

export const accountEvents = defineEvents({
  SIGN_IN_EMAIL_CLICK: clicked('Click_input_email', 'input'),
  SIGN_IN_EMAIL_SUCCESS: succeeded('Input_user_email', 'input'),
  SIGN_UP_EMAIL_CLICK: clicked('Click_register_email', 'register'),
  SIGN_UP_EMAIL_SUCCESS: succeeded('Registered_user_email', 'register'),

  SIGN_IN_GMAIL_CLICK: clicked('Click_input_Gmail', 'input'),
  SIGN_IN_GMAIL_SUCCESS: succeeded('Input_user_Gmail', 'input'),
  SIGN_UP_GMAIL_CLICK: clicked('Click_register_Gmail', 'register'),
  SIGN_UP_GMAIL_SUCCESS: succeeded('Registered_user_Gmail', 'registered'),

  SIGN_IN_APPLE_ID_CLICK: clicked('Click_input_AppleID', 'input'),
  SIGN_IN_APPLE_ID_SUCCESS: succeeded('Input_user_AppleID', 'input'),
  SIGN_UP_APPLE_ID_CLICK: clicked('Click_register_AppleID', 'register'),
  SIGN_UP_APPLE_ID_SUCCESS: succeeded('Registered_user_AppleID', 'registered'),

  SIGN_IN_TWITTER_CLICK: clicked('Click_input_Twitter', 'input'),
  SIGN_IN_TWITTER_SUCCESS: succeeded('Input_user_Twitter', 'input'),
  SIGN_UP_TWITTER_CLICK: clicked('Click_register_Twitter', 'register'),
  SIGN_UP_TWITTER_SUCCESS: succeeded('Registered_user_Twitter', 'registered'),
});
