import type { PRICE_ALERT_CREATE as English } from './PRICE_ALERT_CREATE.en';
import type { Translated } from './Translated';

const priceAlertTypes = {
  PUMP_DUMP: { title: 'Памп и дамп', description: 'Когда цена резко меняется за короткое время' },
  PRICE_EXT_RANGE: { title: 'Диапазон цены', description: 'Когда цена выходит из заданного диапазона' },
  PRICE_ABOVE: { title: 'Цена выше', description: 'Когда цена достигает заданного значения' },
  PRICE_BELOW: { title: 'Цена ниже', description: 'Когда цена достигает заданного значения' },
  PRICE_CHANGE_REL: { title: 'Изменение цены, %', description: 'Когда цена меняется на заданный процент' },
  PRICE_CHANGE_ABS: {
    title: 'Изменение цены, абс.',
    description: 'Когда цена меняется на заданную величину',
  },
  UNUSUAL_VOLUME: { title: 'Аномальный объём', description: 'Когда объём заметно меняется' },
  COIN_COMBO_ALERT: { title: 'Отслеживание монеты', description: 'Когда цена меняется при растущих объёмах' },
  NEW_ATH_REACHED: { title: 'Новый ATH', description: 'Когда цена достигает нового ATH' },
};

export const PRICE_ALERT_CREATE: Translated<typeof English> = {
  SELECT_COIN: { 'header.title': 'Новое оповещение', 'search.placeholder': 'Поиск' },
  CREATING: {
    'header.title.edit_price_alert': 'Изменить оповещение',
    'header.title.add_price_alert': 'Новое оповещение',
    coin: 'Монета',
    exchange: 'Биржа',
    exchange_global_avg: 'Средняя по рынку',
    trading_pair: 'Торговая пара',
    currency: 'Валюта',
    select_currency: 'Выберите валюту',
    repeating: 'Повторять',
    recurring_alert_every_time: 'Срабатывать каждый раз',
    notes: 'Заметки',
    alert_type: 'Тип оповещения',
    price_moves_below: 'Цена опустится ниже',
    price_moves_above: 'Цена поднимется выше',
    price_relative_change: 'Относительное изменение цены (%)',
    price_absolute_change: 'Абсолютное изменение цены',
    'volume_increase_%': 'Рост объёма (%)',
    'price_change_%': 'Изменение цены (%)',
    'btn.submit.save_changes': 'Сохранить изменения',
    'btn.submit.add_price_alert': 'Добавить оповещение',
    delivery_method: {
      title: 'Способ доставки',
      subtitle: 'Выберите, как вас уведомлять',
      push: 'Push',
      email: 'Эл. почта',
      telegram_bot: 'Telegram-бот',
      push_failed: {
        title: 'Не удалось включить push-уведомления',
        text: 'Не получилось зарегистрировать этот телефон. Попробуйте позже.',
      },
    },
    PRICE_ALERT_TYPES: priceAlertTypes,
    alert_delete_price_alert: {
      title: 'Удалить оповещение',
      subtitle: 'Вы действительно хотите удалить оповещение?',
      'btn.cancel': 'Отмена',
      'btn.delete': 'Удалить',
    },
    ERRORS: {
      should_be_positive_and_not_equal_0: 'Значение должно быть больше 0!',
      should_be_below_current_price: 'Значение должно быть ниже текущей цены!',
      should_be_above_current_price: 'Значение должно быть выше текущей цены!',
    },
  },
  SELECT_TYPE: { 'header.title': 'Тип оповещения', PRICE_ALERT_TYPES: priceAlertTypes },
};
