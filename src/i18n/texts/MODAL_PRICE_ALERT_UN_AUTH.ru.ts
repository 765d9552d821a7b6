import type { MODAL_PRICE_ALERT_UN_AUTH as English } from './MODAL_PRICE_ALERT_UN_AUTH.en';
import type { Translated } from './Translated';

export const MODAL_PRICE_ALERT_UN_AUTH: Translated<typeof English> = {
  'MODAL.UN_AUTH': {
    'title.to_create_notifications':
      'Чтобы создавать уведомления и управлять ими, зарегистри\u00ADруйтесь или войдите в аккаунт',
    create_price_alerts: 'Создавайте ценовые оповещения с разными параметрами',
    manage_notifications_for_changes: 'Управляйте уведомлениями об изменениях в портфеле',
    dont_miss_out_rewards: 'Не пропускайте награды в Earn Hub',
    'btn.create_account': 'Создать аккаунт',
    'btn.sign_in': 'Войти',
  },
};
