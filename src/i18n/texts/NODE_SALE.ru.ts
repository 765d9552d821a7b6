import type { NODE_SALE as English } from './NODE_SALE.en';
import type { Translated } from './Translated';

export const NODE_SALE: Translated<typeof English> = {
  LIST: {
    'header.title': 'Продажи нод',
    'tabs.label': { upcoming: 'Предстоящие', active: 'Активные', past: 'Прошедшие' },
  },
  LIST_TAB_UPCOMING: {
    'search.placeholder': 'Поиск',
    empty_result_$value: 'К сожалению, по запросу «{{ text }}» ничего не найдено',
    not_found: 'Ничего не найдено',
    LIST_ITEM: {
      when: 'Начало',
      node_price: 'Цена ноды',
      launchpad: 'Лаунчпад',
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
      node_price: 'Цена ноды',
      launchpad: 'Лаунчпад',
      investors: 'Инвесторы',
      x_score: 'Рейтинг X',
    },
  },
  LIST_TAB_PAST: {
    'search.placeholder': 'Поиск',
    empty_result_$value: 'К сожалению, по запросу «{{ text }}» ничего не найдено',
    not_found: 'Ничего не найдено',
    LIST_ITEM: {
      ended: 'Конец',
      raise: 'Привлечено',
      node_price: 'Цена ноды',
      launchpad: 'Лаунчпад',
      investors: 'Инвесторы',
      x_score: 'Рейтинг X',
    },
  },
};
