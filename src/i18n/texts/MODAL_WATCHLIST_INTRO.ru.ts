import type { MODAL_WATCHLIST_INTRO as English } from './MODAL_WATCHLIST_INTRO.en';
import type { Translated } from './Translated';

export const MODAL_WATCHLIST_INTRO: Translated<typeof English> = {
  'title.to_create_watchlist':
    'Чтобы создать список избранного, зарегистри\u00ADруйтесь или войдите в аккаунт',
  track_your_favorite_coins: 'Следите за любимыми монетами',
  create_multiple_watchlists: 'Создавайте несколько списков с интересными монетами',
  'btn.create_account': 'Создать аккаунт',
  'btn.sign_in': 'Войти',
};
