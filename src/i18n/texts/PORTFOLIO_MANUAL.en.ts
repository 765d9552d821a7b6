const alertDeleteTransaction = {
  title: 'Delete transaction',
  message: 'Are you sure want to delete transaction?',
  cancel: 'Cancel',
  yes: 'Yes',
};

const transactionType = { BUY: 'Buy', SELL: 'Sell', TRANSFER_IN: 'Transfer', TRANSFER_OUT: 'Transfer' };

const bottomSheetTransactionDetails = {
  transaction_type: transactionType,
  price: 'Price',
  date: 'Date',
  fee: 'Fee',
  notes: 'Notes',
  'btn.edit': 'Edit',
  'btn.remove': 'Remove',
};

const listItem = {
  'swipe_action.edit': 'Edit',
  'swipe_action.delete': 'Delete',
  transaction_type: transactionType,
};

const inputAmount = {
  label: 'Amount',
  placeholder: '0.00',
  max: 'MAX',
  'error.must_be_number': 'Must be a number!',
  'error.max_$value': 'Maximum {{ value }}',
};

const inputPrice = {
  label: 'Price',
  placeholder: '0.00',
  'error.must_be_number': 'Must be a number!',
  'error.no_rate_of_$currency':
    'The price of {{ currency }} at that time is unknown. Please choose another currency',
};

const inputFee = { label: 'Fee', placeholder: '0.00', 'error.must_be_number': 'Must be a number!' };

const airdrop = {
  label: 'Airdrop',
  'tooltip.enabled': 'Upon activation - the coin will be added to the system with zero price',
  'tooltip.disabled':
    'When deactivated - the price of the coin will correspond to the historical price on the specified date and time',
};

export const PORTFOLIO_MANUAL = {
  TAB_PORTFOLIO: {
    CAROUSEL: {
      total_balance: 'Total Balance',
      no_chart_data_available: 'No chart data available',
      analytics: 'Analytics',
      current_balance: 'Current Balance',
      total_profit: 'Total profit',
      realized_profit: 'Realized profit',
      unrealized_profit: 'Unrealized profit',
      currently_invested: 'Currently Invested',
      allocation: 'Allocation',
    },
    your_assets: 'Your Assets',
    small_balances_are_hidden: 'Small balances are hidden',
    'switch.holdings': 'Holdings',
    'switch.profit': 'Profit',
    'table.header.name': 'Name',
    'table.header.price/24h': 'Price / 24h',
    'table.header.price/$period': 'Price / {{ period }}',
    'table.header.holdings': 'Holdings',
    'table.header.profit': 'Profit',
    other_assets_$count: 'Other Assets {{ percent }}%',
    LIST_ITEM: { 'swipe_action.delete': 'Delete', 'swipe_action.add': 'Add' },
    other_assets_$count1: 'Other Assets {{ percent }}%',
    'alert.delete_asset': {
      title: 'Delete asset',
      message: 'Are you sure want to delete {{ name }}?',
      also_changes_$coins:
        'This also changes how much {{ coins }} you hold: trades are deleted on both sides.',
      cancel: 'Cancel',
      yes: 'Yes',
    },
    'BOTTOM_SHEET.SETTINGS': {
      title: 'Settings',
      hide_small_balance: 'Hide small balance',
      show_all: 'Show all',
      hide_less_1: 'Hide < $1',
      hide_less_10: 'Hide < $10',
      hide_less_100: 'Hide < $100',
    },
    'btn.chg_$period': '% Chg.{{ period }}',
    'BOTTOMS_SHEET.PERIOD_CHANGE': {
      title: 'Period Change',
      periods: { '24H': '24H', '7D': '7D', '30D': '30D', '3M': '3M', '6M': '6M', YTD: 'YTD', '1Y': '1Y' },
    },
  },
  TAB_TRANSACTIONS: {
    you_dont_have_transactions: "You don't have any\ntransactions yet",
    'alert.delete_transaction': alertDeleteTransaction,
    'BOTTOM_SHEET.TRANSACTION_DETAILS': bottomSheetTransactionDetails,
    LIST_ITEM: listItem,
  },
  HOLDING: {
    'header.title_$name': '{{ name }} holdings',
    balance: 'Balance',
    '24h_profit': '24h Profit',
    'total_profit/loss': 'Total Profit/loss',
    realized_profit: 'Realized profit',
    unrealized_profit: 'Unrealized profit',
    currently_invested: 'Currently Invested',
    avg_buy_price: 'Avg. Buy Price',
    $name_transactions: '{{ name }} Transactions',
    'alert.delete_transaction': alertDeleteTransaction,
    'BOTTOM_SHEET.TRANSACTION_DETAILS': bottomSheetTransactionDetails,
    LIST_ITEM: listItem,
  },
  SELECT_COIN: { 'header.title': 'Choose Asset', 'search.placeholder': 'Search' },
  TRANSACTION_ACTION: { 'tab.labels': { buy: 'Buy', sell: 'Sell', transfer: 'Transfer' } },
  TRANSACTION_ACTION_TAB_BUY: {
    amount: 'Amount',
    'input.amount': inputAmount,
    market_price: 'Market Price',
    date_price: 'Date Price',
    'input.price': inputPrice,
    'input.date': { label: 'Date' },
    'input.time': { label: 'Time' },
    'input.fee': inputFee,
    'input.note': { label: 'Note', placeholder: 'Note' },
    'input.total': { label: 'Total spent' },
    airdrop,
    deduct_$currency_from_holding: 'Deduct {{currency}} from Holdings',
    'btn.save_transaction': 'Save transaction',
    'btn.add_transaction': 'Add transaction',
  },
  TRANSACTION_ACTION_TAB_SELL: {
    amount: 'Amount',
    'input.amount': inputAmount,
    market_price: 'Market Price',
    date_price: 'Date Price',
    'input.price': inputPrice,
    'input.date': { label: 'Date' },
    'input.time': { label: 'Time' },
    'input.fee': inputFee,
    'input.note': { label: 'Note', placeholder: 'Note' },
    'input.total': { label: 'Total received' },
    airdrop,
    add_$currency_to_holding: 'Add {{currency}} to Holdings',
    'btn.save_transaction': 'Save transaction',
    'btn.add_transaction': 'Add transaction',
  },
  TRANSACTION_ACTION_TAB_TRANSFER: {
    'switch.transfer_in': 'Transfer In',
    'switch.transfer_out': 'Transfer Out',
    no_price: 'This coin’s price is unknown, so a transfer can’t be recorded',
    amount: 'Amount',
    'input.amount': inputAmount,
    'input.date': { label: 'Date' },
    'input.time': { label: 'Time' },
    'input.fee': inputFee,
    'input.note': { label: 'Note', placeholder: 'Note' },
    airdrop,
    'btn.save_transaction': 'Save transaction',
    'btn.add_transaction': 'Add transaction',
  },
};
