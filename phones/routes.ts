import { EnumCoinsList, EnumConditions } from '@/core/enums';
import type { RouteName } from '@/core/routes';
import { initFilterList, initialFilter } from '@/core/store';

/** A route of the root stack, what it is handed, and a text that only its loaded content shows. */
export type Place = [route: RouteName, params: object | undefined, text: string | RegExp];

/**
 * Something is pressed there: what bears the text, else the first thing below it. Where that does nothing, or harm,
 * the line ends with the name of something else.
 */
export type Visit = [...Place, press?: string | RegExp];

/** A screen of the stack that the route stands for. */
const on = (screen: RouteName, params?: object) => ({ screen, params });

/** The same, above the stack's first screen, which loads what both show. */
const above = (screen: RouteName, params?: object) => ({ screen, params, initial: false });

const bitcoin = { coinKey: 'bitcoin' };
const arbitrum = { coinKey: 'arbitrum' };
const fund = { slug: 'amberlight-capital' };
const fundTab = (screen: RouteName) => on('FUND_DETAIL', { ...fund, screen });
const watchList = { id: 1, name: 'Moon', color: '#0587FF', coins: [] };
const ignore = () => {};
const coinTab = (initialTab: RouteName, coinKey = 'bitcoin') =>
  on('COIN_DETAIL__MAIN', { coinKey, initialTab });
const launchpadTab = (screen: RouteName) => on('LAUNCHPAD_DETAIL__MAIN', { key: 'sproutpad', screen });
const portfolioTab = (tab: RouteName) => on('TABS_PORTFOLIO', on('PORTFOLIO__MAIN', on(tab)));
const earnTab = (tab: RouteName) => on('EARN_HUB__MAIN', on(tab));
const ownReward = { id: 1, slug: 'chart-tool-month', title: 'A month of Plotwise Pro', amount: 150 };
const movedCoin = { text: 'Tether (USDT)', value: { key: 'tether', name: 'Tether', symbol: 'USDT' } };
const range = { onChange: ignore, marks: [0, 10, 20] };

/** What is shown to those who haven't signed in. */
export const visitsOfGuests: Visit[] = [
  ['ONBOARDING_STACK', undefined, 'Continue with Email'],
  ['TABS_BOTTOM_STACK', on('TABS_PORTFOLIO'), 'Start Tracking Your Cryptocurrency Portfolio'],
  ['TABS_BOTTOM_STACK', on('TABS_WATCHLIST'), 'Track your favorite coins'],
  ['MODAL_WATCHLIST_INTRO', undefined, 'Track your favorite coins'],
  ['MODAL_PRICE_ALERT_UN_AUTH', undefined, 'Create price alerts with various parameters'],
  ['AUTH_STACK', undefined, 'Welcome back'],
  ['AUTH_STACK', on('AUTH__SIGN_UP'), 'Terms of Service'],
  ['AUTH_STACK', on('AUTH__FORGOT_PASSWORD'), 'Set your new password'],
  ['AUTH_STACK', on('AUTH__WEBVIEW_TWITTER', { onSubmit: ignore }), 'Sign in via Twitter'],
  [
    'AUTH_STACK',
    on('AUTH__SIGN_UP_SET_EMAIL_STACK', on('AUTH__SIGN_UP_SET_EMAIL', {})),
    'Email verification',
  ],
  [
    'AUTH_STACK',
    on('AUTH__SIGN_UP_SET_EMAIL_STACK', on('AUTH__SIGN_UP_SET_EMAIL_CONFIRM', {})),
    'E-mail confirmation',
  ],
];

