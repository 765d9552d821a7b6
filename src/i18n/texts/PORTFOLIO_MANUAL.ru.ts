import type { PORTFOLIO_MANUAL as English } from './PORTFOLIO_MANUAL.en';
import type { Translated } from './Translated';

const alertDeleteTransaction = {
  title: 'Удалить транзакцию',
  message: 'Вы действительно хотите удалить транзакцию?',
  cancel: 'Отмена',
  yes: 'Да',
};

const transactionType = { BUY: 'Покупка', SELL: 'Продажа', TRANSFER_IN: 'Перевод', TRANSFER_OUT: 'Перевод' };

const bottomSheetTransactionDetails = {
  transaction_type: transactionType,
  price: 'Цена',
  date: 'Дата',
  fee: 'Комиссия',
  notes: 'Заметки',
  'btn.edit': 'Изменить',
  'btn.remove': 'Удалить',
};

const listItem = {
  'swipe_action.edit': 'Изменить',
  'swipe_action.delete': 'Удалить',
  transaction_type: transactionType,
};

const inputAmount = {
  label: 'Количество',
  placeholder: '0.00',
  max: 'МАКС',
  'error.must_be_number': 'Введите число!',
  'error.max_$value': 'Максимум {{ value }}',
};

const inputPrice = {
  label: 'Цена',
  placeholder: '0.00',
  'error.must_be_number': 'Введите число!',
  'error.no_rate_of_$currency': 'Цена {{ currency }} на это время неизвестна. Выберите другую валюту',
};

const inputFee = { label: 'Комиссия', placeholder: '0.00', 'error.must_be_number': 'Введите число!' };

const airdrop = {
  label: 'Аирдроп',
  'tooltip.enabled': 'Если включено, монета будет добавлена по нулевой цене',
  'tooltip.disabled':
    'Если выключено, цена монеты будет соответствовать исторической цене на указанные дату и время',
};

export const PORTFOLIO_MANUAL: Translated<typeof English, 'TAB_PORTFOLIO/other_assets_$count1'> = {
  TAB_PORTFOLIO: {
    CAROUSEL: {
      total_balance: 'Общий баланс',
      no_chart_data_available: 'Нет данных для графика',
      analytics: 'Аналитика',
      current_balance: 'Текущий баланс',
      total_profit: 'Общая прибыль',
      realized_profit: 'Реализованная прибыль',
      unrealized_profit: 'Нереализованная прибыль',
      currently_invested: 'Сейчас инвестировано',
      allocation: 'Распределение',
    },
    your_assets: 'Ваши активы',
    small_balances_are_hidden: 'Небольшие остатки скрыты',
    'switch.holdings': 'Активы',
    'switch.profit': 'Прибыль',
    'table.header.name': 'Название',
    'table.header.price/24h': 'Цена / 24ч',
    'table.header.price/$period': 'Цена / {{ period }}',
    'table.header.holdings': 'Активы',
    'table.header.profit': 'Прибыль',
    other_assets_$count: 'Другие активы {{ percent }}%',
    LIST_ITEM: { 'swipe_action.delete': 'Удалить', 'swipe_action.add': 'Добавить' },
    'alert.delete_asset': {
      title: 'Удалить актив',
      message: 'Вы действительно хотите удалить {{ name }}?',
      also_changes_$coins: 'Изменится и остаток {{ coins }}: сделки удаляются с обеих сторон.',
      cancel: 'Отмена',
      yes: 'Да',
    },
    'BOTTOM_SHEET.SETTINGS': {
      title: 'Настройки',
      hide_small_balance: 'Скрыть малые балансы',
      show_all: 'Показать все',
      hide_less_1: 'Скрыть < $1',
      hide_less_10: 'Скрыть < $10',
      hide_less_100: 'Скрыть < $100',
    },
    'btn.chg_$period': '% изм. {{ period }}',
    'BOTTOMS_SHEET.PERIOD_CHANGE': {
      title: 'Период',
      periods: { '24H': '24ч', '7D': '7д', '30D': '30д', '3M': '3м', '6M': '6м', YTD: 'YTD', '1Y': '1г' },
    },
  },
  TAB_TRANSACTIONS: {
    you_dont_have_transactions: 'У вас пока нет\nтранзакций',
    'alert.delete_transaction': alertDeleteTransaction,
    'BOTTOM_SHEET.TRANSACTION_DETAILS': bottomSheetTransactionDetails,
    LIST_ITEM: listItem,
  },
  HOLDING: {
    'header.title_$name': '{{ name }} в портфеле',
    balance: 'Баланс',
    '24h_profit': 'Прибыль за 24ч',
    'total_profit/loss': 'Общая прибыль/убыток',
    realized_profit: 'Реализованная прибыль',
    unrealized_profit: 'Нереализованная прибыль',
    currently_invested: 'Сейчас инвестировано',
    avg_buy_price: 'Средняя цена покупки',
    $name_transactions: 'Транзакции {{ name }}',
    'alert.delete_transaction': alertDeleteTransaction,
    'BOTTOM_SHEET.TRANSACTION_DETAILS': bottomSheetTransactionDetails,
    LIST_ITEM: listItem,
  },
  SELECT_COIN: { 'header.title': 'Выберите актив', 'search.placeholder': 'Поиск' },
  TRANSACTION_ACTION: { 'tab.labels': { buy: 'Покупка', sell: 'Продажа', transfer: 'Перевод' } },
  TRANSACTION_ACTION_TAB_BUY: {
    amount: 'Количество',
    'input.amount': inputAmount,
    market_price: 'Рыночная цена',
    date_price: 'Цена на дату',
    'input.price': inputPrice,
    'input.date': { label: 'Дата' },
    'input.time': { label: 'Время' },
    'input.fee': inputFee,
    'input.note': { label: 'Заметка', placeholder: 'Заметка' },
    'input.total': { label: 'Всего потрачено' },
    airdrop,
    deduct_$currency_from_holding: 'Вычесть {{currency}} из активов',
    'btn.save_transaction': 'Сохранить транзакцию',
    'btn.add_transaction': 'Добавить транзакцию',
  },
  TRANSACTION_ACTION_TAB_SELL: {
    amount: 'Количество',
    'input.amount': inputAmount,
    market_price: 'Рыночная цена',
    date_price: 'Цена на дату',
    'input.price': inputPrice,
    'input.date': { label: 'Дата' },
    'input.time': { label: 'Время' },
    'input.fee': inputFee,
    'input.note': { label: 'Заметка', placeholder: 'Заметка' },
    'input.total': { label: 'Всего получено' },
    airdrop,
    add_$currency_to_holding: 'Добавить {{currency}} к активам',
    'btn.save_transaction': 'Сохранить транзакцию',
    'btn.add_transaction': 'Добавить транзакцию',
  },
  TRANSACTION_ACTION_TAB_TRANSFER: {
    'switch.transfer_in': 'Входящий перевод',
    'switch.transfer_out': 'Исходящий перевод',
    no_price: 'Цена этой монеты неизвестна, поэтому перевод нельзя записать',
    amount: 'Количество',
    'input.amount': inputAmount,
    'input.date': { label: 'Дата' },
    'input.time': { label: 'Время' },
    'input.fee': inputFee,
    'input.note': { label: 'Заметка', placeholder: 'Заметка' },
    airdrop,
    'btn.save_transaction': 'Сохранить транзакцию',
    'btn.add_transaction': 'Добавить транзакцию',
  },
};
