import type { PORTFOLIO as English } from './PORTFOLIO.en';
import type { Translated } from './Translated';

const alertDeletePortfolio = {
  title: 'Удалить портфель',
  message: 'Вы действительно хотите удалить портфель «{{ name }}»?',
  cancel: 'Отмена',
  yes: 'Да',
};

export const PORTFOLIO: Translated<typeof English> = {
  'MAIN.TRACKER': {
    'tabs.labels': { portfolio: 'Портфель', allocation: 'Распределение', transactions: 'Транзакции' },
    BOTTOM_SHEET_DETAILS: {
      title: 'Подробности',
      add_portfolio: 'Добавить портфель',
      edit_$name: 'Изменить «{{ name }}»',
      add_wallet: 'Добавить кошелёк',
      wallet_management: 'Управление кошельками',
      delete_$name: 'Удалить «{{ name }}»',
    },
    'alert.delete_portfolio': alertDeletePortfolio,
    'BOTTOM_SHEET.FAILED_WALLET': {
      title: 'Не удалось обновить цены для кошелька',
      subtitle: 'Обновите данные или попробуйте позже',
      close: 'Закрыть',
      refresh: 'Обновить',
    },
  },
  'MAIN.INTRO': {
    'start_tracking.title': 'Начните отслеживать свой криптопортфель',
    'start_tracking.subtitle':
      'Отслеживайте и анализируйте кошельки портфеля, управляйте ими и открывайте другие возможности!',
    'btn.create_account': 'Создать аккаунт',
    'btn.sign_in': 'Войти',
  },
  'MAIN.CREATE_FIRST_PORTFOLIO': {
    welcome_to_ovalix_portfolio: 'Добро пожаловать\nв портфель Ovalix',
    'btn.tracker.title': 'Трекер Web3-портфеля',
    'btn.tracker.subtitle': 'Следите за криптоактивами по публичным адресам кошельков',
    'btn.manual.title': 'Портфель с ручным вводом',
    'btn.manual.subtitle':
      'Добавляйте транзакции вручную и получайте подробную аналитику по всем криптовалютам',
  },
  'MAIN.MANUAL': {
    your_portfolio_is_empty: 'Ваш портфель пуст',
    click_button_below_to_add_transaction: 'Нажмите кнопку ниже,\nчтобы добавить транзакцию',
    'btn.add_transaction': 'Добавить транзакцию',
    'tabs.labels': { portfolio: 'Портфель', transactions: 'Транзакции' },
    'BOTTOM_SHEET.DETAILS': {
      title: 'Подробности',
      add_portfolio: 'Добавить портфель',
      edit_$name: 'Изменить «{{ name }}»',
      delete_$name: 'Удалить «{{ name }}»',
    },
    'alert.delete_portfolio': alertDeletePortfolio,
  },
  ADD_PORTFOLIO: {
    'header.title': 'Создать портфель',
    'input.name': {
      label: 'Название портфеля',
      placeholder: 'Введите название портфеля...',
      'error.portfolio_exist': 'Такой портфель уже существует',
    },
    symbols: 'символов',
    choose_color: 'Выберите цвет',
    'btn.tracker.title': 'Трекер Web3-портфеля',
    'btn.tracker.subtitle': 'Следите за криптоактивами по публичным адресам кошельков',
    'btn.manual.title': 'Портфель с ручным вводом',
    'btn.manual.subtitle':
      'Добавляйте транзакции вручную и получайте подробную аналитику по всем криптовалютам',
  },
  RENAME: {
    'header.title': 'Переименовать портфель',
    'input.name.label': 'Название портфеля',
    'input.name.error.portfolio_exist': 'Такой портфель уже существует',
    'btn.submit': 'Переименовать',
    choose_color: 'Выберите цвет',
  },
  LIST: {
    'header.title': 'Портфели',
    'header.right.save': 'Сохранить',
    'header.right.sorting': 'Сортировка',
    'alert.delete_portfolio': {
      title: 'Удалить портфель?',
      message: 'Вы действительно хотите удалить портфель «{{ name }}»?',
      cancel: 'Отмена',
      yes: 'Да',
    },
    'btn.add_new_portfolio': 'Добавить новый портфель',
    LIST_ITEM: {
      'label.tracker': 'Трекер',
      'label.manual': 'Вручную',
      'swipe_action.edit': 'Изменить',
      'swipe_action.delete': 'Удалить',
    },
  },
};
