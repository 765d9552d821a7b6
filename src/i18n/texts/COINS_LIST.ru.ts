import type { COINS_LIST as English } from './COINS_LIST.en';
import type { Translated } from './Translated';

const periods = { '24H': '24ч', '7D': '7д', '14D': '14д', '30D': '30д', '3M': '3м', '6M': '6м', '1Y': '1г' };

const tabGainers = {
  table_header_name: 'Название',
  table_header_price: 'Цена',
  'table_header_m.cap/volume': 'Капит./Объём',
  period_change: 'Период',
  PERIODS: periods,
  not_found_change_filters: 'Ничего не найдено. Измените фильтры.',
};

export const COINS_LIST: Translated<typeof English> = {
  header: 'Монеты',
  TABS_LABELS: {
    all_coins: 'Все монеты',
    categories: 'Категории',
    gainers: 'Рост',
    losers: 'Падение',
    new_ath: 'Новые ATH',
    new_atl: 'Новые ATL',
  },
  TAB_ALL_COINS: {
    table_header_rank: 'Ранг',
    table_header_price: 'Цена',
    period_change: 'Период',
    PERIODS: periods,
    'table_header_m.cap/volume': 'Капит./Объём',
    not_found_change_filters: 'Ничего не найдено. Измените фильтры.',
  },
  TAB_CATEGORIES: {
    switcher_categories: 'Категории',
    switcher_subcategories: 'Подкатегории',
    table_header_name: 'Название',
    'table_header_m.cap': 'Капит.',
    period_change: 'Период',
    PERIODS: periods,
    not_found_change_filters: 'Ничего не найдено. Измените фильтры.',
  },
  TAB_GAINERS: tabGainers,
  TAB_LOSERS: tabGainers,
  TAB_NEW_ATH: {
    table_header_name: 'Название',
    table_header_price: 'Цена',
    'table_header_ath/date': 'ATH/Дата',
    period_change: 'Период',
    PERIODS: periods,
    not_found_change_filters: 'Ничего не найдено. Измените фильтры.',
  },
  TAB_NEW_ATL: {
    table_header_name: 'Название',
    table_header_price: 'Цена',
    'table_header_atl/date': 'ATL/Дата',
    period_change: 'Период',
    PERIODS: periods,
    not_found_change_filters: 'Ничего не найдено. Измените фильтры.',
  },
  FILTERS: {
    'header.title': 'Фильтры',
    'header.btn.reset': 'Сбросить',
    market_cap: 'Капитализация',
    volume: 'Объём',
    price_change_usd: 'Изменение цены в USD',
    circulating_supply: 'Предложение в обращении',
    fully_diluted_valuation: 'Полностью разводнённая оценка',
    funds_and_investors: 'Фонды и инвесторы',
    category: 'Категория',
    tags_subcategories: 'Теги (подкатегории)',
    blockchain: 'Блокчейн',
    ecosystems: 'Экосистемы',
    trading_on: 'Торгуется на',
  },
  FILTERS_PRICE_CHANGE: { 'header.reset': 'Сбросить', 'input.label.from': 'От', 'input.label.to': 'До' },
};
