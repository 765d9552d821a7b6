import type { ALERT_UPDATE_APP_VERSION as English } from './ALERT.UPDATE_APP_VERSION.en';
import type { Translated } from './Translated';

export const ALERT_UPDATE_APP_VERSION: Translated<typeof English> = {
  major: {
    title: 'Доступно обновление',
    message: 'Чтобы продолжить пользоваться Ovalix, обновите приложение до последней версии.',
    'btn.update': 'Обновить сейчас',
  },
  minor: {
    title: 'Доступно обновление',
    message: 'Обновить приложение до последней версии?',
    'btn.skip': 'Пропустить',
    'btn.update': 'Обновить',
  },
};
