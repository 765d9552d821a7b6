export const TABS_BOTTOM_STACK = {
  TABS: { home: 'Home', coins: 'Coins', portfolio: 'Portfolio', watchlist: 'Watchlist' },
  CENTER_MENU: {
    token_sale: { title: 'Token Sale', subTitle: 'Past and Upcoming IDO, ICO and IEO' },
    funding_rounds: { title: 'Funding Rounds', subTitle: 'Recent Crypto VC Investments' },
    alerts: { title: 'Alerts', subTitle: 'Create and Manage Price Alerts ' },
    earn: { title: 'Earn', subTitle: 'Earn Spaceships and Get Rewards' },
    content_center: { title: 'Insights & News', subTitle: 'Insights, Reports, News, Media' },
    funds: { title: 'Funds', subTitle: 'Crypto portfolios of VC funds and investors' },
    token_unlock: { title: 'Token Unlocks', subTitle: 'Token unlocks calendar and vesting schedule' },
    drop_hunting: { title: 'Drop Hunting', subTitle: 'Potential airdrops and activities' },
    launchpads: { title: 'Launchpads', subTitle: 'IDO/IEO/ICO platforms' },
    launchpools: { title: 'Launchpools', subTitle: 'Active, Past and Upcoming Launchpool' },
    node_sale: { title: 'Node Sales', subTitle: 'Active, Past and Upcoming Node Sales' },
  },
};
