import type { SEARCH as English } from './SEARCH.en';
import type { Translated } from './Translated';

export const SEARCH: Translated<typeof English> = {
  MAIN: {
    'search.placeholder': 'Поиск',
    'search.btn.close': 'Закрыть',
    recent_searches: 'Недавние запросы',
    'btn.clear': 'Очистить',
    trending_coins_and_tokens: 'Монеты и токены в тренде',
    empty_result_$value: 'К сожалению, по запросу «{{ text }}» ничего не найдено',
    SEARCH_TYPE: {
      derivative: 'Деривативы',
      coin: 'Криптоактивы',
      ico: 'IDO/IEO/ICO',
      exchange: 'Биржи',
      'ido-platform': 'Лаунчпады',
      funding: 'Раунды финансирования',
      categories: 'Категории',
      tags: 'Теги',
      funds: 'Фонды',
      trending: 'В тренде',
    },
  },
};
