import type { NOTIFICATION_SETTINGS as English } from './NOTIFICATION_SETTINGS.en';
import type { Translated } from './Translated';

const pushPermissionWidget = {
  title: 'Push-уведомления',
  subTitle: 'Чтобы получать наши push-уведомления, разрешите их в настройках устройства',
  btn: 'Открыть настройки',
};

export const NOTIFICATION_SETTINGS: Translated<typeof English> = {
  MAIN: {
    'header.title': 'Настройки уведомлений',
    'un_auth.title': 'Персональные оповещения',
    'un_auth.desc': 'Создайте аккаунт, чтобы настраивать уведомления и оповещения',
    'btn.log_in': 'Войти',
    'btn.create_account': 'Создать аккаунт',
    select_notification_option: 'Выберите вид уведомлений',
    'ITEM.portfolio_notifications.title': 'Уведомления о портфеле',
    'ITEM.portfolio_notifications.description': 'Настройка оповещений для вашего портфеля',
    'ITEM.earn_hub_notifications.title': 'Уведомления Earn Hub',
    'ITEM.earn_hub_notifications.description': 'Оповещения о ежедневных наградах и новых призах',
    'ITEM.market_notifications.title': 'Рыночные уведомления',
    'ITEM.market_notifications.description': 'Уведомления о ключевых движениях рынка',
    'ITEM.watchlist_notifications.title': 'Уведомления об избранном',
    'ITEM.watchlist_notifications.description': 'Уведомления о монетах из вашего избранного',
  },
  PORTFOLIO_TRACKER: {
    'header.title': 'Уведомления о портфеле',
    enable_transaction_alerts_for_wallets_from_web3:
      'Включите оповещения о транзакциях для кошельков из Web3-портфеля',
    transaction_alerts: 'Оповещения о транзакциях',
    disable_unknown_tokens: 'Без неизвестных токенов',
    sound: 'Звук',
    sound_default: 'По умолчанию',
    wallets: 'Кошельки',
    all_wallets: 'Все кошельки',
    disable_txs_below_01: 'Без транзакций до $0.1',
    PUSH_PERMISSION_WIDGET: pushPermissionWidget,
  },
  EARN_HUB: {
    'header.title': 'Уведомления Earn Hub',
    enable_spaceship_claiming_notifications: 'Включите уведомления о сборе звездолётов',
    daily_rewards: 'Ежедневные награды',
    PUSH_PERMISSION_WIDGET: pushPermissionWidget,
  },
  MARKET: {
    'header.title': 'Рыночные уведомления',
    'enable_notification_for_top_coins&altcoin_index':
      'Включите уведомления о пяти крупнейших монетах и индексе альткоинов!',
    'switch.price_change_5&ath': 'Изм. цены (>5%) и ATH',
    'switch.altcoin_index': 'Индекс альткоинов',
    PUSH_PERMISSION_WIDGET: pushPermissionWidget,
  },
  SELECT_SOUND: { 'header.title': 'Настройки уведомлений', default: 'По умолчанию', sound: 'Звук' },
  PORTFOLIO_WALLETS: {
    'header.title': 'Настройки уведомлений',
    no_wallets_available: 'В вашем Web3-портфеле нет EVM-кошельков, для которых доступны push-уведомления.',
    all_wallets: 'Все кошельки',
    'label.disabled': 'Отключён',
    'label.contract': 'Контракт',
  },
  WATCHLIST: {
    'header.title': 'Уведомления об избранном',
    PUSH_PERMISSION_WIDGET: pushPermissionWidget,
    token_unlock_notification: 'Уведомления о разблокировках токенов',
    token_unlock_notification_description:
      'Узнавайте о крупных разблокировках токенов для монет из вашего избранного.',
  },
};
