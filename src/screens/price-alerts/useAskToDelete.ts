import { PriceAlertController } from '@/controllers/PriceAlertController';
import { useController } from '@/controllers/useController';
import { quietly } from '@/core/quietly';
import { useLocale } from '@/i18n';
import { showAlert } from '@/platform/alert';

/** Deletes an alert once the user has agreed. Nobody waits for the service; the controller tells of a failure. */
export function useAskToDelete() {
  const priceAlertController = useController(PriceAlertController);
  const { t } = useLocale();

  return (id: number, onDelete?: () => void) =>
    showAlert(t('alert_delete_price_alert.title'), t('alert_delete_price_alert.subtitle'), [
      { text: t('alert_delete_price_alert.btn.cancel'), style: 'cancel' },
      {
        text: t('alert_delete_price_alert.btn.delete'),
        style: 'destructive',
        onPress: () => {
          quietly(() => priceAlertController.deletePriceAlert(id));
          onDelete?.();
        },
      },
    ]);
}
