import type { FUNDING_ROUNDS as English } from './FUNDING_ROUNDS.en';
import type { Translated } from './Translated';

export const FUNDING_ROUNDS: Translated<typeof English> = {
  LIST: {
    header: 'Раунды финансирования',
    'search.placeholder': 'Поиск',
    CARD: {
      date: 'Дата',
      raise: 'Привлечено',
      followers: 'Подписчики',
      investors: 'Инвесторы',
      x_score: 'Рейтинг X',
      lead: 'Лид',
    },
    not_found_change_filters: 'Ничего не найдено. Измените фильтры.',
  },
  SETTINGS: {
    'header.title': 'Фильтры',
    'header.reset': 'Сбросить',
    'sort_by.label': 'Сортировка',
    'sort_by.date': 'Дата',
    'sort_by.raise': 'Привлечено',
    'filter.label': 'Фильтр',
    raise: 'Привлечено',
    total_raise: 'Всего привлечено',
    funds_and_investors: 'Фонды и инвесторы',
    lead_investors: 'Лид-инвесторы',
    tier: 'Уровень',
    fund_type: 'Тип фонда',
    announcement_date: 'Дата анонса',
    funding_stage: 'Стадия финансирования',
    category: 'Категория',
    tags_subcategory: 'Теги (подкатегории)',
    x_score: 'Рейтинг X',
    'token_trading_status.label': 'Статус торгов токеном',
    'token_trading_status.values': { All: 'Все', Traded: 'Торгуется', 'Not Traded': 'Не торгуется' },
    early_stage_only: 'Только ранняя стадия',
    valuation: 'Оценка',
    ecosystems: 'Экосистемы',
    jurisdiction: 'Юрисдикция',
  },
};
