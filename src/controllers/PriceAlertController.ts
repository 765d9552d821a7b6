import { analyticsLogEvent, EnumAnalyticsEventType } from '@/core/analytics';
import { AsyncStorageKeys, AsyncStoragePriceAlertDeliveryMethodsKeys as DeliveryKeys } from '@/core/enums';
import { quietly } from '@/core/quietly';
import type { TPriceAlert, TPriceAlertBody, TPriceAlertChanges } from '@/core/records';
import { actionSetUserPriceAlerts } from '@/core/store';
import { storage } from '@/platform/storage';

import { renewUntilAnswered } from './doubt';
import { Draft, hasFacts } from './Draft';
import { alertAndRethrow } from './failures';
import { checkLimit } from './limits';
import { ReplyOrder } from './ReplyOrder';
import { UserDataController } from './UserDataController';

/** The values of fields that an alert leaves out. `deliveryFreq` isn't here: the service may set it by itself. */
const NONE = { comment: null, tickerId: null, exchangeKey: null };

export class PriceAlertController extends UserDataController {
  private readonly order = new ReplyOrder();

  async getPriceAlerts() {
    const token = this.getToken();
    const take = this.order.ask((alerts: TPriceAlert[]) =>
      this.dispatchFor(token, actionSetUserPriceAlerts(alerts)),
    );
    take(await this.api.getPriceAlert(token));
  }

  /** If there is exactly such an alert already, it counts as saved: nobody wants to get the same message twice. */
  async createPriceAlert(alert: TPriceAlertBody, draft = new Draft()) {
    const token = this.getToken();
    const isFirst = !this.alerts?.length;
    const facts = { ...NONE, ...alert };
    await alertAndRethrow(async () => {
      const alerts = await this.api.getPriceAlert(token);
      const same = alerts.find((one) => one.isActive && hasFacts(one, facts));
      await draft.save({
        facts,
        read: async () => alerts,
        create: async () => {
          if (same) return;
          checkLimit(alerts.length, this.quota);
          await this.api.createPriceAlert(token, alert);
        },
        // A change can't give an alert another coin or source, and leaves the fields that it doesn't name. So the
        // corrected alert is made anew, in place of the old one.
        change: async (id) => {
          if (id === same?.id) return;
          await this.api.deletePriceAlert(token, id);
          if (!same) await this.api.createPriceAlert(token, alert);
        },
      });
    }, this.renew);

    // The alert exists now: nothing below may make its creation look failed.
    const { coinKey, deliveryPush, deliveryMail, deliveryTg } = alert;
    const channels = [deliveryPush && 'push', deliveryMail && 'email', deliveryTg && 'tgbot'].filter(Boolean);
    analyticsLogEvent(
      isFirst
        ? EnumAnalyticsEventType.PRICE_ALERT_CREATE_FIRST_SUCCESS
        : EnumAnalyticsEventType.PRICE_ALERT_CREATE_SUCCESS,
      [coinKey, channels.join()],
    );
    renewUntilAnswered(this.renew);
    const deliveryMethods = {
      [DeliveryKeys.PRICE_ALERT_DELIVERY_METHOD_PUSH]: deliveryPush,
      [DeliveryKeys.PRICE_ALERT_DELIVERY_METHOD_TELEGRAM_BOT]: deliveryTg,
      [DeliveryKeys.PRICE_ALERT_DELIVERY_METHOD_EMAIL]: deliveryMail,
    };
    await quietly(() =>
      storage.setItem(AsyncStorageKeys.PRICE_ALERT_DELIVERY_METHOD, JSON.stringify(deliveryMethods)),
    );
  }

  async patchPriceAlert(id: number, changes: TPriceAlertChanges) {
    await alertAndRethrow(async () => {
      if (changes.isActive)
        checkLimit(this.alerts?.filter(({ isActive }) => isActive).length ?? 0, this.quota);
      const token = this.getToken();
      const changed = await this.api.patchPriceAlert(token, id, changes);
      this.changeAlerts(token, (alerts) =>
        alerts.map((alert) => (alert.id === changed.id ? changed : alert)),
      );
    }, this.renew);
  }

  async deletePriceAlert(id: number) {
    await alertAndRethrow(async () => {
      const token = this.getToken();
      await this.api.deletePriceAlert(token, id);
      this.changeAlerts(token, (alerts) => alerts.filter((alert) => alert.id !== id));
    }, this.renew);
  }

  private readonly renew = () => this.getPriceAlerts();

  private get alerts() {
    return this.getState().priceAlert.data;
  }

  private get quota() {
    return this.getState().app.subscriptionLimits?.alerts;
  }

  /** Works on the alerts as they are now: others may have changed while the request was under way. */
  private changeAlerts(token: string | undefined, change: (alerts: TPriceAlert[]) => TPriceAlert[]) {
    if (!this.alerts) return;
    this.order.outdate();
    this.dispatchFor(token, actionSetUserPriceAlerts(change(this.alerts)));
  }
}
