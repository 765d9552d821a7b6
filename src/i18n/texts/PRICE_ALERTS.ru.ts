import type { PRICE_ALERTS as English } from './PRICE_ALERTS.en';
import type { Translated } from './Translated';

export const PRICE_ALERTS: Translated<typeof English> = {
  LIST: {
    'header.title': 'Ценовые оповещения',
    you_dont_have_alerts: 'У вас пока нет\nоповещений',
    click_button_below_to_add_alert: 'Нажмите кнопку ниже, чтобы добавить\nоповещение',
    'btn.addAlert': 'Добавить оповещение',
    addAlert: 'Добавить оповещение',
    alert_delete_price_alert: {
      title: 'Удалить оповещение',
      subtitle: 'Вы действительно хотите удалить оповещение?',
      'btn.cancel': 'Отмена',
      'btn.delete': 'Удалить',
    },
    LIST_ITEM: { swipe_action: { delete: 'Удалить' } },
    'MODAL.UN_AUTH': {
      'title.to_create_notifications':
        'Чтобы создавать уведомления и управлять ими, зарегистри\u00ADруйтесь или войдите в аккаунт',
      create_price_alerts: 'Создавайте ценовые оповещения с разными параметрами',
      manage_notifications_for_changes: 'Управляйте уведомлениями об изменениях в портфеле',
      dont_miss_out_rewards: 'Не пропускайте награды в Earn Hub',
      'btn.create_account': 'Создать аккаунт',
      'btn.sign_in': 'Войти',
    },
  },
};
