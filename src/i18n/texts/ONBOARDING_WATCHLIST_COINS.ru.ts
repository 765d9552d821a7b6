import type { ONBOARDING_WATCHLIST_COINS as English } from './ONBOARDING_WATCHLIST_COINS.en';
import type { Translated } from './Translated';

export const ONBOARDING_WATCHLIST_COINS: Translated<typeof English> = {
  back: 'Назад',
  skip: 'Пропустить',
  title: 'Выберите монеты',
  text: 'Добавьте несколько монет в избранное. Позже это можно изменить.',
  'search.placeholder': 'Поиск',
  'ship.top100': 'Топ-100',
  'ship.market_leaders': 'Лидеры рынка',
  'ship.memes': 'Мемы',
  'btn.add_$count_coins': 'Добавить монеты: {{ count }}',
  empty_result_$value: 'К сожалению, по запросу «{{ text }}» ничего не найдено',
};
