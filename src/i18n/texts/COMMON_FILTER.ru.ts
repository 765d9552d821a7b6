import type { COMMON_FILTER as English } from './COMMON_FILTER.en';
import type { Translated } from './Translated';

const range = { 'header.reset': 'Сбросить', from: 'От', to: 'До' };

export const COMMON_FILTER: Translated<typeof English> = {
  RANGE: range,
  CHECKBOX: {
    'header.reset': 'Сбросить',
    'search.placeholder': 'Поиск',
    'CONDITION.or': 'Или',
    'CONDITION.and': 'И',
    early_stage_only: 'Только ранняя стадия',
    empty_result_$value: 'К сожалению, по запросу «{{ text }}» ничего не найдено',
  },
  CALENDAR: { 'header.title': 'Выберите период', 'header.reset': 'Сбросить' },
  SINGLE_RANGE: { 'header.reset': 'Сбросить', from: 'От' },
  VESTING_LIST_VESTING: range,
  CIRCULATING_SUPPLY: range,
  PRICE_CHANGE_USD: range,
};
