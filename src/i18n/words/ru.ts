import type { en } from './en';

export const ru: typeof en = {
  icons: {
    action_eye: 'Скрыть суммы',
    action_eye_close: 'Показать суммы',
    arrow: 'Назад',
    arrows_switch: 'Поменять местами',
    bell: 'Ценовое оповещение',
    bin: 'Удалить',
    calendar: 'Выбрать дату',
    chart_candle: 'Свечи',
    chart_line: 'Линия',
    clear: 'Очистить',
    close: 'Закрыть',
    coin_tab_info: 'Показать пояснение',
    copy: 'Копировать',
    dots: 'Ещё',
    filter: 'Фильтр',
    image: 'Увеличить картинку',
    info: 'Показать пояснение',
    loupe: 'Поиск',
    menu: 'Меню',
    metamask: 'MetaMask',
    minimize: 'Закрыть',
    notification_settings: 'Настройки уведомлений',
    open_link: 'Открыть в браузере',
    password_eye: 'Скрыть пароль',
    password_eye_close: 'Показать пароль',
    pencil: 'Изменить',
    plus: 'Добавить',
    qr: 'Сканировать QR-код',
    resources: 'Параметры отображения',
    settings: 'Настройки',
    settings_cogwheel: 'Настройки',
    share: 'Поделиться',
    spaceship_2: 'Награды',
    star_border: 'Добавить в избранное',
    star_fill: 'В избранном',
    suitcase: 'Портфели',
    wallet_warning: 'Чего не хватает',
  },
  new: 'есть новое',
  nothingFound: 'Ничего не найдено',
  notLoaded: 'Не удалось загрузить',
  directions: { ASC: 'по возрастанию', DESC: 'по убыванию' },
  all: 'Все',
  days: 'дней',
  countDays: (count) => `${count} ${daysAfter(count)}`,
  dateParts: { day: 'День', month: 'Месяц', year: 'Год', hours: 'Часы', minutes: 'Минуты' },
  dragToPlace: 'Перетащите на отмеченное место',
};

function daysAfter(count: number) {
  const [tens, ones] = [Math.floor(count / 10) % 10, count % 10];
  if (tens === 1 || ones === 0 || ones > 4) return 'дней';
  return ones === 1 ? 'день' : 'дня';
}