/** Lists that go on when somebody reaches their end. */
export const longLists: Place[] = [
  ['TABS_BOTTOM_STACK', on('TABS_COINS'), 'Bitcoin'],
  ['COIN_DETAIL_STACK', coinTab('COIN_DETAIL__TAB_MARKETS'), 'BTC/USDT'],
  ['COIN_DETAIL_STACK', coinTab('COIN_DETAIL__TAB_NEWS'), 'See All Crypto News'],
  ['CONTENT_CENTER_STACK', on('CONTENT_CENTER__MAIN', on('CONTENT_CENTER__MAIN_TAB_NEWS')), 'Markets'],
  ['TOKEN_UNLOCK_STACK', undefined, /of M.Cap/],
  ['FUNDING_ROUNDS_STACK', undefined, 'Followers'],
  ['TOKEN_SALES_STACK', on('TOKEN_SALES__LIST', on('TOKEN_SALES__LIST_TAB_PAST')), 'ATH ROI'],
  ['FUNDS_LIST_STACK', undefined, 'Amberlight Capital'],
  ['FUND_DETAIL_STACK', fundTab('FUND_DETAIL__TAB_FUNDING_ROUNDS'), /^Raise/],
  ['DROP_HUNTING_STACK', undefined, /^Investors$/],
];

/**
 * Every other screen of the app, opened as the app does it, by somebody who is signed in to the demo account.
 * A new screen joins with a line.
 */
