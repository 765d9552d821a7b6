export const NODE_SALE = {
  LIST: {
    'header.title': 'Node Sales',
    'tabs.label': { upcoming: 'Upcoming', active: 'Active', past: 'Past' },
  },
  LIST_TAB_UPCOMING: {
    'search.placeholder': 'Search',
    empty_result_$value: "Sorry, we couldn't find any matches for not “{{ text }}”",
    not_found: 'Not Found',
    LIST_ITEM: {
      when: 'When',
      node_price: 'Node Price',
      launchpad: 'Launchpad',
      investors: 'Investors',
      x_score: 'Rari Score',
    },
  },
  LIST_TAB_ACTIVE: {
    'search.placeholder': 'Search',
    empty_result_$value: "Sorry, we couldn't find any matches for not “{{ text }}”",
    not_found: 'Not Found',
    LIST_ITEM: {
      till: 'Till',
      node_price: 'Node Price',
      launchpad: 'Launchpad',
      investors: 'Investors',
      x_score: 'Rari Score',
    },
  },
  LIST_TAB_PAST: {
    'search.placeholder': 'Search',
    empty_result_$value: "Sorry, we couldn't find any matches for not “{{ text }}”",
    not_found: 'Not Found',
    LIST_ITEM: {
      ended: 'Ended',
      raise: 'Raise',
      node_price: 'Node Price',
      launchpad: 'Launchpad',
      investors: 'Investors',
      x_score: 'Rari Score',
    },
  },
};
