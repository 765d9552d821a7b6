import type { ONBOARDING_NOTIFICATIONS as English } from './ONBOARDING_NOTIFICATIONS.en';
import type { Translated } from './Translated';

export const ONBOARDING_NOTIFICATIONS: Translated<typeof English> = {
  back: 'Назад',
  skip: 'Пропустить',
  title: 'Будьте в курсе важных событий',
  subtitle: 'Следите за рынком в реальном времени. Получайте мгновенные оповещения.',
  you_always_change_settings: 'Эти настройки всегда можно изменить позже',
  'btn.enable_permission': 'Включить уведомления',
  'btn.next': 'Далее',
  PUSH_PERMISSION_WIDGET: {
    title: 'Не пропустите важное',
    subTitle:
      'Похоже, вы отключили уведомления. Чтобы узнавать о ценах и изменениях, включите их в настройках телефона.',
    btn: 'Открыть настройки',
  },
};
