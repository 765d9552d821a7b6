const range = { 'header.reset': 'Reset', from: 'From', to: 'To' };

export const COMMON_FILTER = {
  RANGE: range,
  CHECKBOX: {
    'header.reset': 'Reset',
    'search.placeholder': 'Search',
    'CONDITION.or': 'Or',
    'CONDITION.and': 'And',
    early_stage_only: 'Early Stage Only',
    empty_result_$value: "Sorry, we couldn't find any matches for not “{{ text }}”",
  },
  CALENDAR: { 'header.title': 'Set Period', 'header.reset': 'Reset' },
  SINGLE_RANGE: { 'header.reset': 'Reset', from: 'From' },
  VESTING_LIST_VESTING: range,
  CIRCULATING_SUPPLY: range,
  PRICE_CHANGE_USD: range,
};
