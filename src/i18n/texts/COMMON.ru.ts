import type { COMMON as English } from './COMMON.en';
import type { Translated } from './Translated';

export const COMMON: Translated<typeof English> = {
  'header.reset': 'Сбросить',
  'search.placeholder': 'Поиск',
  empty_result_$value: 'К сожалению, по запросу «{{ text }}» ничего не найдено',
  not_found_change_filters: 'Ничего не найдено. Измените фильтры.',
  view_all: 'Смотреть все',
  period_change: 'Период',
  'PERIODS.24H': '24ч',
  'PERIODS.7D': '7д',
  'PERIODS.14D': '14д',
  'PERIODS.30D': '30д',
  'PERIODS.3M': '3м',
  'PERIODS.6M': '6м',
  'PERIODS.MTD': 'MTD',
  'PERIODS.YTD': 'YTD',
  'PERIODS.1Y': '1г',
  'PERIODS.ALL': 'Всё',
};
