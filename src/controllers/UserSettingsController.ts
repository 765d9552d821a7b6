import { quietly } from '@/core/quietly';
import type {
  TGamificationNotificationSettings,
  TIssueReport,
  TUserNotificationSettings,
} from '@/core/records';

import { Controller } from './Controller';
import { alertServiceMessage, isStatus } from './failures';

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
  /** Changes under way. Whoever read the settings before their end would later write the old ones back. */
  private readonly saving = new Set<Promise<unknown>>();

  async getSettingsPushNotifications(): Promise<TUserNotificationSettings> {
    await Promise.allSettled(this.saving);
    return this.readSettings(
      () => this.api.getSettingsPushNotifications(this.getToken()),
      defaultNotifications(),
    );
  }

  /** Gives all settings as they are then. */
  async patchPushNotificationsSettings(changes: Partial<TUserNotificationSettings>) {
    const token = this.getToken();
    return token ? alertServiceMessage(() => this.saveNotifications(token, changes)) : undefined;
  }

  /** The app's language changes whether or not the service hears of it. */
  async patchPushNotificationsSettingsLng({ userLng }: Pick<TUserNotificationSettings, 'userLng'>) {
    const token = this.getToken();
    if (token) await quietly(() => this.saveNotifications(token, { userLng }));
  }

  protected saveNotifications(token: string, changes: Partial<TUserNotificationSettings>) {
    const end = this.api
      .patchPushNotificationsSettings(token, changes)
      .finally(() => this.saving.delete(end));
    this.saving.add(end);
    return end;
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
    await alertServiceMessage(() =>
      this.api.putGamificationSettingsPushNotifications(token, { enableNotifyDaily }),
    );
  }

  sendIssueReport(report: TIssueReport) {
    return alertServiceMessage(() => this.api.sendIssueReport(report));
  }

  /** The service answers 404 for a user who has never changed the settings. */
  private async readSettings<Settings>(read: () => Promise<Settings>, defaults: Settings): Promise<Settings> {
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
