import type { HOME as English } from './HOME.en';
import type { Translated } from './Translated';

export const HOME: Translated<typeof English> = {
  whats_new: 'Что нового',
  view_all: 'Смотреть все',
  'most_active.label': 'Самые активные',
  'most_active.top_gainers': 'Лидеры роста',
  'most_active.top_losers': 'Лидеры падения',
  'most_active.memes': 'Мемы',
  'most_active.new_ath': 'Новые ATH',
  'most_active.new_atl': 'Новые ATL',
  'most_active.nothing': 'Сегодня таких монет нет',
  top_coins: 'Топ монет',
  'insights&news': 'Аналитика и новости',
  insights: 'Аналитика',
  news: 'Новости',
  trending: 'В тренде',
  global_info: {
    currencies: 'Криптовалюты',
    market_cap: 'Капитализация',
    '24h_spot_volume': 'Объём за 24ч',
    btc_dominance: 'Доминация BTC',
    eth_gas: 'Газ ETH',
  },
  FEATURED: {
    title: 'Разделы',
    token_unlock: { title: 'Разблокировки', text: 'Календарь и графики разблокировок' },
    funds: { title: 'Фонды', text: 'Главное о венчурных фондах и инвесторах' },
    token_sales: { title: 'Продажи токенов', text: 'Прошлые и будущие IDO, ICO и IEO' },
    funding_rounds: { title: 'Финансирование', text: 'Свежие венчурные инвестиции в крипту' },
    earn_hub: { title: 'Заработок', text: 'Награды за звездолёты' },
    alerts: { title: 'Оповещения', text: 'Настройка ценовых оповещений' },
    content_center: { title: 'Аналитика', text: 'Аналитика, отчёты, новости, медиа' },
    drop_hunting: { title: 'Дропхантинг', text: 'Аирдропы и активности' },
    launchpads: { title: 'Лаунчпады', text: 'Платформы IDO/IEO/ICO' },
  },
  MARKET_WIDGETS: {
    title: 'Обзор рынка',
    FEAR_GREED: {
      title: 'Страх и жадность',
      status: {
        extreme_fear: 'Сильный страх',
        fear: 'Страх',
        neutral: 'Нейтрально',
        greed: 'Жадность',
        extreme_greed: 'Сильная жадность',
      },
    },
    BTC_DOMINANCE: { title: 'Доминация BTC' },
    MARKET_CAP: { title: 'Капитализация' },
    ALTCOIN_INDEX: {
      title: 'Индекс альткоинов',
      bitcoin_season: 'Сезон биткоина',
      altcoin_season: 'Сезон альткоинов',
    },
    BS: {
      title: 'Выберите второй виджет',
      subtitle: 'Индекс страха и жадности останется на месте',
      'btn.cancel': 'Отмена',
      'btn.save': 'Сохранить',
    },
  },
  ONBOARDING_WIDGET_WATCHLIST: {
    title: 'Следите за монетами',
    text: 'Добавьте монеты, чтобы видеть их динамику',
    btn: 'Выбрать монеты',
  },
  ONBOARDING_WIDGET_PRICE_ALERT: {
    title: 'Создайте первое оповещение',
    text: 'Настройте оповещения, чтобы не проверять цены вручную и реагировать вовремя',
    btn: 'Создать',
  },
  ONBOARDING_WIDGET_PORTFOLIO: {
    title: 'Добавьте свой портфель',
    text: 'Подключите кошелёк или добавьте активы вручную, чтобы видеть баланс и PnL',
    btn: 'Добавить',
  },
};
