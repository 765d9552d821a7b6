import type { Translated } from './Translated';
import type { WATCHLIST_COINS as English } from './WATCHLIST_COINS.en';

const sortByValues = { rank: 'Ранг', name: 'Название', priceChange: 'Изм.(%)', marketCap: 'Капит.' };

export const WATCHLIST_COINS: Translated<typeof English> = {
  MAIN: {
    dont_have_watchlist_intro: {
      you_dont_have_watchlist: 'У вас пока нет списков избранного',
      click_button_below_to_create_watchlist: 'Нажмите кнопку ниже,\nчтобы создать список',
      'btn.create_watchlist': 'Создать список',
    },
    'search.placeholder': 'Поиск',
    'search.btn.close': 'Закрыть',
    not_found_change_filters: 'Ничего не найдено. Измените фильтры.',
    'table.header.rank': 'Ранг',
    'table.header.price/$period': 'Цена / {{ period }}%',
    'table.header.m_cap/volume': 'Капит./Объём',
    'BOTTOM_SHEET.DISPLAY_METHOD': {
      title: 'Вид списка',
      table: 'Таблица',
      small_chart: 'Малый график',
      big_chart: 'Большой график',
    },
    'title.to_create_watchlist':
      'Чтобы создать список избранного, зарегистри\u00ADруйтесь или войдите в аккаунт',
    track_your_favorite_coins: 'Следите за любимыми монетами',
    create_multiple_watchlists: 'Создавайте несколько списков с интересными монетами',
    'btn.create_account': 'Создать аккаунт',
    'btn.sign_in': 'Войти',
    LIST_ITEM: { 'swipe_action.delete': 'Удалить' },
    period_change: 'Период',
    PERIODS: { '24H': '24ч', '7D': '7д', '30D': '30д', '3M': '3м', '6M': '6м', YTD: 'YTD', '1Y': '1г' },
    'sort_by.values': sortByValues,
    'BOTTOM_SHEET.SORT_BY': { title: 'Сортировка', 'sort_by.values': sortByValues },
    your_watchlist_is_empty: 'Ваш список пуст',
    click_button_below_add_coins: 'Нажмите кнопку ниже,\nчтобы добавить монеты',
    'btn.add_coins': 'Добавить монеты',
    no_data_available: 'Нет данных',
  },
  SELECT_WATCHLIST: {
    'header.title': 'Текущий список',
    'btn.create_watchlist': 'Создать список',
    'swipe_action.edit': 'Изменить',
    'swipe_action.delete': 'Удалить',
    'alert.delete_watchlist.title_$name': 'Вы действительно хотите удалить список «{{ name }}»?',
    'alert.delete_watchlist.btn.cancel': 'Отмена',
    'alert.delete_watchlist.btn.yes': 'Да',
  },
  RENAME_WATCHLIST: {
    'header.title_$name': 'Переименовать «{{ name }}»',
    'input.name.label': 'Название списка',
    'input.name.error.watchlist_exist': 'Такой список уже существует',
    choose_color: 'Выберите цвет',
    'btn.rename_watchlist': 'Переименовать список',
  },
  CREATE_WATCHLIST: {
    'header.title': 'Создать список',
    'input.name.label': 'Название списка',
    'input.name.error.watchlist_exist': 'Такой список уже существует',
    choose_color: 'Выберите цвет',
    'btn.create_watchlist': 'Создать список',
  },
  ADD_COINS: {
    'search.placeholder': 'Поиск',
    empty_result_$value: 'К сожалению, по запросу «{{ text }}» ничего не найдено',
    'btn.submit': 'Сохранить монеты',
  },
};
