import { RestApiHelper } from '@/api';
import { analyticsLogEvent, analyticsSetUserId, EnumAnalyticsEventType } from '@/core/analytics';
import { AsyncStorageKeys, EnumLanguage } from '@/core/enums';
import { getErrorMessage } from '@/core/format';
import { quietly } from '@/core/quietly';
import type { TSignInReply, TTwitterSignInBody } from '@/core/records';
import { RouteNames } from '@/core/routes';
import { actionSetUserInfo, actionSetUserToken, actionUserLogOut, reset } from '@/core/store';
import { reloadHomeWidgets } from '@/platform/homeWidgets';
import { deletePushToken, getPushToken } from '@/platform/push';
import { onReachabilityChange } from '@/platform/reachability';
import { readCredential, resetCredential, writeCredential } from '@/platform/secureStore';
import { signInWithApple, signInWithGoogle, signOutGoogle } from '@/platform/socialSignIn';
import { storage } from '@/platform/storage';

import { AppSettingsController } from './AppSettingsController';
import { isInDoubt, renewUntilAnswered } from './doubt';
import { AppEvents } from './EventDispatcher';
import { alertAndRethrow, alertOnly, alertServiceMessage, isStatus } from './failures';
import { GamificationController } from './GamificationController';
import { PortfolioController } from './PortfolioController';
import { PriceAlertController } from './PriceAlertController';
import { UserSettingsController } from './UserSettingsController';
import { WatchListController } from './WatchListController';

/** Stored when a sign-out couldn't remove the session: the next start removes it before anything reads it. */
const UNFINISHED_SIGN_OUT = 'UNFINISHED_SIGN_OUT';

/** Stored until the device's push token is deleted: the last user's private messages still come to it. */
const OLD_PUSH_TOKEN = 'OLD_PUSH_TOKEN';

/** Stored with the user's id until the service has heard of the language: it writes in English before that. */
const UNTOLD_LANGUAGE = 'UNTOLD_LANGUAGE';

/** Whoever signs out doesn't wait for a push service that is out of reach. */
const giveUpLate = () =>
  new Promise<never>((_, reject) => setTimeout(() => reject(new Error('No push token came')), 2000));

/** The user's session and account. */
export class UserController extends UserSettingsController {
  /** Counts sign-ins and sign-outs, so that an answer to an earlier session finds out that it is too late. */
  private session = 0;
  private signingOut: Promise<void> = Promise.resolve();
  private givingUp: Promise<void> = Promise.resolve();
  private checking?: Promise<boolean>;
  /**
   * The account that may have been made though no reply came, until somebody knows or signs in. Without a password it
   * may have either of two.
   */
  private signUpInDoubt?: { email: string; password?: string };

  /** Brings back the session of the last run. It never fails: what can't be read counts as signed out. */
  async init() {
    const { session } = this;
    RestApiHelper.isSessionOver = (refused) => this.isSessionOver(refused);
    RestApiHelper.isSignedIn = (token) => token === this.getToken();
    quietly(() => this.giveUpOldPushToken());
    onReachabilityChange((isOnline) => isOnline && quietly(() => this.giveUpOldPushToken()));
    const token = await this.restoreCredential();
    if (!token || session !== this.session) return;
    this.dispatch(actionSetUserToken(token));
    await this.auth();
  }

  /** Loads the signed-in user, and asks again while no answer comes. A refused token signs out. */
  async auth() {
    await renewUntilAnswered(this.renewUser);
  }

  private readonly renewUser = async () => {
    const token = this.getToken();
    if (token) await this.loadUser(token, this.session);
  };

  async signIn(email: string, password: string) {
    await alertAndRethrow(async () => {
      const session = await this.beginSession();
      analyticsLogEvent(EnumAnalyticsEventType.SIGN_IN_EMAIL_CLICK);
      const { token, user } = await this.api.signIn(email, password);
      await this.enter(token, session);
      analyticsLogEvent(EnumAnalyticsEventType.SIGN_IN_EMAIL_SUCCESS, [user.id]);
    });
  }

  /** Gives nothing when the user left the dialog. */
  signInGoogle(): Promise<TSignInReply | undefined> {
    return this.signInWith(signInWithGoogle, (token) => this.api.signInGoogle(token));
  }

  /** Gives nothing when the user left the dialog. */
  signInAppleId(): Promise<TSignInReply | undefined> {
    return this.signInWith(signInWithApple, (token) => this.api.signInAppleId(token));
  }

