/** What parts of the kit say on a screen that has no words of its own for it. */
export const COMMON = {
  'header.reset': 'Reset',
  'search.placeholder': 'Search',
  empty_result_$value: "Sorry, we couldn't find any matches for “{{ text }}”",
  not_found_change_filters: 'Not found. Change filters.',
  view_all: 'View all',
  period_change: 'Period Change',
  'PERIODS.24H': '24H',
  'PERIODS.7D': '7D',
  'PERIODS.14D': '14D',
  'PERIODS.30D': '30D',
  'PERIODS.3M': '3M',
  'PERIODS.6M': '6M',
  'PERIODS.MTD': 'MTD',
  'PERIODS.YTD': 'YTD',
  'PERIODS.1Y': '1Y',
  'PERIODS.ALL': 'ALL',
};
