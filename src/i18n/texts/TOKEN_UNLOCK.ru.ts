import type { TOKEN_UNLOCK as English } from './TOKEN_UNLOCK.en';
import type { Translated } from './Translated';

export const TOKEN_UNLOCK: Translated<typeof English> = {
  LIST: {
    'header.title': 'Разблокировки токенов',
    'search.placeholder': 'Поиск',
    small_unlock_switch: {
      label: 'Малые разблокировки',
      tooltip: 'Показывать проекты, где следующая разблокировка\nменьше 1% текущей капитализации',
    },
    VESTING_LIST_ITEM: { today: 'Сегодня', 'of_m.cap': 'от капит.' },
    empty_result_$value: 'К сожалению, по запросу «{{ text }}» ничего не найдено',
  },
  FILTERS: {
    'header.title': 'Фильтры',
    'header.reset': 'Сбросить',
    sort: {
      label: 'Сортировка',
      value: {
        date: 'Дата',
        next_unlock: 'Следующая разблокировка',
        unlocked: 'Разблокировано',
        locked: 'Заблокировано',
      },
    },
    'filter.label': 'Фильтр',
    'vesting.label': 'Вестинг',
    'vesting.range.next_unlock/m.cap': 'След. разблокировка / Капит.',
    'vesting.range.unlocked/total_supply': 'Разблокировано / Общее предложение',
    market_cap: 'Капитализация',
    fully_diluted_valuation: 'Полностью разводнённая оценка',
    'circulating_supply.label': 'Предложение в обращении',
    'circulating_supply.range.%_of_max_supply_in_circulation': '% макс. предложения в обращении',
    'price_change_usd.label': 'Изменение цены в USD',
    'price_change_usd.range.24h': 'Изменение цены за 24 часа',
    'price_change_usd.range.7d': 'Изменение цены за 7 дней',
    'price_change_usd.range.30d': 'Изменение цены за 30 дней',
    volume_24h: 'Объём (24ч)',
    trading_on: 'Торгуется на',
    funds: 'Фонды',
    blockchain: 'Блокчейн',
    categories: 'Категории',
    tags: 'Теги',
    ecosystems: 'Экосистемы',
  },
};