  /** Failures reach the caller as they are: the service's refusals lead to the next step of the sign-in. */
  async signInTwitter(payload: TTwitterSignInBody, from?: string): Promise<TSignInReply | undefined> {
    const session = await this.beginSession();
    const reply = await this.api.signInTwitter(payload);
    if (!reply?.token) return undefined;
    await this.enter(reply.token, session);
    if (from === RouteNames.AUTH__SIGN_IN) {
      analyticsLogEvent(EnumAnalyticsEventType.SIGN_IN_TWITTER_SUCCESS, [reply.user.id]);
    } else if (from === RouteNames.AUTH__SIGN_UP) {
      analyticsLogEvent(EnumAnalyticsEventType.SIGN_UP_TWITTER_SUCCESS, [reply.user.id]);
    }
    return reply;
  }

  /** Makes the account; the user then confirms the address and signs in. */
  async signUp(email: string, password: string, captchaToken: string) {
    await alertAndRethrow(async () => {
      try {
        const reply = await this.api.signUp(email, password, captchaToken);
        analyticsLogEvent(EnumAnalyticsEventType.SIGN_UP_EMAIL_SUCCESS, [reply?.user?.id ?? '']);
      } catch (error) {
        const { signUpInDoubt: made } = this;
        const isOther = email === made?.email && password !== made.password;
        if (isInDoubt(error) && !this.getToken())
          this.signUpInDoubt = { email, password: isOther ? undefined : password };
        // Other refusals, of the captcha for example, say nothing of the address.
        const isTaken = /exist|registered|taken/i.test(getErrorMessage(error));
        if (!isTaken || email !== made?.email || isOther) throw error;
      }
      this.signUpInDoubt = undefined;
    });
  }

  async recoverPassword(email: string, captchaToken: string) {
    await alertServiceMessage(() => this.api.recoverPassword(email, captchaToken));
  }

  /** The form keeps `inDoubt`: the new passwords of tries that got no answer. One of them may be the old one by now. */
  async passwordChange(oldPassword: string, newPassword: string, inDoubt = new Set<string>()) {
    const token = this.getToken();
    await alertAndRethrow(async () => {
      const refusals: unknown[] = [];
      for (const from of [oldPassword, ...inDoubt]) {
        try {
          await this.api.passwordChange(token, from, newPassword);
          inDoubt.clear();
          return;
        } catch (error) {
          if (isInDoubt(error)) {
            inDoubt.add(newPassword);
            throw error;
          }
          refusals.push(error);
        }
      }
      // The first one is about the password that was typed.
      throw refusals[0];
    });
  }

  /** Always completes, and each step runs whatever became of the others. */
  async logOut() {
    await this.leaveSession();
    // The next person's password must not go to a test service that a developer has chosen.
    if (!this.getState().app.isBaseUrlProd) this.inject(AppSettingsController).setBaseURLtoProd();
  }

  private leaveSession(): Promise<void> {
    this.session++;
    this.signingOut = this.endSession();
    return this.signingOut;
  }

  async deleteAccount() {
    await alertOnly(async () => {
      const token = this.getToken();
      try {
        await this.api.deleteAccount(token);
      } catch (error) {
        // If the token is refused now, the account is gone, and only the reply was lost.
        if (!isInDoubt(error) || !(await this.isRefused(token))) throw error;
      }
      await this.logOut();
    });
  }

  async addFCMToken(pushToken: string) {
    const token = this.getToken();
    const user = await this.api.addFCMToken(token, pushToken);
    if (user && token === this.getToken()) this.dispatch(actionSetUserInfo(user));
  }

  async deleteFCMToken(pushToken: string) {
    const token = this.getToken();
    if (!token) return;
    quietly(() => this.api.deleteFCMToken(token, pushToken));
    // The service may refuse, or not answer. Once the device's token is deleted, nothing can be sent to it.
    await quietly(() => this.giveUpOldPushToken({ isOld: true }));
  }

  private get portfolioController() {
    return this.inject(PortfolioController);
  }

  private get watchListController() {
    return this.inject(WatchListController);
  }

  private get priceAlertController() {
    return this.inject(PriceAlertController);
  }

  private get gamificationController() {
    return this.inject(GamificationController);
  }

  /** Empties what belonged to the last user, and lets a sign-out that still runs end first. */
  private async beginSession() {
    const session = ++this.session;
    this.dispatch(reset());
    await this.signingOut;
    return session;
  }

  private signInWith(
    askForIdentity: () => Promise<string | undefined>,
    send: (identityToken: string) => Promise<TSignInReply>,
  ) {
    return alertAndRethrow(async () => {
      const session = await this.beginSession();
      const identityToken = await askForIdentity();
      if (!identityToken) return undefined;
      const reply = await send(identityToken);
      await this.enter(reply.token, session);
      return reply;
    });
  }

  /** Loads whoever has just signed in, and tells the service in which language to write to them. */
  private async enter(token: string, session: number) {
    await this.loadUser(token, session);
    const { app, user } = this.getState();
    if ((app.language ?? EnumLanguage.EN) === EnumLanguage.EN) return;
    await quietly(() => storage.setItem(UNTOLD_LANGUAGE, String(user.info?.id)));
    renewUntilAnswered(this.tellLanguage);
  }

