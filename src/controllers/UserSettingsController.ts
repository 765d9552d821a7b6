import { quietly } from '@/core/quietly';
import type {
  TGamificationNotificationSettings,
  TIssueReport,
  TUserNotificationSettings,
} from '@/core/records';
import { isOnline } from '@/platform/reachability';

import { Controller } from './Controller';
import { alertServiceMessage, isStatus, isUnanswered } from './failures';

const defaultNotifications = (): TUserNotificationSettings => ({
  enableTransactionNotifications: false,
  transactionNotificationsRingtone: 'default',
  userLng: 'en',
  verifyTokensInTransactions: false,
  vestingUnlockFromWatchlist: false,
  hideSmallAssets: false,
  walletIds: [],
});

/** What the user wants to be notified of, and what the user reports. */
export class UserSettingsController extends Controller {
  /** Ends with the last change under way: whoever read the settings before that would see the old ones. */
  private saving: Promise<unknown> = Promise.resolve();

  async getSettingsPushNotifications(): Promise<TUserNotificationSettings> {
    return this.readSettings(
      () => this.api.getSettingsPushNotifications(this.getToken()),
      defaultNotifications(),
    );
  }

  /** Gives all settings as they are then. */
  async patchPushNotificationsSettings(changes: Partial<TUserNotificationSettings>) {
    const token = this.getToken();
    return token ? this.save(() => this.api.patchPushNotificationsSettings(token, changes)) : undefined;
  }

  /** The app's language changes whether or not the service hears of it. */
  async patchPushNotificationsSettingsLng({ userLng }: Pick<TUserNotificationSettings, 'userLng'>) {
    const token = this.getToken();
    if (token) await quietly(() => this.api.patchPushNotificationsSettings(token, { userLng }));
  }

  async getGamificationSettingsPushNotifications(): Promise<TGamificationNotificationSettings | undefined> {
    const settings = await this.readSettings<TGamificationNotificationSettings | undefined>(
      () => this.api.getGamificationSettingsPushNotifications(this.getToken()),
      { enableNotifyDaily: false },
    );
    return settings && { enableNotifyDaily: settings.enableNotifyDaily };
  }

  async putGamificationSettingsPushNotifications({ enableNotifyDaily }: TGamificationNotificationSettings) {
    const token = this.getToken();
    if (!token) return;
    await this.save(() => this.api.putGamificationSettingsPushNotifications(token, { enableNotifyDaily }));
  }

  sendIssueReport(report: TIssueReport) {
    return alertServiceMessage(() => this.api.sendIssueReport(report));
  }

  /** One after the other, so that a change that waits for the connection doesn't undo a later one. */
  private save<Reply>(send: () => Promise<Reply>): Promise<Reply> {
    const end = this.saving.then(() => alertServiceMessage(() => sendOnceConnected(send)));
    this.saving = quietly(() => end);
    return end;
  }

  /** The service answers 404 for a user who has never changed the settings. */
  private async readSettings<Settings>(read: () => Promise<Settings>, defaults: Settings): Promise<Settings> {
    await this.saving;
    return alertServiceMessage(async () => {
      try {
        return await read();
      } catch (error) {
        if (isStatus(error, '404')) return defaults;
        throw error;
      }
    });
  }
}

const PAUSE_MS = 1000;

/** Settings are saved when their page is closed, where nobody can try again. So they wait for a lost connection. */
async function sendOnceConnected<Reply>(send: () => Promise<Reply>): Promise<Reply> {
  for (;;) {
    try {
      return await send();
    } catch (error) {
      if (!isUnanswered(error) || (await isOnline())) throw error;
      await new Promise((resolve) => setTimeout(resolve, PAUSE_MS));
    }
  }
}
