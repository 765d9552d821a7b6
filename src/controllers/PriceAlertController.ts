import { analyticsLogEvent, EnumAnalyticsEventType } from '@/core/analytics';
import { AsyncStorageKeys, AsyncStoragePriceAlertDeliveryMethodsKeys as DeliveryKeys } from '@/core/enums';
import { quietly } from '@/core/quietly';
import type { TPriceAlert, TPriceAlertBody, TPriceAlertChanges } from '@/core/records';
import { actionSetUserPriceAlerts } from '@/core/store';
import { storage } from '@/platform/storage';

import { Draft } from './Draft';
import { alertAndRethrow } from './failures';
import { checkLimit } from './limits';
import { ReplyOrder } from './ReplyOrder';
import { UserDataController } from './UserDataController';

/** What a new alert leaves out. A change has to say so, else it stays as it was. */
const NOTHING_MORE = { comment: null, deliveryFreq: null, tickerId: null, exchangeKey: null };

export class PriceAlertController extends UserDataController {
  private readonly order = new ReplyOrder();

  async getPriceAlerts() {
    const token = this.getToken();
    const take = this.order.ask((alerts: TPriceAlert[]) =>
      this.dispatchFor(token, actionSetUserPriceAlerts(alerts)),
    );
    take(await this.api.getPriceAlert(token));
  }

  async createPriceAlert(alert: TPriceAlertBody, draft = new Draft()) {
    const token = this.getToken();
    const count = this.alerts?.length ?? 0;
    const facts = { ...NOTHING_MORE, ...alert };
    await alertAndRethrow(
      () =>
        draft.save<unknown>({
          facts,
          known: this.alerts,
          read: () => this.api.getPriceAlert(token),
          create: async () => {
            checkLimit(count, this.quota);
            await this.api.createPriceAlert(token, alert);
          },
          // It may have gone off meanwhile, which ends it.
          change: (id) => this.api.patchPriceAlert(token, id, { ...facts, isActive: true }),
        }),
      this.renew,
    );

    // The alert exists now: nothing below may make its creation look failed.
    const { coinKey, deliveryPush, deliveryMail, deliveryTg } = alert;
    const channels = [deliveryPush && 'push', deliveryMail && 'email', deliveryTg && 'tgbot'].filter(Boolean);
    analyticsLogEvent(
      count === 0
        ? EnumAnalyticsEventType.PRICE_ALERT_CREATE_FIRST_SUCCESS
        : EnumAnalyticsEventType.PRICE_ALERT_CREATE_SUCCESS,
      [coinKey, channels.join()],
    );
    quietly(() => this.getPriceAlerts());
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