  private readonly tellLanguage = async () => {
    const { app, user } = this.getState();
    if (!user.token || (await storage.getItem(UNTOLD_LANGUAGE)) !== String(user.info?.id)) return;
    await this.api.patchPushNotificationsSettings(user.token, { userLng: app.language });
    await storage.removeItem(UNTOLD_LANGUAGE);
  };

  /** Reads the user and, on success only, makes the token the session's. Fails when the user can't be read. */
  private async loadUser(token: string, session: number) {
    const isOver = () => session !== this.session;
    const takeWatchLists = this.watchListController.ask(token);
    try {
      const user = await this.api.auth(token);
      if (isOver()) return;
      this.signUpInDoubt = undefined;
      this.dispatch(actionSetUserToken(token));
      this.dispatch(actionSetUserInfo(user));
      await this.watchListController.setWatchListsData(user.watchlists, takeWatchLists);
      if (isOver()) return;

      await quietly(() => this.keepCredential(token));
      if (isOver()) return;
      if (user.id) analyticsSetUserId(String(user.id));
      await quietly(async () => {
        await this.giveUpOldPushToken();
        const pushToken = await getPushToken();
        if (!pushToken || user.fcmTokens?.includes(pushToken) || isOver()) return;
        const userWithToken = await this.api.addFCMToken(token, pushToken);
        if (userWithToken && !isOver()) this.dispatch(actionSetUserInfo(userWithToken));
      });
      if (isOver()) return;
      await this.portfolioController.getPortfolioAll();
      if (isOver()) return;
      quietly(() => this.priceAlertController.getPriceAlerts());
      renewUntilAnswered(this.tellLanguage);
    } catch (error) {
      if (isOver()) return;
      if (isStatus(error, '401')) {
        // Somebody who is using the app has to be told.
        if (this.getState().user.info) await this.isSessionOver(token);
        else this.leaveSession();
      }
      throw error;
    } finally {
      reloadHomeWidgets();
    }
  }

  /** However many calls are refused at once, the service is asked once, and the user hears of it once. */
  private async isSessionOver(token: string) {
    if (token !== this.getToken()) return true;
    this.checking ??= this.checkSession(token).finally(() => (this.checking = undefined));
    return this.checking;
  }

  private async checkSession(token: string) {
    if (!(await this.isRefused(token))) return false;
    if (token === this.getToken()) {
      await this.leaveSession();
      this.eventDispatcher.dispatchEvent(AppEvents.LOGOUT);
    }
    return true;
  }

  private isRefused(token: string | undefined): Promise<boolean> {
    return this.api.auth(token).then(
      () => false,
      (error: unknown) => isStatus(error, '401'),
    );
  }

  private async endSession() {
    try {
      const pushToken = await Promise.race([getPushToken(), giveUpLate()]);
      // Not awaited, but the request takes the token before the next step clears it.
      if (pushToken) this.deleteFCMToken(pushToken);
    } catch {
      quietly(() => this.giveUpOldPushToken({ isOld: true }));
    }
    this.dispatch(actionUserLogOut());
    this.dispatch(reset());
    this.gamificationController.resetGamificationData();
    analyticsSetUserId(null);
    await quietly(() => storage.removeItem(AsyncStorageKeys.PORTFOLIO_SORTED_SETTINGS));
    quietly(signOutGoogle);
    await this.forgetCredential();
    reloadHomeWidgets();
  }

  /** Calls run one after the other, so that none deletes the token that has replaced the old one. */
  private giveUpOldPushToken({ isOld = false } = {}) {
    const giveUp = async () => {
      if (isOld) await quietly(() => storage.setItem(OLD_PUSH_TOKEN, 'true'));
      else if (!(await storage.getItem(OLD_PUSH_TOKEN))) return;
      await deletePushToken();
      await storage.removeItem(OLD_PUSH_TOKEN);
    };
    this.givingUp = this.givingUp.then(giveUp, giveUp);
    return this.givingUp;
  }

  private async restoreCredential() {
    try {
      if (await storage.getItem(UNFINISHED_SIGN_OUT)) {
        await this.forgetCredential();
        return undefined;
      }
      return await readCredential();
    } catch {
      return undefined;
    }
  }

  private async keepCredential(token: string) {
    await writeCredential(token);
    await storage.removeItem(UNFINISHED_SIGN_OUT);
  }

  private async forgetCredential() {
    try {
      await resetCredential();
      await quietly(() => storage.removeItem(UNFINISHED_SIGN_OUT));
    } catch {
      await quietly(() => storage.setItem(UNFINISHED_SIGN_OUT, 'true'));
    }
  }
}
