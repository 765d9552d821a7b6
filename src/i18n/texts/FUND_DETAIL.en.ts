const averageRoundsSize = {
  label: 'Avg. Rounds Size',
  BOTTOM_SHEET: {
    title: 'Avg. Rounds Size',
    info: 'The most popular round sizes in which the fund has participated recently. Based on the number of closed funding rounds.',
  },
};

export const FUND_DETAIL = {
  'FUND_TIER_LABEL.tier': 'Tier',
  'tabs.label': {
    overview: 'Overview',
    portfolio: 'Portfolio',
    funding_rounds: 'Funding Rounds',
    team: 'Team',
  },
  TAB_OVERVIEW: {
    whatIs: 'About',
    view_all: 'View all',
    'RECENT_FUNDING_ROUNDS.title': 'Recent Funding Rounds',
    'SOCIAL_ACTIVITY.title': 'Social Activity',
    'FUND_TIER_LABEL.tier': 'Tier',
    'LATEST_NEWS.title': 'Latest News',
    INVESTMENT_OVERVIEW: {
      title: 'Investment Overview',
      investments: 'Investments',
      retail_roi: 'Retail ROI',
      top_investments: 'Top Investments',
    },
    CURRENT_ACTIVITY: {
      title: "Fund's Current Activity",
      focus_area: 'Focus area',
      'switch.category': 'Category',
      'switch.stage': 'Stage',
    },
    AVERAGE_ROUNDS_SIZE: averageRoundsSize,
    MAIN_FUNDING_LOCATION: {
      label: 'Main Funding Location',
      BOTTOM_SHEET: {
        title: 'Main Funding Location',
        info: 'The most popular jurisdictions of crypto projects in which the fund has been investing recently. Based on the number of closed funding rounds.',
      },
    },
    FUNDING_ROUND_PREVIEW_CARD: { today: 'Today', days_ago: '{{ days }} days ago' },
    TWITTER_SCORE: { followers: 'Followers', x_score: 'X Score' },
    LATEST_FOLLOWERS: {
      title: "Track the Fund's Latest Followings",
      today: 'Today',
      days_ago: '{{ days }} days ago',
    },
    TEAM: { title: 'Team' },
    ABOUT_FUND: {
      title: 'About {{ name }}',
      links: 'Links',
      links_of: '{{ name }} Links',
      jurisdiction: 'Jurisdiction',
    },
    INVESTMENT_TRACK: {
      title: '{{ name }} Investment Track',
      no_data: 'No chart data available',
      header_btn: { '3M': '3M', '6M': '6M', '1Y': '1Y', '2Y': '2Y', YTD: 'YTD', ALL: 'ALL' },
      months: {
        jan: 'Jan',
        feb: 'Feb',
        mar: 'Mar',
        apr: 'Apr',
        may: 'May',
        jun: 'Jun',
        jul: 'Jul',
        aug: 'Aug',
        sep: 'Sep',
        oct: 'Oct',
        nov: 'Nov',
        dec: 'Dec',
      },
    },
    MOST_VIEWED_FUNDS: { title: 'Most Viewed Funds' },
  },
  TAB_PORTFOLIO: {
    WIDGETS: {
      watchlist_market_cap: 'Market Cap',
      watchlist_volume: 'Volume',
      top_gainers: 'Top Gainers',
      top_losers: 'Top Losers',
      BOTTOM_SHEET: { title: 'Period Change', periods: { '24H': '24H', '7D': '7D', '30D': '30D' } },
    },
    'search.placeholder': 'Search',
    table_header_name: 'Name',
    'table_header_price/24h': 'Price / 24h %',
    'table_header_m.cap/volume': 'M.Cap/Volume',
    empty_result_$value: "Sorry, we couldn't find any matches for not “{{ text }}”",
  },
  TAB_FUNDING_ROUNDS: {
    FOCUS_AREA: {
      label: 'Focus Area',
      BOTTOM_SHEET: {
        title: 'Focus Area',
        info: 'The most popular narratives in cryptocurrency that the fund has been investing in recently. Based on the number of closed funding rounds.',
      },
    },
    INVESTMENT_STAGE: {
      label: 'Investment Stage',
      BOTTOM_SHEET: {
        title: 'Investment Stage',
        info: 'The most popular funding stages in which the fund has participated recently. Based on the number of closed funding rounds.',
      },
    },
    AVERAGE_ROUNDS_SIZE: averageRoundsSize,
    'search.placeholder': 'Search',
    FUNDING_ROUND_PREVIEW_CARD: { date: 'Date', raise: 'Raise' },
    'TWITTER_SCORE.x_score': 'X Score',
    empty_result_$value: "Sorry, we couldn't find any matches for not “{{ text }}”",
  },
};
