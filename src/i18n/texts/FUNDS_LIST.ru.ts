import type { FUNDS_LIST as English } from './FUNDS_LIST.en';
import type { Translated } from './Translated';

export const FUNDS_LIST: Translated<typeof English> = {
  MAIN: {
    'header.title': 'Криптофонды и инвесторы',
    empty_result_$value: 'К сожалению, по запросу «{{ text }}» ничего не найдено',
    WIDGET_INVESTMENT_ACTIVITY: {
      title: 'Инвестиционная активность',
      'status.range_lowest': 'Минимум',
      'status.range_low': 'Низкая',
      'status.range_normal': 'Обычная',
      'status.range_high': 'Высокая',
      'status.range_highest': 'Максимум',
      BOTTOM_SHEET: {
        title: 'Инвестиционная активность',
        info: 'Инвестиционная активность — текущая активность инвесторов по сравнению со среднемесячной за последние 12 месяцев',
      },
    },
    WIDGET_INVESTMENT_FOCUS: {
      title: 'Фокус инвестиций',
      BOTTOM_SHEET: {
        title: 'Фокус инвестиций',
        info: 'Самые популярные нарративы в крипте за последние 180 дней. По количеству закрытых раундов финансирования',
      },
    },
    WIDGET_TOP_INVESTORS: {
      title: 'Топ инвесторов',
      BOTTOM_SHEET: {
        title: 'Топ инвесторов',
        info: '7 самых активных инвесторов в криптостартапы за последние 180 дней. По количеству инвестиционных раундов за период',
      },
    },
    'search.placeholder': 'Поиск',
    CARD: { retail_roi: 'ROI розницы', portfolio: 'Портфель', last_deal: 'Последняя сделка' },
    'FUND_TIER_LABEL.tier': 'Уровень',
  },
  FILTERS: {
    'header.title': 'Фильтры',
    'header.reset': 'Сбросить',
    'sort.label': 'Сортировка',
    'sort.value': { default: 'По умолчанию', portfolio: 'Портфель', last_deal: 'Последняя сделка' },
    'filter.label': 'Фильтр',
    'filter.value': {
      type: 'Тип',
      tier: 'Уровень',
      location: 'Местоположение',
      retail_roi: 'ROI розницы',
      portfolio: 'Портфель',
      funding_rounds: 'Раунды финансирования',
      lead_investments: 'Лид-инвестиции',
      preferred_stage: 'Предпочитаемая стадия',
      focus_area: 'Направление',
      main_funding_country: 'Основные страны финансирования',
      avg_round_raise: 'Средний размер раунда',
      'latest_deal.label': 'Последняя сделка',
      'latest_deal.days': 'дн.',
      'latest_deal.all': 'Все',
    },
  },
};
