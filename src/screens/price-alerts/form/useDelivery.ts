import { useEffect, useEffectEvent, useState } from 'react';

import { useController } from '@/controllers/useController';
import { UserController } from '@/controllers/UserController';
import { botAddress } from '@/core/constants';
import { AsyncStorageKeys, AsyncStoragePriceAlertDeliveryMethodsKeys as DeliveryKeys } from '@/core/enums';
import { quietly } from '@/core/quietly';
import type { TEditedPriceAlert } from '@/core/records';
import { useRUserInfo } from '@/core/store';
import { requestPermissionPushNotification } from '@/hooks/usePushNotificationPermission';
import { useLocale } from '@/i18n';
import { showAlert } from '@/platform/alert';
import { openAppSettings, openUrl } from '@/platform/links';
import { getPushToken, hasPushPermission } from '@/platform/push';
import { storage } from '@/platform/storage';

/** The ways in which an alert reaches its owner. Only one that can deliver is switched on; each can be switched off. */
export function useDelivery(edited?: TEditedPriceAlert) {
  const userController = useController(UserController);
  const user = useRUserInfo();
  const { t } = useLocale();
  const [delivery, setDelivery] = useState({
    deliveryPush: Boolean(edited?.deliveryPush),
    deliveryMail: Boolean(edited?.deliveryMail),
    deliveryTg: Boolean(edited?.deliveryTg),
  });
  const change = (changes: Partial<typeof delivery>) => setDelivery((now) => ({ ...now, ...changes }));

  /** Makes push messages reach this device and this user, or fails. */
  const registerPhone = async () => {
    const pushToken = await getPushToken();
    if (!pushToken) throw new Error('This device has no address for push messages');
    if (!user?.fcmTokens?.includes(pushToken)) await userController.addFCMToken(pushToken);
  };

  const recallLastChoice = useEffectEvent(async () => {
    if (edited) return;
    const last = await readLastChoice();
    if (last[DeliveryKeys.PRICE_ALERT_DELIVERY_METHOD_EMAIL]) change({ deliveryMail: true });
    if (last[DeliveryKeys.PRICE_ALERT_DELIVERY_METHOD_TELEGRAM_BOT] && user?.telegramChatId)
      change({ deliveryTg: true });
    if (last[DeliveryKeys.PRICE_ALERT_DELIVERY_METHOD_PUSH] && (await hasPushPermission())) {
      await registerPhone();
      change({ deliveryPush: true });
    }
  });
  useEffect(() => void quietly(recallLastChoice), []);

  const togglePush = async () => {
    if (delivery.deliveryPush) return change({ deliveryPush: false });
    // An iPhone's settings don't name an app that has never asked.
    await requestPermissionPushNotification();
    if (await hasPushPermission()) {
      try {
        await registerPhone();
        change({ deliveryPush: true });
      } catch {
        showAlert(t('delivery_method.push_failed.title'), t('delivery_method.push_failed.text'));
      }
      return;
    }
    showAlert(
      'Enable Alert Push Notifications',
      'Please allow notification in App’s Settings, to enable Price Alert from Ovalix',
      [
        { text: 'Cancel', style: 'cancel' },
        { text: 'Open Settings', onPress: () => quietly(openAppSettings) },
      ],
    );
  };

  const toggleTelegram = () => {
    if (delivery.deliveryTg || user?.telegramChatId) return change({ deliveryTg: !delivery.deliveryTg });
    showAlert(
      'Ovalix Telegram Bot',
      'Please connect to the Ovalix Telegram Bot to enable the delivery of price alerts.',
      [
        { text: 'Cancel', style: 'cancel' },
        { text: 'Go To Ovalix Bot', onPress: () => quietly(() => openUrl(botAddress(user?.telegramToken))) },
      ],
    );
  };

  return {
    delivery,
    togglePush: () => quietly(togglePush),
    toggleMail: () => change({ deliveryMail: !delivery.deliveryMail }),
    toggleTelegram,
  };
}

/** How the last new alert was to be delivered. */
async function readLastChoice(): Promise<Record<string, unknown>> {
  const choice: unknown = JSON.parse(
    (await storage.getItem(AsyncStorageKeys.PRICE_ALERT_DELIVERY_METHOD)) ?? '{}',
  );
  return typeof choice === 'object' && choice !== null ? { ...choice } : {};
}
