import type {
  TAuthWebByQRCodeData,
  TGamificationNotificationSettings,
  TSignInReply,
  TSignUpReply,
  TTwitterSignInBody,
  TUserInfo,
  TUserNotificationSettings,
} from '@/core/records';

import type { Request } from '../Request';
import { NoReply } from '../RequestError';
import { RestApiHelper, tryToken } from '../RestApiHelper';

const { build } = RestApiHelper;

/** A reply without a token is a failure here: the next call would be refused, as if the password were wrong. */
async function fetchSession(signIn: Request) {
  const reply = await signIn.fetchBody<TSignInReply | null>();
  if (!reply?.token) throw new NoReply('The reply holds no session');
  return reply;
}

/** Signing in, the account itself and what it is notified of. */
export const accountCalls = {
  auth(token?: string) {
    return build('auth').withHeaders(tryToken(token)).fetchBody<TUserInfo>();
  },

  async passwordChange(token: string | undefined, oldPassword: string, newPassword: string) {
    await build('passwordChange').withHeaders(tryToken(token)).withBody({ newPassword, oldPassword }).fetch();
  },

  signIn(email: string, password: string) {
    return fetchSession(build('signIn').withBody({ email, password }));
  },

  signInGoogle(idToken: string) {
    return fetchSession(build('signInGoogle').withBody({ access_token: idToken }));
  },

  signInAppleId(identityToken: string) {
    return fetchSession(build('signInAppleId').withBody({ id_token: identityToken }));
  },

  signInTwitter(body: TTwitterSignInBody) {
    return build('signInTwitter').withBody(body).fetchBody<TSignInReply>();
  },

  signUp(email: string, password: string, recaptchaToken: string) {
    return build('signUp').withBody({ email, password, recaptchaToken }).fetchBody<TSignUpReply>();
  },

  async recoverPassword(email: string, recaptchaToken: string) {
    await build('recoverPassword').withBody({ email, recaptchaToken }).fetch();
  },

  async deleteAccount(token?: string) {
    await build('deleteAccount').withHeaders(tryToken(token)).fetch();
  },

  addFCMToken(token: string | undefined, pushToken: string) {
    return build('userAddFCMToken')
      .withHeaders(tryToken(token))
      .withBody({ token: pushToken })
      .fetchData<TUserInfo>();
  },

  deleteFCMToken(token: string | undefined, pushToken: string) {
    return build('userDeleteFCMToken')
      .withHeaders(tryToken(token))
      .withBody({ token: pushToken })
      .fetchData<unknown>();
  },

  authWebByQRCodeGetData(code: string) {
    return build('authWebByQRCodeGetData').withUrlParam('code', code).fetchBody<TAuthWebByQRCodeData>();
  },

  authWebByQRCodeAccept(token: string | undefined, code: string) {
    return build('authWebByQRCodeAccept')
      .withHeaders(tryToken(token))
      .withUrlParam('code', code)
      .fetchBody<unknown>();
  },

  authWebByQRCodeDecline(token: string | undefined, code: string) {
    return build('authWebByQRCodeDecline')
      .withHeaders(tryToken(token))
      .withUrlParam('code', code)
      .fetchBody<unknown>();
  },

  getSettingsPushNotifications(token?: string) {
    return build('getSettingsPushNotifications')
      .withHeaders(tryToken(token))
      .fetchBody<TUserNotificationSettings>();
  },

  patchPushNotificationsSettings(token: string | undefined, changes: Partial<TUserNotificationSettings>) {
    return build('patchPushNotificationsSettings')
      .withHeaders(tryToken(token))
      .withBody(changes)
      .fetchBody<TUserNotificationSettings | null>();
  },

  getGamificationSettingsPushNotifications(token?: string) {
    return build('getGamificationSettingsPushNotifications')
      .withHeaders(tryToken(token))
      .fetchBody<TGamificationNotificationSettings>();
  },

  putGamificationSettingsPushNotifications(
    token: string | undefined,
    { enableNotifyDaily }: TGamificationNotificationSettings,
  ) {
    return build('putGamificationSettingsPushNotifications')
      .withHeaders(tryToken(token))
      .withBody({ enableNotifyDaily })
      .fetchBody<unknown>();
  },
};
