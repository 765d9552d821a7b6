const listTabIdo = {
  not_found_change_filters: 'Not found. Change filters.',
  WIDGET: {
    OVERVIEW: {
      overview: 'Overview',
      current_roi: 'Current ROI',
      ath_roi: 'ATH ROI',
      total_types: 'Total {{ type }}s',
      total_raise: 'Total Raise',
    },
    TRENDING: {
      trending_launchpads: 'Trending Launchpads',
      views: 'Views',
      ath_roi: 'ATH ROI',
      total_types: 'Total {{ type }}s',
      total_raise: 'Total Raise',
    },
    CATEGORIES: {
      title: 'Categories',
      date_6M: '6M',
      BOTTOM_SHEET: {
        info: 'The most popular narratives in crypto over the past 6 months. Based on all public sales on Launchpads.',
      },
    },
  },
  'search.placeholder': 'Search',
  filter: {
    'upcoming.label': 'Upcoming',
    'active.label': 'Active',
    periods: {
      'period.label': 'Period',
      '1_month': '1 month',
      '3_months': '3 months',
      '6_months': '6 months',
      '1_year': '1 year',
      '3_years': '3 years',
      all: 'All',
    },
  },
  LIST_ITEM: {
    current_roi: 'Current ROI',
    ath_roi: 'ATH ROI',
    'project_counts.active': 'Active',
    'project_counts.upcoming': 'Upcoming',
    'project_counts.total': 'Total',
    rank: 'Rank',
  },
};

export const LAUNCHPAD = {
  LIST: {
    'header.title': 'Launchpads',
    'tabs.labels': { ido: 'IDO Launchpads', cex: 'CEX Launchpads', ico: 'ICO Launchpads' },
  },
  LIST_FILTERS: {
    'header.title': 'Filters',
    'header.btn.reset': 'Reset All',
    'sort.values': { default: 'Default', total_types: 'Total {{ type }}s', ath_roi: 'ATH ROI', roi: 'ROI' },
    blockchain: 'Blockchain',
    _types: '{{ type }}s',
    avg_roi: 'Avg. ROI',
    avg_ath_roi: 'Avg. ATH ROI',
    total_raised: 'Total raised',
    popular_categories: 'Popular Categories',
    sum_market_cap: 'Sum Market Cap',
    entry: 'Entry',
  },
  LIST_TAB_IDO: listTabIdo,
  LIST_TAB_ICO: listTabIdo,
  LIST_TAB_CEX: listTabIdo,
};
