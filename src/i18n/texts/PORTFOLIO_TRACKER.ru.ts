import type { PORTFOLIO_TRACKER as English } from './PORTFOLIO_TRACKER.en';
import type { Translated } from './Translated';

const bottomsSheetNetworks = {
  title: 'Поддерживаемые сети',
  'switch.label': 'Вид списка',
  all_networks: 'Все сети',
};

const transactionType = { sent: 'Отправлено', received: 'Получено', swap: 'Обмен', transfer: 'Перевод' };

export const PORTFOLIO_TRACKER: Translated<typeof English> = {
  TAB_PORTFOLIO: {
    'CAROUSEL.total_balance': 'Общий баланс',
    'CAROUSEL.loading_on_chain': 'Загрузка данных из блокчейна',
    funds_on_selected_network: 'Средства в выбранной сети',
    'search.placeholder': 'Поиск',
    'search.close': 'Закрыть',
    'table.header.name': 'Название',
    'table.header.price/$period': 'Цена / {{ period }}',
    'table.header.holdings': 'Активы',
    'BOTTOMS_SHEET.PERIOD_CHANGE': {
      title: 'Период',
      periods: { '24H': '24ч', '7D': '7д', '30D': '30д', '3M': '3м', '6M': '6м', YTD: 'YTD', '1Y': '1г' },
    },
    'BOTTOMS_SHEET.NETWORKS': bottomsSheetNetworks,
    'BOTTOM_SHEET.SETTINGS': {
      title: 'Настройки',
      'hide_small_balance.label': 'Скрыть малые балансы',
      'hide_small_balance.value': {
        show_all: 'Показать все',
        hide_less_1: 'Скрыть < $1',
        hide_less_10: 'Скрыть < $10',
        hide_less_100: 'Скрыть < $100',
      },
      select_wallet: 'Выберите кошелёк',
    },
    'btn.chg_$period': '% изм. {{ period }}',
    all_networks: 'Все сети',
    $number_networks: 'Сетей: {{ number }}',
    'coin_preview_details.label': 'Подробности',
    no_wallets_were_found_in_portfolio: 'В этом портфеле нет кошельков',
    'btn.add_wallet': 'Добавить кошелёк',
  },
  TAB_ALLOCATION: {
    chain_allocation: 'Распределение по сетям',
    token_allocation: 'Распределение по токенам',
    'BOTTOM_SHEET.SETTINGS': { title: 'Настройки', select_wallet: 'Выберите кошелёк' },
    other_assets_$count: 'Другие активы {{ percent }}%',
    no_wallets_were_found_in_portfolio: 'В этом портфеле нет кошельков',
    'btn.add_wallet': 'Добавить кошелёк',
  },
  TAB_TRANSACTIONS: {
    'search.placeholder': 'Поиск',
    all_networks: 'Все сети',
    $number_networks: 'Сетей: {{ number }}',
    you_dont_have_any_transactions_yet: 'У вас пока нет\nтранзакций',
    TRANSACTION_ITEM: { transaction_type: transactionType },
    no_wallets_were_found_in_portfolio: 'В этом портфеле нет кошельков',
    'btn.add_wallet': 'Добавить кошелёк',
    'BOTTOM_SHEET.TRANSACTION_DETAIL': {
      transaction_type: transactionType,
      price: 'Цена',
      date: 'Дата',
      wallet: 'Кошелёк',
      from: 'От кого',
      to: 'Кому',
      network: 'Сеть',
      transaction_hash: 'Хеш транзакции',
    },
    'BOTTOM_SHEET.SELECT_WALLET': { title: 'Выберите кошелёк' },
    'BOTTOMS_SHEET.NETWORKS': bottomsSheetNetworks,
    'BOTTOM_SHEET.SETTINGS': {
      title: 'Настройки',
      hide_unknown_tokens: 'Скрыть неизвестные токены',
      hide_txs_below_01: 'Скрыть транзакции меньше $0.1',
    },
  },
  TRANSACTIONS_SELECT_COIN: { 'header.title': 'Фильтр монет', 'search.placeholder': 'Поиск' },
  ADD_WALLET_FIRST: {
    'header.title': 'Добавить кошелёк',
    'input.address.label': 'Добавьте кошелёк',
    'input.address.placeholder': 'Адрес кошелька',
    supported_networks: 'Поддерживаемые сети',
    'btn.add_wallet': 'Добавить кошелёк',
  },
  ADD_WALLET: {
    'header.title': 'Добавить кошелёк',
    'input.address.label': 'Добавьте кошелёк',
    'input.address.placeholder': 'Адрес кошелька',
    'input.sync_wallet.label': 'Добавить в портфель',
    supported_networks: 'Поддерживаемые сети',
    'btn.add_wallet': 'Добавить кошелёк',
  },
  WALLET_MANAGEMENT: {
    'header.title': 'Управление кошельками',
    'alert.delete_wallet': {
      title: 'Удалить кошелёк',
      message:
        'Вы действительно хотите удалить {{ address }}? \nКошелёк есть в этих портфелях:\n{{ portfolios }}',
      cancel: 'Отмена',
      yes: 'Да',
    },
    'alert.portfolio_limit_error': {
      title: 'Ошибка',
      message:
        'В портфель можно добавить не более 10 кошельков.\nЧтобы добавить ещё, создайте новый портфель.',
    },
    wallets: 'Кошельки',
    'btn.add_wallet': 'Добавить кошелёк',
    LIST_ITEM: { 'swipe_action.delete': 'Удалить' },
  },
};
