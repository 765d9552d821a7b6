import type { EARN_HUB as English } from './EARN_HUB.en';
import type { Translated } from './Translated';

const rewardItem = {
  supply_$value: 'Осталось: {{ value }}',
  sold_out: 'Разобрано',
  raffle_active: 'Розыгрыш идёт',
  raffle_finished: 'Розыгрыш завершён',
};

export const EARN_HUB: Translated<typeof English> = {
  MAIN: {
    'header.title': 'Earn Hub',
    'tabs.labels': {
      earn: 'Заработок',
      rewards: 'Награды',
      my_rewards: 'Мои награды',
      tasks_history: 'История заданий',
    },
  },
  TAB_EARN: {
    your_balance: 'Ваш баланс',
    daily_bonus: 'Ежедневный бонус',
    reward: 'Награда',
    rewards: 'Награды',
    show_available: 'Показать доступные',
    $spaceships_successfully_claimed: 'Звездолёты получены: {{ spaceships }}',
    empty_available_rewards_description:
      'Для вашего баланса нет доступных наград. Соберите больше звездолётов!',
    empty_active_rewards_description:
      'Сейчас все награды разобраны, но скоро появятся новые. Загляните чуть позже!',
    TIMER: {
      collect_$value_spaceships: 'Сбор звездолётов ({{ number }}) через',
      hour: 'ч',
      min: 'мин',
      sec: 'сек',
    },
    you_earned_$value_spaceships: 'Заработано звездолётов: {{ number }}!',
    great_work: 'Отличная работа!',
    next_claim_$value: 'Следующий сбор x{{ number }}',
    REWARD_ITEM: rewardItem,
    empty_rewards_title: 'У вас пока нет наград',
    empty_rewards_subtitle: 'Получить их можно в разделе «Награды»',
    attempts_used_try_again_$minutes_$seconds:
      'Все 3 попытки использованы, повторите через {{ minutes }}:{{ seconds }}',
    $attempts_will_be_available_after_$seconds:
      'Осталось попыток: {{ attempts }}/3, повтор через {{ seconds }} сек',
    'btn.sign_up_to_get_spaceships': 'Получить звездолёты',
    bonus_of_$day: 'День {{ day }}: {{ amount }}',
    bonus_taken_on_$day: 'День {{ day }}: {{ amount }}, получено',
    drag_to_marked_place:
      'Перетащите на отмеченное место. Его показывает только картинка. Если вы её не видите, попросите помочь того, кто видит.',
  },
  TAB_REWARDS: {
    'FILTER.BTN': { all: 'Все', active: 'Активные', available: 'Доступные', unavailable: 'Недоступные' },
    empty_active_rewards_description:
      'Сейчас все награды разобраны, но скоро появятся новые. Загляните чуть позже!',
    empty_available_rewards_description:
      'Для вашего баланса нет доступных наград. Соберите больше звездолётов!',
    REWARD_ITEM: rewardItem,
    empty_rewards_title: 'У вас пока нет наград',
    empty_rewards_subtitle: 'Получить их можно в разделе «Награды»',
  },
  TAB_MY_REWARDS: {
    empty_active_rewards_description:
      'Сейчас все награды разобраны, но скоро появятся новые. Загляните чуть позже!',
    empty_available_rewards_description:
      'Для вашего баланса нет доступных наград. Соберите больше звездолётов!',
    empty_rewards_title: 'У вас пока нет наград',
    empty_rewards_subtitle: 'Получить их можно в разделе «Награды»',
  },
  TAB_TASKS_HISTORY: { empty_tasks_history_title: 'У вас пока нет выполненных заданий' },
  REWARD_DETAIL: {
    'header.title': 'Награда',
    your_balance: 'Ваш баланс',
    'btn.check_reward': 'Посмотреть награду',
    reward_quest_types: { raffle: 'Розыгрыш', nft: 'NFT', custom: 'Промокод', token: 'Токен' },
    prize_pool: 'Призовой фонд',
    supply: 'Осталось',
    winners: 'Победители',
    price: 'Цена',
    network: 'Сеть',
    about_reward: 'О награде',
    BOTTOM_SHEET: {
      title: 'Награда',
      reward_info_title: 'Ваша награда',
      reward_info_description_link: 'Чтобы получить подарок, перейдите по ссылке ниже',
      reward_info_description: 'Чтобы использовать промокод, нажмите кнопку ниже и скопируйте его',
    },
    ticket_statuses: {
      start: 'Ваш счастливый билет ждёт вас.',
      wait: 'Вы участвуете в розыгрыше! Дождитесь окончания кампании.',
      winner: 'Вы победили!',
      lose: 'В этот раз не повезло, повезёт в следующий.',
    },
    timer: { day: 'дн', hour: 'ч', min: 'мин', sec: 'сек' },
    ruffle_statuses: {
      ruffle_in: 'До розыгрыша',
      raffleActive: 'Розыгрыш идёт',
      raffleFinished: 'Розыгрыш завершён',
    },
  },
};
