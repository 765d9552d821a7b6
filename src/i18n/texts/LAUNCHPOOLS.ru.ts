import type { LAUNCHPOOLS as English } from './LAUNCHPOOLS.en';
import type { Translated } from './Translated';

export const LAUNCHPOOLS: Translated<typeof English, 'LIST_TAB_PAST/LIST_ITEM/x_score'> = {
  LIST: {
    'header.title': 'Лаунчпулы',
    'tabs.label': { upcoming: 'Предстоящие', active: 'Активные', past: 'Прошедшие' },
  },
  LIST_TAB_UPCOMING: {
    'search.placeholder': 'Поиск',
    empty_result_$value: 'К сожалению, по запросу «{{ text }}» ничего не найдено',
    not_found: 'Ничего не найдено',
    LIST_ITEM: {
      when: 'Начало',
      allocation: 'Аллокация',
      launchpad: 'Лаунчпад',
      pools: 'Пулы',
      investors: 'Инвесторы',
      x_score: 'Рейтинг X',
    },
  },
  LIST_TAB_ACTIVE: {
    'search.placeholder': 'Поиск',
    empty_result_$value: 'К сожалению, по запросу «{{ text }}» ничего не найдено',
    not_found: 'Ничего не найдено',
    LIST_ITEM: {
      till: 'До',
      allocation: 'Аллокация',
      launchpad: 'Лаунчпад',
      pools: 'Пулы',
      investors: 'Инвесторы',
      x_score: 'Рейтинг X',
    },
  },
  LIST_TAB_PAST: {
    'search.placeholder': 'Поиск',
    empty_result_$value: 'К сожалению, по запросу «{{ text }}» ничего не найдено',
    not_found: 'Ничего не найдено',
    LIST_ITEM: {
      ended: 'Завершён',
      launchpad: 'Лаунчпад',
      pools: 'Пулы',
      investors: 'Инвесторы',
      price: 'Цена',
      avg_reward: 'Ср. награда',
      ath_reward: 'Награда на ATH',
    },
  },
};