export const visits: Visit[] = [
  ['ONBOARDING_STACK', on('ONBOARDING_SELECT_SECTIONS'), 'Choose what you want to track'],
  ['ONBOARDING_STACK', on('ONBOARDING_WATCHLIST_COINS'), 'Bitcoin'],
  ['ONBOARDING_STACK', on('ONBOARDING_NOTIFICATIONS'), 'Enable Notifications'],
  ['ONBOARDING_STACK', on('ONBOARDING_SETTINGS'), 'Customize the app for yourself'],

  ['TABS_BOTTOM_STACK', on('TABS_HOME'), 'Fear & Greed'],
  ['TABS_BOTTOM_STACK', on('TABS_COINS', on('COINS_LIST', on('COINS_LIST__TAB_CATEGORIES'))), 'Stablecoin'],
  ['TABS_BOTTOM_STACK', on('TABS_COINS', on('COINS_LIST', on('COINS_LIST__TAB_GAINERS'))), /%$/],
  ['TABS_BOTTOM_STACK', on('TABS_COINS', on('COINS_LIST', on('COINS_LIST__TAB_LOSERS'))), /%$/],
  ['TABS_BOTTOM_STACK', on('TABS_COINS', on('COINS_LIST', on('COINS_LIST__TAB_NEW_ATH'))), /%$/],
  ['TABS_BOTTOM_STACK', on('TABS_COINS', on('COINS_LIST', on('COINS_LIST__TAB_NEW_ATL'))), /%$/],
  ['TABS_BOTTOM_STACK', on('TABS_PORTFOLIO'), 'Total Balance'],
  ['TABS_BOTTOM_STACK', portfolioTab('PORTFOLIO_TRACKER__TAB_ALLOCATION'), 'Solana'],
  ['TABS_BOTTOM_STACK', portfolioTab('PORTFOLIO_TRACKER__TAB_TRANSACTIONS'), 'Received'],

  ['TABS_BOTTOM_STACK', on('TABS_WATCHLIST'), 'Chainlink'],
  ['WATCHLIST_COINS_STACK', on('WATCHLIST_COINS__SELECT_WATCHLIST'), 'Favourites'],
  ['WATCHLIST_COINS_STACK', on('WATCHLIST_COINS__CREATE_WATCHLIST'), 'Watchlist Name'],
  ['WATCHLIST_COINS_STACK', on('WATCHLIST_COINS__RENAME_WATCHLIST', { watchList }), 'Rename Moon'],
  ['WATCHLIST_COINS_STACK', on('WATCHLIST_COINS__ADD_COINS', { watchList }), 'Bitcoin'],

  ['SETTINGS_STACK', undefined, 'Log Out', 'Language'],
  ['SETTINGS_STACK', on('SETTINGS__CHANGE_PASSWORD'), 'Update Password'],
  ['SETTINGS_STACK', on('SETTINGS__SCAN_QR_CODE', { title: 'Scan QR-Code' }), 'Scan QR-Code'],
  ['SETTINGS_STACK', on('SETTINGS__ISSUE_REPORT'), 'Send Report'],
  ['SETTINGS_STACK', on('SETTINGS__SELECT_DEFAULT_LANDING'), 'Default Landing'],
  ['SETTINGS_STACK', on('SETTINGS__SELECT_LANGUAGE'), 'Русский'],
  // What follows is read in English again.
  ['SETTINGS_STACK', on('SETTINGS__SELECT_LANGUAGE'), 'English'],
  ['SETTINGS_STACK', on('SETTINGS__MAIN_CURRENCY'), 'Euro'],
  ['SETTINGS_STACK', on('SETTINGS__MAIN_CURRENCY', on('SETTINGS__MAIN_CURRENCY_TAB_CRYPTO')), 'USD Coin'],

  ['SEARCH_STACK', undefined, 'Trending Coins and Tokens'],
  ['CONTENT_CENTER_STACK', on('CONTENT_CENTER__MAIN', on('CONTENT_CENTER__MAIN_TAB_ALL')), / by /],
  [
    'CONTENT_CENTER_STACK',
    on('CONTENT_CENTER__MAIN', on('CONTENT_CENTER__MAIN_TAB_ARTICLES')),
    /^Mila Orlov/,
  ],
  [
    'CONTENT_CENTER_STACK',
    on('CONTENT_CENTER__NEWS_DETAIL', { urlId: 'bitcoin-1' }),
    /^Jan, 2, 1970|^Jan, 1, 1970/,
  ],
  ['CONTENT_CENTER_STACK', on('CONTENT_CENTER__SOURCES'), 'Reset', 'Back'],
  ['CONTENT_CENTER_STACK', on('CONTENT_CENTER__SEARCH'), 'Close'],
  [
    'CONTENT_CENTER_STACK',
    on('CONTENT_CENTER__ARTICLE_DETAIL', { slug: 'how-a-token-unlock-moves-a-price-and-when-it-does-not' }),
    'How a token unlock moves a price, and when it does not',
  ],
  ['PORTFOLIO__LIST', undefined, 'Savings', 'Cold storage'],
  ['PORTFOLIO__ADD_PORTFOLIO', undefined, 'Manual Portfolio'],
  ['PORTFOLIO__RENAME', { portfolio: { id: 1, name: 'Moon', wallets: [] } }, 'Rename Portfolio'],
  ['PORTFOLIO_TRACKER__WALLET_MANAGEMENT', undefined, 'Wallets', 'Edit'],
  ['PORTFOLIO_TRACKER__ADD_WALLET', undefined, 'Sync Wallet To'],
  ['PORTFOLIO_TRACKER__ADD_WALLET_FIRST', undefined, 'Add your wallet'],
  ['PORTFOLIO_TRACKER__TRANSACTIONS_SELECT_COIN', { coins: [movedCoin] }, /Tether/],
  ['PORTFOLIO_MANUAL__SELECT_COIN', undefined, 'Ethereum'],
  ['PORTFOLIO_MANUAL__TRANSACTION_ACTION', bitcoin, 'Total spent', 'Transfer'],
  [
    'PORTFOLIO_MANUAL__TRANSACTION_ACTION',
    { ...bitcoin, screen: 'PORTFOLIO_MANUAL__TRANSACTION_ACTION_TAB_TRANSFER' },
    'Airdrop',
  ],

  ['COINS_LIST__FILTERS', on('COINS_LIST__FILTERS', { coinListType: EnumCoinsList.GAINERS }), 'Ecosystems'],
  [
    'COINS_LIST__FILTERS',
    on('COINS_LIST__FILTERS_PRICE_CHANGE', {
      title: 'Change',
      value: initialFilter.priceChange,
      onSubmit: ignore,
    }),
    'Change',
    '7D',
  ],
  ['COINS_CATEGORIES_STACK', on('COINS_CATEGORIES__CATEGORIES', { slug: 'meme' }), 'Dogecoin'],
  ['COINS_CATEGORIES_STACK', on('COINS_CATEGORIES__TAGS', { slug: 'layer-1' }), 'Ethereum'],
  [
    'COINS_CATEGORIES_STACK',
    on('COINS_CATEGORIES__FILTERS', { filters: initFilterList, onSubmit: ignore }),
    'Trading on',
  ],

  ['COIN_DETAIL_STACK', coinTab('COIN_DETAIL__TAB_OVERVIEW'), 'Market Data', 'Markets'],
  ['COIN_DETAIL_STACK', coinTab('COIN_DETAIL__TAB_ANALYTICS'), 'Bitcoin Price Change'],
  ['COIN_DETAIL_STACK', coinTab('COIN_DETAIL__TAB_TEAM', 'ethereum'), 'Lead Developer'],
  ['COIN_DETAIL_STACK', coinTab('COIN_DETAIL__TAB_TOKEN_SALE', 'arbitrum'), 'Tokenomics'],
  ['COIN_DETAIL_STACK', coinTab('COIN_DETAIL__TAB_VESTING', 'arbitrum'), 'Upcoming Token Unlock'],
  ['COIN_DETAIL_STACK', above('COIN_DETAIL__VESTING_EVENTS_SCREEN', arbitrum), 'Next Unlock'],
  [
    'COIN_DETAIL_STACK',
    above('COIN_DETAIL__VESTING_SCHEDULE_FULL_SCREEN', { ...arbitrum, scheduleType: 'chart' }),
    'Investors',
  ],
  [
    'COIN_DETAIL_STACK',
    above('COIN_DETAIL__TOKEN_SALE_CARDS_BY_TYPE', { ...arbitrum, type: 2 }),
    'Investors',
  ],
  ['COIN_DETAIL_STACK', above('COIN_DETAIL__MARKETS_FILTERS', bitcoin), 'Spread'],
  ['COIN_DETAIL_STACK', above('COIN_DETAIL__ADDITIONAL_LINKS', bitcoin), 'Additional Links'],
  ['COIN_DETAIL_STACK', above('COIN_DETAIL__MARKET_DATA', bitcoin), 'Price History'],
  ['COIN_DETAIL_STACK', on('COIN_DETAIL__DESCRIPTION', { html: '<p>A <b>coin</b></p>' }), 'coin'],
  [
    'COIN_DETAIL_STACK',
    on('COIN_DETAIL__LINKS', { links: [{ type: 'web', value: 'https://a.io' }] }),
    'a.io',
  ],
  ['COIN_DETAIL_STACK', above('COIN_DETAIL__TAGS', bitcoin), 'BTC Tags info'],
  ['COIN_DETAIL_STACK', above('COIN_DETAIL__ALL_FUNDS', { coinKey: 'ethereum' }), 'All Funds'],
  ['COIN_DETAIL_STACK', above('COIN_DETAIL__CONTRACTS', { coinKey: 'tether' }), /^0x/, 'Copy'],
  ['COIN_DETAIL_STACK', on('COIN_DETAIL__CONVERTER_SELECT_COIN', { onSubmit: ignore }), 'Ethereum'],

  ['FUNDING_ROUNDS_STACK', on('FUNDING_ROUNDS__SETTINGS'), 'Lead Investors'],
  ['TOKEN_SALES_STACK', on('TOKEN_SALES__LIST', on('TOKEN_SALES__LIST_TAB_UPCOMING')), 'Initial Cap.'],
  ['TOKEN_SALES_STACK', on('TOKEN_SALES__LIST', on('TOKEN_SALES__LIST_TAB_ACTIVE')), 'Initial Cap.'],
  ['TOKEN_SALES_STACK', on('TOKEN_SALES__LIST_SETTINGS', { status: 'past' }), 'Not Listed'],
  ['FUNDS_LIST_STACK', on('FUNDS_LIST__FILTERS'), 'Lead Investments'],
  ['FUND_DETAIL_STACK', fundTab('FUND_DETAIL__TAB_OVERVIEW'), 'Top Investments'],
  ['FUND_DETAIL_STACK', fundTab('FUND_DETAIL__TAB_PORTFOLIO'), 'Market Cap'],
  ['FUND_DETAIL_STACK', fundTab('FUND_DETAIL__TAB_TEAM'), /Partner|Founder/],

  ['TOKEN_UNLOCK_STACK', on('TOKEN_UNLOCK__FILTERS'), 'Fully Diluted Valuation'],

  ['EARN_HUB_STACK', undefined, '✓25'],
  ['EARN_HUB_STACK', earnTab('EARN_HUB__TAB_REWARDS'), 'Unavailable'],
  ['EARN_HUB_STACK', earnTab('EARN_HUB__TAB_MY_REWARDS'), 'A month of Plotwise Pro'],
  ['EARN_HUB_STACK', earnTab('EARN_HUB__TAB_TASKS_HISTORY'), 'Bring a friend'],
  ['EARN_HUB_STACK', on('EARN_HUB__REWARD_DETAIL', { reward: ownReward }), 'Check the Reward'],
  ['DROP_HUNTING_STACK', on('DROP_HUNTING__FILTERS'), 'Latest status updates'],
  ['DROP_HUNTING_STACK', on('DROP_HUNTING__DETAIL', { key: 'starknet-activity' }), 'Reward type'],

  ['LAUNCHPAD_STACK', undefined, 'Sproutpad'],
  ['LAUNCHPAD_STACK', on('LAUNCHPAD__LIST', on('LAUNCHPAD__LIST_TAB_CEX')), 'Northgate Launch'],
  ['LAUNCHPAD_STACK', on('LAUNCHPAD__LIST', on('LAUNCHPAD__LIST_TAB_ICO')), 'Tokenhouse'],
  ['LAUNCHPAD_STACK', above('LAUNCHPAD__LIST_FILTERS', { type: 'IDO' }), 'Popular Categories'],
  ['LAUNCHPAD_DETAIL_STACK', launchpadTab('LAUNCHPAD_DETAIL__TAB_OVERVIEW'), 'Launchpad Statistics', /^Past/],
  ['LAUNCHPAD_DETAIL_STACK', launchpadTab('LAUNCHPAD_DETAIL__TAB_PAST'), /x$/],
  ['LAUNCHPAD_DETAIL_STACK', launchpadTab('LAUNCHPAD_DETAIL__TAB_ACTIVE'), /^Initial Cap\./],
  ['LAUNCHPAD_DETAIL_STACK', launchpadTab('LAUNCHPAD_DETAIL__TAB_UPCOMING'), /^Initial Cap\./],
  ['LAUNCHPAD_DETAIL_STACK', above('LAUNCHPAD_DETAIL__FILTER_LIST', { type: 'past' }), 'Funds and Investors'],

  ['PRICE_ALERTS_STACK', undefined, 'Price rises or falls sharply'],
  ['PRICE_ALERT_CREATE_STACK', undefined, 'Ethereum'],
  ['PRICE_ALERT_CREATE_STACK', on('PRICE_ALERT_CREATE__CREATING', { key: 'bitcoin' }), 'Bitcoin'],
  [
    'PRICE_ALERT_CREATE_STACK',
    on('PRICE_ALERT_CREATE__SELECT_TYPE', { selectedId: 'PRICE_ABOVE', onPress: ignore }),
    'New ATH Reached',
  ],
  [
    'PRICE_ALERT_CREATE_STACK',
    on('PRICE_ALERT_RADIOBUTTON', {
      title: 'Colours',
      data: [{ id: '1', text: 'Red' }],
      onSubmit: { onPress: ignore },
    }),
    'Red',
  ],
  ['NOTIFICATION_SETTINGS_STACK', undefined, 'Earn Hub Notifications'],
  ['NOTIFICATION_SETTINGS_STACK', on('NOTIFICATION_SETTINGS__MARKET'), 'Open Settings App'],
  [
    'NOTIFICATION_SETTINGS_STACK',
    on('NOTIFICATION_SETTINGS__PORTFOLIO_TRACKER', { onSubmit: ignore }),
    'Open Settings App',
  ],
  [
    'NOTIFICATION_SETTINGS_STACK',
    on('NOTIFICATION_SETTINGS__EARN_HUB', { onSubmit: ignore }),
    'Open Settings App',
  ],
  [
    'NOTIFICATION_SETTINGS_STACK',
    on('NOTIFICATION_SETTINGS__WATCHLIST', { onSubmit: ignore }),
    'Open Settings App',
  ],
  ['NOTIFICATION_SETTINGS_STACK', on('NOTIFICATION_SETTINGS__SELECT_SOUND', { onSubmit: ignore }), 'Sound 5'],
  [
    'NOTIFICATION_SETTINGS_STACK',
    on('NOTIFICATION_SETTINGS__PORTFOLIO_WALLETS', { selectedWallets: [], onSubmit: ignore }),
    'All Wallets',
  ],

  ['LAUNCHPOOLS_STACK', undefined, 'Allocation'],
  ['LAUNCHPOOLS_STACK', on('LAUNCHPOOLS__LIST', on('LAUNCHPOOLS__LIST_TAB_ACTIVE')), 'Allocation'],
  ['LAUNCHPOOLS_STACK', on('LAUNCHPOOLS__LIST', on('LAUNCHPOOLS__LIST_TAB_PAST')), 'ATH.Reward'],
  ['NODE_SALE_STACK', undefined, 'Node Price'],
  ['NODE_SALE_STACK', on('NODE_SALE__LIST', on('NODE_SALE__LIST_TAB_ACTIVE')), 'Node Price'],
  ['NODE_SALE_STACK', on('NODE_SALE__LIST', on('NODE_SALE__LIST_TAB_PAST')), /^Raise/],

  [
    'COMMON_FILTER_STACK',
    on('COMMON_FILTER__CHECKBOX', {
      title: 'Colours',
      data: [{ id: 1, name: 'Red' }],
      onSubmit: ignore,
      condition: EnumConditions.or,
      onSelectCondition: ignore,
    }),
    'Red',
  ],
  [
    'COMMON_FILTER_STACK',
    on('COMMON_FILTER__CALENDAR', { date: {}, onSubmit: ignore }),
    'Set Period',
    /^15 /,
  ],
  ['COMMON_FILTER_STACK', on('COMMON_FILTER__RANGE', { title: 'Length', range }), 'Length', 'Back'],
  [
    'COMMON_FILTER_STACK',
    on('COMMON_FILTER__VESTING_LIST_VESTING', { title: 'Two', range1: range, range2: range }),
    'Two',
    'Back',
  ],
  [
    'COMMON_FILTER_STACK',
    on('COMMON_FILTER__CIRCULATING_SUPPLY', { title: 'Two', range1: range, range2: range }),
    'Two',
    'Back',
  ],
  [
    'COMMON_FILTER_STACK',
    on('COMMON_FILTER__PRICE_CHANGE_USD', { title: 'Three', range1: range, range2: range, range3: range }),
    'Three',
    'Back',
  ],
  [
    'COMMON_FILTER_STACK',
    on('COMMON_FILTER__SINGLE_RANGE', {
      title: 'One',
      data: {
        input: {},
        marks: [
          { value: 1, label: 'Low' },
          { value: 2, label: 'High' },
        ],
        onSubmit: ignore,
      },
    }),
    'From',
  ],
];

/** What the demo account shows while its portfolio that is kept by hand is the selected one. */
export const visitsOfBookkeepers: Visit[] = [
  ['TABS_BOTTOM_STACK', on('TABS_PORTFOLIO'), 'Solana'],
  ['TABS_BOTTOM_STACK', portfolioTab('PORTFOLIO_MANUAL__TAB_TRANSACTIONS'), 'Buy BTC'],
  ['PORTFOLIO_MANUAL__HOLDING', { holdingKey: 'bitcoin' }, 'Bitcoin holdings'],
  ['PORTFOLIO_MANUAL__TRANSACTION_ACTION', bitcoin, 'Sell'],
];
