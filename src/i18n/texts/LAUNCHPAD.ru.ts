import type { LAUNCHPAD as English } from './LAUNCHPAD.en';
import type { Translated } from './Translated';

const listTabIdo = {
  not_found_change_filters: 'Ничего не найдено. Измените фильтры.',
  WIDGET: {
    OVERVIEW: {
      overview: 'Обзор',
      current_roi: 'Текущий ROI',
      ath_roi: 'ATH ROI',
      total_types: 'Всего {{ type }}',
      total_raise: 'Всего привлечено',
    },
    TRENDING: {
      trending_launchpads: 'Лаунчпады в тренде',
      views: 'просм.',
      ath_roi: 'ATH ROI',
      total_types: 'Всего {{ type }}',
      total_raise: 'Всего привлечено',
    },
    CATEGORIES: {
      title: 'Категории',
      date_6M: '6м',
      BOTTOM_SHEET: {
        info: 'Самые популярные нарративы в крипте за последние 6 месяцев. По всем публичным продажам на лаунчпадах.',
      },
    },
  },
  'search.placeholder': 'Поиск',
  filter: {
    'upcoming.label': 'Предстоящие',
    'active.label': 'Активные',
    periods: {
      'period.label': 'Период',
      '1_month': '1 месяц',
      '3_months': '3 месяца',
      '6_months': '6 месяцев',
      '1_year': '1 год',
      '3_years': '3 года',
      all: 'Всё время',
    },
  },
  LIST_ITEM: {
    current_roi: 'Текущий ROI',
    ath_roi: 'ATH ROI',
    'project_counts.active': 'Активные',
    'project_counts.upcoming': 'Предстоящие',
    'project_counts.total': 'Всего',
    rank: 'Ранг',
  },
};

export const LAUNCHPAD: Translated<typeof English> = {
  LIST: {
    'header.title': 'Лаунчпады',
    'tabs.labels': { ido: 'IDO-лаунчпады', cex: 'CEX-лаунчпады', ico: 'ICO-лаунчпады' },
  },
  LIST_FILTERS: {
    'header.title': 'Фильтры',
    'header.btn.reset': 'Сбросить',
    'sort.values': {
      default: 'По умолчанию',
      total_types: 'Всего {{ type }}',
      ath_roi: 'ATH ROI',
      roi: 'ROI',
    },
    blockchain: 'Блокчейн',
    _types: '{{ type }}',
    avg_roi: 'Средний ROI',
    avg_ath_roi: 'Средний ATH ROI',
    total_raised: 'Всего привлечено',
    popular_categories: 'Популярные категории',
    sum_market_cap: 'Суммарная капитализация',
    entry: 'Порог входа',
  },
  LIST_TAB_IDO: listTabIdo,
  LIST_TAB_ICO: listTabIdo,
  LIST_TAB_CEX: listTabIdo,
};
