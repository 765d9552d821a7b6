export const LAUNCHPOOLS = {
  LIST: {
    'header.title': 'Launchpools',
    'tabs.label': { upcoming: 'Upcoming', active: 'Active', past: 'Past' },
  },
  LIST_TAB_UPCOMING: {
    'search.placeholder': 'Search',
    empty_result_$value: "Sorry, we couldn't find any matches for not “{{ text }}”",
    not_found: 'Not Found',
    LIST_ITEM: {
      when: 'When',
      allocation: 'Allocation',
      launchpad: 'Launchpad',
      pools: 'Pools',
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
      allocation: 'Allocation',
      launchpad: 'Launchpad',
      pools: 'Pools',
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
      launchpad: 'Launchpad',
      pools: 'Pools',
      investors: 'Investors',
      price: 'Price',
      avg_reward: 'Avg.Reward',
      ath_reward: 'ATH.Reward',
      x_score: 'Rari Score',
    },
  },
};
