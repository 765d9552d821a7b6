const bottomsSheetNetworks = {
  title: 'Supported Networks',
  'switch.label': 'Please choose the display type',
  all_networks: 'All Networks',
};

const transactionType = { sent: 'Sent', received: 'Received', swap: 'Swap', transfer: 'Transfer' };

export const PORTFOLIO_TRACKER = {
  TAB_PORTFOLIO: {
    'CAROUSEL.total_balance': 'Total Balance',
    'CAROUSEL.loading_on_chain': 'Loading on-chain data',
    funds_on_selected_network: 'Funds on Selected Network',
    'search.placeholder': 'Search',
    'search.close': 'Close',
    'table.header.name': 'Name',
    'table.header.price/$period': 'Price / {{ period }}',
    'table.header.holdings': 'Holdings',
    'BOTTOMS_SHEET.PERIOD_CHANGE': {
      title: 'Period Change',
      periods: { '24H': '24H', '7D': '7D', '30D': '30D', '3M': '3M', '6M': '6M', YTD: 'YTD', '1Y': '1Y' },
    },
    'BOTTOMS_SHEET.NETWORKS': bottomsSheetNetworks,
    'BOTTOM_SHEET.SETTINGS': {
      title: 'Settings',
      'hide_small_balance.label': 'Hide small balance',
      'hide_small_balance.value': {
        show_all: 'Show All',
        hide_less_1: 'Hide < $1',
        hide_less_10: 'Hide < $10',
        hide_less_100: 'Hide < $100',
      },
      select_wallet: 'Select Wallet',
    },
    'btn.chg_$period': '% Chg.{{ period }}',
    all_networks: 'All Networks',
    $number_networks: '{{ number }} networks',
    'coin_preview_details.label': 'Details',
    no_wallets_were_found_in_portfolio: 'No wallets were found in this portfolio',
    'btn.add_wallet': 'Add Wallet',
  },
  TAB_ALLOCATION: {
    chain_allocation: 'Chain Allocation',
    token_allocation: 'Token Allocation',
    'BOTTOM_SHEET.SETTINGS': { title: 'Settings', select_wallet: 'Select wallet' },
    other_assets_$count: 'Other Assets {{ percent }}%',
    no_wallets_were_found_in_portfolio: 'No wallets were found in this portfolio',
    'btn.add_wallet': 'Add Wallet',
  },
  TAB_TRANSACTIONS: {
    'search.placeholder': 'Search',
    all_networks: 'All Networks',
    $number_networks: '{{ number }} networks',
    you_dont_have_any_transactions_yet: "You don't have any\ntransactions yet",
    TRANSACTION_ITEM: { transaction_type: transactionType },
    no_wallets_were_found_in_portfolio: 'No wallets were found in this portfolio',
    'btn.add_wallet': 'Add Wallet',
    'BOTTOM_SHEET.TRANSACTION_DETAIL': {
      transaction_type: transactionType,
      price: 'Price',
      date: 'Date',
      wallet: 'Wallet',
      from: 'From',
      to: 'To',
      network: 'Network',
      transaction_hash: 'Transaction Hash',
    },
    'BOTTOM_SHEET.SELECT_WALLET': { title: 'Select Wallet' },
    'BOTTOMS_SHEET.NETWORKS': bottomsSheetNetworks,
    'BOTTOM_SHEET.SETTINGS': {
      title: 'Settings',
      hide_unknown_tokens: 'Hide unknown tokens',
      hide_txs_below_01: 'Hide TXs below $0.1',
    },
  },
  TRANSACTIONS_SELECT_COIN: { 'header.title': 'Filter coins', 'search.placeholder': 'Search' },
  ADD_WALLET_FIRST: {
    'header.title': 'Add Wallet',
    'input.address.label': 'Add your wallet',
    'input.address.placeholder': 'Paste wallet address',
    supported_networks: 'Supported networks',
    'btn.add_wallet': 'Add Wallet',
  },
  ADD_WALLET: {
    'header.title': 'Add Wallet',
    'input.address.label': 'Add your wallet',
    'input.address.placeholder': 'Paste wallet address',
    'input.sync_wallet.label': 'Sync Wallet To',
    supported_networks: 'Supported networks',
    'btn.add_wallet': 'Add Wallet',
  },
  WALLET_MANAGEMENT: {
    'header.title': 'Wallet Management',
    'alert.delete_wallet': {
      title: 'Delete Wallet',
      message:
        'Are you sure want to delete {{ address }}? \nIt is contained in the following portfolios\n{{ portfolios }}',
      cancel: 'Cancel',
      yes: 'Yes',
    },
    'alert.portfolio_limit_error': {
      title: 'Error',
      message:
        'A maximum of 10 wallets can be added per portfolio.\nTo add more wallets please create a new portfolio.',
    },
    wallets: 'Wallets',
    'btn.add_wallet': 'Add Wallet',
    LIST_ITEM: { 'swipe_action.delete': 'Delete' },
  },
};
