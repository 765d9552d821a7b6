import { useGetRAppLanguage } from '@/core/store';

/** What a screen reader says for a button that shows nothing but an icon. */
const labels: Record<string, { en: string; ru: string }> = {
  action_eye: { en: 'Hide amounts', ru: 'Скрыть суммы' },
  action_eye_close: { en: 'Show amounts', ru: 'Показать суммы' },
  arrow: { en: 'Back', ru: 'Назад' },
  arrows_switch: { en: 'Swap', ru: 'Поменять местами' },
  bell: { en: 'Price alert', ru: 'Ценовое оповещение' },
  bin: { en: 'Delete', ru: 'Удалить' },
  calendar: { en: 'Choose a date', ru: 'Выбрать дату' },
  chart_candle: { en: 'Candles', ru: 'Свечи' },
  chart_line: { en: 'Line', ru: 'Линия' },
  clear: { en: 'Clear', ru: 'Очистить' },
  close: { en: 'Close', ru: 'Закрыть' },
  coin_tab_info: { en: 'Explain', ru: 'Пояснить' },
  copy: { en: 'Copy', ru: 'Копировать' },
  dots: { en: 'More', ru: 'Ещё' },
  filter: { en: 'Filter', ru: 'Фильтр' },
  image: { en: 'Enlarge the picture', ru: 'Увеличить картинку' },
  loupe: { en: 'Search', ru: 'Поиск' },
  menu: { en: 'Menu', ru: 'Меню' },
  metamask: { en: 'MetaMask', ru: 'MetaMask' },
  minimize: { en: 'Close', ru: 'Закрыть' },
  notification_settings: { en: 'Notification settings', ru: 'Настройки уведомлений' },
  open_link: { en: 'Open in the browser', ru: 'Открыть в браузере' },
  password_eye: { en: 'Hide password', ru: 'Скрыть пароль' },
  password_eye_close: { en: 'Show password', ru: 'Показать пароль' },
  pencil: { en: 'Edit', ru: 'Изменить' },
  plus: { en: 'Add', ru: 'Добавить' },
  qr: { en: 'Scan a QR code', ru: 'Сканировать QR-код' },
  resources: { en: 'Display options', ru: 'Параметры отображения' },
  settings: { en: 'Settings', ru: 'Настройки' },
  share: { en: 'Share', ru: 'Поделиться' },
  spaceship_2: { en: 'Rewards', ru: 'Награды' },
  star_border: { en: 'Add to watchlist', ru: 'Добавить в избранное' },
  star_fill: { en: 'In watchlist', ru: 'В избранном' },
  suitcase: { en: 'Portfolios', ru: 'Портфели' },
  wallet_warning: { en: 'What is missing', ru: 'Чего не хватает' },
};

export function useIconLabel() {
  const language = useGetRAppLanguage()?.startsWith('ru') ? 'ru' : 'en';
  return (icon: string) => labels[icon]?.[language];
}
