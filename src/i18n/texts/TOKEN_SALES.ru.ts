import type { TOKEN_SALES as English } from './TOKEN_SALES.en';
import type { Translated } from './Translated';

const listTabUpcoming = {
  not_found_change_filters: 'Ничего не найдено. Измените фильтры.',
  'search.placeholder': 'Поиск',
  LIST_ITEM: {
    date: 'Дата',
    tba: 'TBA',
    raise: 'Сбор',
    launchpad: 'Лаунчпад',
    initial_cap: 'Нач. капит.',
  },
};

export const TOKEN_SALES: Translated<typeof English> = {
  LIST: {
    'header.title': 'Продажи токенов: IDO и ICO',
    'tabs.label': { upcoming: 'Предстоящие', active: 'Активные', past: 'Прошедшие' },
  },
  LIST_TAB_UPCOMING: listTabUpcoming,
  LIST_TAB_ACTIVE: listTabUpcoming,
  LIST_TAB_PAST: {
    not_found_change_filters: 'Ничего не найдено. Измените фильтры.',
    'search.placeholder': 'Поиск',
    LIST_ITEM: {
      date: 'Дата',
      tba: 'TBA',
      raise: 'Привлечено',
      launchpad: 'Лаунчпад',
      roi: 'ROI',
      ath_roi: 'ATH ROI',
    },
  },
  LIST_SETTINGS: {
    'header.title': 'Фильтры',
    'header.btn.reset': 'Сбросить',
    'sort_by.label': 'Сортировка',
    'sort_by.values': {
      date: 'Дата',
      raise: 'Сбор',
      initial_cap: 'Нач. капит.',
      roi: 'ROI',
      ath_roi: 'ATH ROI',
    },
    'filter.label': 'Фильтр',
    'not_listed.label': 'Без листинга',
    'not_listed.info': 'Показывать только проекты, которые ещё не торгуются ни на одной бирже',
    launchpad: 'Лаунчпад',
    token_sale_start_date: 'Дата начала продажи токенов',
    token_sale_end_date: 'Дата окончания продажи токенов',
    token_sale_type: 'Тип продажи токенов',
    category: 'Категория',
    tags: 'Теги',
    blockchain: 'Блокчейн',
    blockchains: 'Блокчейн',
    funds_and_investors: 'Фонды и инвесторы',
    roi: 'ROI',
    ath_roi: 'ATH ROI',
    raise: 'Привлечено',
    total_raise: 'Всего привлечено',
    market_cap: 'Капитализация',
    initial_cap: 'Нач. капит.',
    volume24h: 'Объём (24ч)',
    sale_price: 'Цена продажи',
    ecosystems: 'Экосистемы',
    x_score: 'Рейтинг X',
  },
};
