import { MONTH_NAMES_SHORT } from '@/core/format';

/** What belongs to no one screen, mostly for screen readers. The service has no texts of its own for it. */
export const en = {
  /** For buttons that show only an icon. */
  icons: {
    action_eye: 'Hide amounts',
    action_eye_close: 'Show amounts',
    arrow: 'Back',
    arrows_switch: 'Swap',
    bell: 'Price alert',
    bin: 'Delete',
    chart_candle: 'Candles',
    chart_line: 'Line',
    clear: 'Clear',
    close: 'Close',
    coin_tab_info: 'Explain',
    copy: 'Copy',
    dislike: 'Dislike',
    filter: 'Filter',
    image: 'Enlarge the picture',
    info: 'Explain',
    like: 'Like',
    loupe: 'Search',
    menu: 'Menu',
    metamask: 'MetaMask',
    minimize: 'Close',
    notification_settings: 'Notification settings',
    open_link: 'Open in the browser',
    password_eye: 'Hide password',
    password_eye_close: 'Show password',
    pencil: 'Edit',
    plus: 'Add',
    resources: 'Display options',
    settings: 'Settings',
    settings_cogwheel: 'Settings',
    share: 'Share',
    share_2: 'Share',
    spaceship_2: 'Rewards',
    star_border: 'Add to watchlist',
    star_fill: 'In watchlist',
    suitcase: 'Portfolios',
    vesting_lock: 'Locked',
    vesting_unlock: 'Unlocked',
    wallet_warning: 'What is missing',
  },
  /** For the colours of watchlists and portfolios, in their order. */
  colors: ['Blue', 'Green', 'Yellow', 'Teal', 'Purple', 'Brown'],
  /** For a tab that has something new since the last visit. */
  new: 'new',
  /** Below a field, where its password can't be taken. */
  passwords: {
    short: 'Use 8 or more characters',
    unchanged: 'This is your current password',
    different: "The passwords don't match",
  },
  /** Below a field, where its address can't be taken. */
  invalidEmail: 'Enter a valid email address',
  /** Below a search that found nothing. */
  nothingFound: 'Nothing found',
  /** The two sides of a trade, before one of them is deleted. */
  bothGo: (one: string, other: string) => `${one} and ${other} are one trade: both will be deleted.`,
  /** In place of a wallet's coins or transactions, where not all networks are chosen. */
  nothingOnNetworks: 'Nothing on the chosen networks',
  /** For something that can be pressed to load it again. */
  notLoaded: "Couldn't be loaded",
  tryAgain: 'Try again',
  /** Above what a message says of a failure. */
  error: 'Error',
  partIsMissing: 'This part of the app could not be loaded. Check your connection and try again.',
  /** To whoever's session the service has ended. */
  signedOut: {
    title: 'You have been signed out',
    text: 'Your session has ended. Sign in again to see your data.',
    notNow: 'Not now',
    signIn: 'Sign In',
  },
  /** For the key that closes a pad of numbers. */
  done: 'Done',
  /** For a spinner. */
  loading: 'Loading',
  /** In place of the arrow that shows a sort's direction. */
  directions: { ASC: 'ascending', DESC: 'descending' },
  /** The small parts of a whole, taken together: the button that lists them, and their sum. */
  other: 'Other',
  others: 'Others',
  countDays: (count: number) => (count === 1 ? '1 Day' : `${count} Days`),
  /** Behind a number. */
  units: { weeks: 'w', days: 'd', hours: 'h' },
  offline: {
    title: 'Connection Failed',
    text: 'Please check your network connection and try again',
    retry: 'Retry',
  },
  unreachable: {
    title: "Ovalix can't be reached",
    text: 'Please try again in a moment',
  },
  /** For the wheels on which a date or a time is chosen. */
  dateParts: { day: 'Day', month: 'Month', year: 'Year', hours: 'Hours', minutes: 'Minutes' },
  /** For the wheel on which a month is chosen. */
  monthNames: [...MONTH_NAMES_SHORT] as string[],
  weekdays: ['Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat', 'Sun'],
};
