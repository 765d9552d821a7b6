const alertDeletePortfolio = {
  title: 'Delete Portfolio',
  message: 'Are you sure want to delete {{ name }}?',
  cancel: 'Cancel',
  yes: 'Yes',
};

export const PORTFOLIO = {
  'MAIN.TRACKER': {
    'tabs.labels': { portfolio: 'Portfolio', allocation: 'Allocation', transactions: 'Transactions' },
    BOTTOM_SHEET_DETAILS: {
      title: 'Details',
      add_portfolio: 'Add Portfolio',
      edit_$name: 'Edit {{ name }}',
      add_wallet: 'Add Wallet',
      wallet_management: 'Wallet Management',
      delete_$name: 'Delete {{ name }}',
    },
    'alert.delete_portfolio': alertDeletePortfolio,
    'BOTTOM_SHEET.FAILED_WALLET': {
      title: 'Failed to refresh price data for wallet',
      subtitle: 'Please refresh the data or try again later',
      close: 'Close',
      refresh: 'Refresh',
    },
  },
  'MAIN.INTRO': {
    'start_tracking.title': 'Start Tracking Your Cryptocurrency Portfolio',
    'start_tracking.subtitle':
      'And access features such as tracking, analyzing and managing the wallets in your portfolio, and more!',
    'btn.create_account': 'Create Account',
    'btn.sign_in': 'Sign In',
  },
  'MAIN.CREATE_FIRST_PORTFOLIO': {
    welcome_to_ovalix_portfolio: 'Welcome to\nOvalix Portfolio',
    'btn.tracker.title': 'Web3 Portfolio Tracker',
    'btn.tracker.subtitle': 'Track your crypto assets with your public wallet addresses',
    'btn.manual.title': 'Manual Portfolio',
    'btn.manual.subtitle':
      'Manually add your transactions to get detailed analytics for all your cryptocurrencies',
  },
  'MAIN.MANUAL': {
    your_portfolio_is_empty: 'Your Portfolio Is Empty',
    click_button_below_to_add_transaction: 'Click on the button below\nto add transaction',
    'btn.add_transaction': 'Add transaction',
    'tabs.labels': { portfolio: 'Portfolio', transactions: 'Transactions' },
    'BOTTOM_SHEET.DETAILS': {
      title: 'Details',
      add_portfolio: 'Add Portfolio',
      edit_$name: 'Edit {{ name }}',
      delete_$name: 'Delete {{ name }}',
    },
    'alert.delete_portfolio': alertDeletePortfolio,
  },
  ADD_PORTFOLIO: {
    'header.title': 'Create Portfolio',
    'input.name': {
      label: 'Portfolio name',
      placeholder: 'Enter your portfolio name...',
      'error.portfolio_exist': 'The portfolio already exists',
    },
    symbols: 'symbols',
    choose_color: 'Choose color',
    'btn.tracker.title': 'Web3 Portfolio Tracker',
    'btn.tracker.subtitle': 'Track your crypto assets with your public wallet addresses',
    'btn.manual.title': 'Manual Portfolio',
    'btn.manual.subtitle':
      'Manually add your transactions to get detailed analytics for all your cryptocurrencies',
  },
  RENAME: {
    'header.title': 'Rename Portfolio',
    'input.name.label': 'Rename Portfolio',
    'input.name.error.portfolio_exist': 'The portfolio already exists',
    'btn.submit': 'Rename Portfolio',
    choose_color: 'Choose color',
  },
  LIST: {
    'header.title': 'Portfolio Manager',
    'header.right.save': 'Save',
    'header.right.sorting': 'Sorting',
    'alert.delete_portfolio': {
      title: 'Delete Portfolio?',
      message: 'Are you sure want to delete {{ name }}?',
      cancel: 'Cancel',
      yes: 'Yes',
    },
    'btn.add_new_portfolio': 'Add New Portfolio',
    LIST_ITEM: {
      'label.tracker': 'Tracker',
      'label.manual': 'Manual',
      'swipe_action.edit': 'Edit',
      'swipe_action.delete': 'Delete',
    },
  },
};
