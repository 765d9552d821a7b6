import type { CONTENT_CENTER as English } from './CONTENT_CENTER.en';
import type { Translated } from './Translated';

export const CONTENT_CENTER: Translated<typeof English> = {
  MAIN: {
    'header.title': 'Аналитика и новости',
    'tabs.labels': { all: 'Все', news: 'Новости', insights: 'Аналитика' },
  },
  MAIN_TAB_ALL: {
    not_found_change_filters: 'Ничего не найдено. Измените фильтры.',
    insights: 'Аналитика',
    news: 'Новости',
    see_all: 'Смотреть все',
    min_to_read: 'мин чтения',
    by_$name: 'автор: {{ name }}',
  },
  MAIN_TAB_ARTICLES: { not_found_change_filters: 'Ничего не найдено. Измените фильтры.' },
  MAIN_TAB_NEWS: { not_found_change_filters: 'Ничего не найдено. Измените фильтры.' },
  SEARCH: {
    empty_result_$value: 'К сожалению, по запросу «{{ text }}» ничего не найдено',
    'search.placeholder': 'Поиск',
    'btn.close': 'Закрыть',
  },
  SOURCES: {
    'header.title': 'Источники',
    'header.btn.reset': 'Сбросить',
    'search.placeholder': 'Поиск',
    empty_result_$value: 'К сожалению, по запросу «{{ text }}» ничего не найдено',
  },
  NEWS_DETAIL: { min_to_read: 'мин чтения', by_$name: 'автор: {{ name }}' },
  ARTICLE_DETAIL: { min_to_read: 'мин чтения', by_$name: 'автор: {{ name }}' },
};
