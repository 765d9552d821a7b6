import type { COINS_CATEGORIES as English } from './COINS_CATEGORIES.en';
import type { Translated } from './Translated';

const categories = {
  'header.title': 'Категории',
  'table.header': { name: 'Название', 'price/$period': 'Цена/{{period}}', 'm_cap/volume': 'Капит./Объём' },
  not_found_change_filters: 'Ничего не найдено. Измените фильтры.',
  period_change: 'Период',
  PERIODS: { '24H': '24ч', '7D': '7д', '14D': '14д', '30D': '30д', '3M': '3м', '6M': '6м', '1Y': '1г' },
};

export const COINS_CATEGORIES: Translated<typeof English> = {
  CATEGORIES: categories,
  TAGS: categories,
  FILTERS: {
    'header.title': 'Фильтры',
    'header.reset': 'Сбросить',
    market_cap: 'Капитализация',
    fully_diluted_valuation: 'Полностью разводнённая оценка',
    circulating_supply: 'Предложение в обращении',
    volume: 'Объём',
    rank: 'Ранг',
    type: 'Тип',
    coin_type: {
      all: 'Все',
      token: 'Токен',
      coin: 'Монета',
      etf: 'ETF',
      'leveraged-token': 'Токен с плечом',
    },
    category: 'Категория',
    tags_sub_category: 'Теги (подкатегории)',
    funds_and_investors: 'Фонды и инвесторы',
    trading_on: 'Торгуется на',
    blockchain: 'Блокчейн',
  },
};
