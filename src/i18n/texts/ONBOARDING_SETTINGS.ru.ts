import type { ONBOARDING_SETTINGS as English } from './ONBOARDING_SETTINGS.en';
import type { Translated } from './Translated';

export const ONBOARDING_SETTINGS: Translated<typeof English, 'skip'> = {
  back: 'Назад',
  title: 'Последний шаг',
  subtitle: 'Настройте приложение под себя',
  language: 'Язык',
  main_currency: 'Основная валюта',
  dark_mode: 'Тёмная тема',
  on: 'Вкл.',
  off: 'Выкл.',
  default_landing: 'Стартовый экран',
  notifications: 'Уведомления',
  font_scale: 'Системный размер шрифта',
  'btn.submit': 'Готово',
  default_landing_labels: { home: 'Главная', coins: 'Монеты', portfolio: 'Портфель', watchlist: 'Избранное' },
};
