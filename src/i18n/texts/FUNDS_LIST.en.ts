export const FUNDS_LIST = {
  MAIN: {
    'header.title': 'Crypto Funds and Investors',
    empty_result_$value: "Sorry, we couldn't find any matches for not “{{ text }}”",
    WIDGET_INVESTMENT_ACTIVITY: {
      title: 'Investment Activity',
      'status.range_lowest': 'Lowest',
      'status.range_low': 'Low',
      'status.range_normal': 'Normal',
      'status.range_high': 'High',
      'status.range_highest': 'Highest',
      BOTTOM_SHEET: {
        title: 'Investment Activity',
        info: 'Investment Activity - Current investor activity compared to the average monthly activity over the last 12 months',
      },
    },
    WIDGET_INVESTMENT_FOCUS: {
      title: 'Investment Focus',
      BOTTOM_SHEET: {
        title: 'Investment Focus',
        info: 'The most popular narratives in crypto over the past 180 days. Based on the number of closed funding rounds',
      },
    },
    WIDGET_TOP_INVESTORS: {
      title: 'Top Investors',
      BOTTOM_SHEET: {
        title: 'Top Investors',
        info: 'The 7 most active investors in crypto startups over the last 180 days. Sorted by the number of investment rounds for the period',
      },
    },
    'search.placeholder': 'Search',
    CARD: { retail_roi: 'Retail ROI', portfolio: 'Portfolio', last_deal: 'Last Deal' },
    'FUND_TIER_LABEL.tier': 'Tier',
  },
  FILTERS: {
    'header.title': 'Filters and Sorting',
    'header.reset': 'Reset All',
    'sort.label': 'Sort by',
    'sort.value': { default: 'Default', portfolio: 'Portfolio', last_deal: 'Last Deal' },
    'filter.label': 'Filter',
    'filter.value': {
      type: 'Type',
      tier: 'Tier',
      location: 'Location',
      retail_roi: 'Retail ROI',
      portfolio: 'Portfolio',
      funding_rounds: 'Funding Rounds',
      lead_investments: 'Lead Investments',
      preferred_stage: 'Preferred Stage',
      focus_area: 'Focus Area',
      main_funding_country: 'Main Funding Countries',
      avg_round_raise: 'Avg. Round Raise',
      'latest_deal.label': 'Latest Deal',
      'latest_deal.days': 'Days',
      'latest_deal.all': 'All',
    },
  },
};
