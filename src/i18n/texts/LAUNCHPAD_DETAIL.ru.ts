import type { LAUNCHPAD_DETAIL as English } from './LAUNCHPAD_DETAIL.en';
import type { Translated } from './Translated';

export const LAUNCHPAD_DETAIL: Translated<typeof English> = {
  MAIN: {
    tabs: { overview: 'Обзор', past: 'Прошедшие', active: 'Активные', upcoming: 'Предстоящие' },
    rank: 'Ранг',
    since: 'С {{ date }} г.',
  },
  TAB_OVERVIEW: {
    OVERVIEW: {
      title: 'Обзор',
      current_roi: 'Текущий ROI',
      total_types: 'Всего {{ type }}',
      ath_roi: 'ATH ROI',
      total_raise: 'Всего привлечено',
    },
    ACTIVITY_FEED: { title: 'Лента событий' },
    FEED_ITEM: {
      till: 'До',
      when: 'Начало',
      status: { active: 'Идёт', upcoming: 'Скоро', past: 'Завершено' },
    },
    LATEST_EVENTS: { title: 'Последние {{ type }}', view_all: 'Смотреть все' },
    LATEST_EVENT_ITEM: {
      today: 'Сегодня',
      days_ago: '{{ days }} дн. назад',
      raise: 'Привлечено',
      ath_roi: 'ATH ROI',
    },
    TOP_5_EVENTS: {
      title: 'Топ-5 {{ type }}',
      ath_roi: 'ATH ROI',
      placeholder_text: 'Пока это все лучшие проекты лаунчпада за год',
    },
    LAUNCHPAD_STATISTICS: {
      title: 'Статистика лаунчпада',
      'native_token_price.label': 'Цена нативного токена',
      'native_token_price.tooltip': 'Текущая рыночная цена нативного токена лаунчпада.',
      'entry_threshold.label': 'Порог входа',
      'entry_threshold.tooltip':
        'Минимальное требование для участия в продажах токенов на этом лаунчпаде: сумма в USD и количество токенов, необходимое для доступа.',
      avg_project_raise: 'Средний сбор проекта',
      blockchains: 'Блокчейны',
      project_categories: 'Категории проектов',
    },
    typeOfTokenSales: 'Виды продаж токенов',
    launchpadDetailOverviewIDOTooltip: 'Публичные продажи токенов: IDO, IEO, ICO и подобные.',
    launchpadDetailOverviewNodeSaleTooltip:
      'Продажа права держать ноду новой сети и получать за это награды.',
    launchpadDetailOverviewLaunchPoolTooltip:
      'Новые токены, которые получают те, кто на несколько дней блокирует другие монеты.',
    'ABOUT.title': 'Что такое {{ name }}',
    links: 'Ссылки',
    links_of: 'Ссылки {{ name }}',
    PROJECT_FUNDING_TRACKER: {
      title: 'Сборы проектов',
      'switch.project': 'Проект',
      'switch.raise': 'Привлечено',
      view_all: 'Смотреть все',
      periods: { '1Y': '1г', '2Y': '2г', '3Y': '3г', all: 'Всё' },
    },
    'TRENDING_LAUNCHPADS.title': 'Лаунчпады в тренде',
  },
  TAB_PAST: {
    'search.placeholder': 'Поиск',
    WIDGETS: {
      total_market_cap: 'Общая капитализация',
      total_volume: 'Общий объём',
      BOTTOM_SHEET: { title: 'Период', periods: { '24H': '24ч', '7D': '7д', '30D': '30д' } },
    },
    not_found_change_filters: 'Ничего не найдено. Измените фильтры.',
    list_empty_text: 'На этом лаунчпаде пока нет прошедших продаж токенов.',
    LIST_ITEM: {
      date: 'Дата',
      raised: 'Привлечено',
      sale_price: 'Цена продажи',
      price: 'Цена',
      roi: 'ROI',
      ath_roi: 'ATH ROI',
    },
  },
  TAB_ACTIVE: {
    'search.placeholder': 'Поиск',
    not_found_change_filters: 'Ничего не найдено. Измените фильтры.',
    list_empty_text: 'На этом лаунчпаде сейчас нет активных продаж токенов.',
    LIST_ITEM: { till: 'До', raised: 'Сбор', sale_price: 'Цена продажи', initial_cap: 'Нач. капит.' },
  },
  TAB_UPCOMING: {
    'search.placeholder': 'Поиск',
    not_found_change_filters: 'Ничего не найдено. Измените фильтры.',
    list_empty_text: 'На этом лаунчпаде пока нет предстоящих продаж токенов.',
    LIST_ITEM: { when: 'Начало', raised: 'Сбор', sale_price: 'Цена продажи', initial_cap: 'Нач. капит.' },
  },
  FILTER_LIST: {
    'header.title': 'Фильтры',
    'header.btn.reset': 'Сбросить',
    'sort.values': { date: 'Дата', raise: 'Сбор', roi: 'ROI', ath_roi: 'ATH ROI' },
    market_cap: 'Капитализация',
    volume: 'Объём',
    funds_and_investors: 'Фонды и инвесторы',
    categories: 'Категории',
    tags: 'Теги',
    blockchain: 'Блокчейн',
  },
};
