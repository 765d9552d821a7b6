import type { FUND_DETAIL as English } from './FUND_DETAIL.en';
import type { Translated } from './Translated';

const averageRoundsSize = {
  label: 'Средний размер раунда',
  BOTTOM_SHEET: {
    title: 'Средний размер раунда',
    info: 'Самые частые размеры раундов, в которых фонд участвовал в последнее время. По количеству закрытых раундов финансирования.',
  },
};

export const FUND_DETAIL: Translated<typeof English> = {
  'FUND_TIER_LABEL.tier': 'Уровень',
  'tabs.label': {
    overview: 'Обзор',
    portfolio: 'Портфель',
    funding_rounds: 'Раунды финансирования',
    team: 'Команда',
  },
  TAB_OVERVIEW: {
    whatIs: 'О фонде',
    view_all: 'Смотреть все',
    'RECENT_FUNDING_ROUNDS.title': 'Последние раунды финансирования',
    'SOCIAL_ACTIVITY.title': 'Активность в соцсетях',
    'FUND_TIER_LABEL.tier': 'Уровень',
    'LATEST_NEWS.title': 'Последние новости',
    INVESTMENT_OVERVIEW: {
      title: 'Обзор инвестиций',
      investments: 'Инвестиции',
      retail_roi: 'ROI розницы',
      top_investments: 'Лучшие инвестиции',
    },
    CURRENT_ACTIVITY: {
      title: 'Текущая активность фонда',
      focus_area: 'Направление',
      'switch.category': 'Категория',
      'switch.stage': 'Стадия',
    },
    AVERAGE_ROUNDS_SIZE: averageRoundsSize,
    MAIN_FUNDING_LOCATION: {
      label: 'Основной регион инвестиций',
      BOTTOM_SHEET: {
        title: 'Основной регион инвестиций',
        info: 'Самые популярные юрисдикции криптопроектов, в которые фонд инвестировал в последнее время. По количеству закрытых раундов финансирования.',
      },
    },
    FUNDING_ROUND_PREVIEW_CARD: { today: 'Сегодня', days_ago: '{{ days }} дн. назад' },
    TWITTER_SCORE: { followers: 'Подписчики', x_score: 'Рейтинг X' },
    LATEST_FOLLOWERS: {
      title: 'Следите за новыми подписками фонда',
      today: 'Сегодня',
      days_ago: '{{ days }} дн. назад',
    },
    TEAM: { title: 'Команда' },
    ABOUT_FUND: {
      title: 'О фонде {{ name }}',
      links: 'Ссылки',
      links_of: 'Ссылки {{ name }}',
      jurisdiction: 'Юрисдикция',
    },
    INVESTMENT_TRACK: {
      title: 'История инвестиций {{ name }}',
      no_data: 'Нет данных для графика',
      header_btn: { '3M': '3м', '6M': '6м', '1Y': '1г', '2Y': '2г', YTD: 'YTD', ALL: 'Всё' },
      months: {
        jan: 'Янв',
        feb: 'Фев',
        mar: 'Мар',
        apr: 'Апр',
        may: 'Май',
        jun: 'Июн',
        jul: 'Июл',
        aug: 'Авг',
        sep: 'Сен',
        oct: 'Окт',
        nov: 'Ноя',
        dec: 'Дек',
      },
    },
    MOST_VIEWED_FUNDS: { title: 'Самые просматриваемые фонды' },
  },
  TAB_PORTFOLIO: {
    WIDGETS: {
      watchlist_market_cap: 'Капитализация',
      watchlist_volume: 'Объём',
      top_gainers: 'Лидеры роста',
      top_losers: 'Лидеры падения',
      BOTTOM_SHEET: { title: 'Период', periods: { '24H': '24ч', '7D': '7д', '30D': '30д' } },
    },
    'search.placeholder': 'Поиск',
    table_header_name: 'Название',
    'table_header_price/24h': 'Цена / 24ч %',
    'table_header_m.cap/volume': 'Капит./Объём',
    empty_result_$value: 'К сожалению, по запросу «{{ text }}» ничего не найдено',
  },
  TAB_FUNDING_ROUNDS: {
    FOCUS_AREA: {
      label: 'Направление',
      BOTTOM_SHEET: {
        title: 'Направление',
        info: 'Самые популярные криптонарративы, в которые фонд инвестировал в последнее время. По количеству закрытых раундов финансирования.',
      },
    },
    INVESTMENT_STAGE: {
      label: 'Стадия инвестиций',
      BOTTOM_SHEET: {
        title: 'Стадия инвестиций',
        info: 'Самые популярные стадии финансирования, в которых фонд участвовал в последнее время. По количеству закрытых раундов финансирования.',
      },
    },
    AVERAGE_ROUNDS_SIZE: averageRoundsSize,
    'search.placeholder': 'Поиск',
    FUNDING_ROUND_PREVIEW_CARD: { date: 'Дата', raise: 'Привлечено' },
    'TWITTER_SCORE.x_score': 'Рейтинг X',
    empty_result_$value: 'К сожалению, по запросу «{{ text }}» ничего не найдено',
  },
};
