const rewardItem = {
  supply_$value: 'Supply: {{ value }}',
  sold_out: 'Sold out',
  raffle_active: 'Raffle: active',
  raffle_finished: 'Raffle: finished',
};

export const EARN_HUB = {
  MAIN: {
    'header.title': 'Earn Hub',
    'tabs.labels': {
      earn: 'Earn',
      rewards: 'Rewards',
      my_rewards: 'My Rewards',
      tasks_history: 'Tasks History',
    },
  },
  TAB_EARN: {
    your_balance: 'Your Balance',
    daily_bonus: 'Daily Bonus',
    reward: 'Reward',
    rewards: 'Rewards',
    show_available: 'Show available',
    $spaceships_successfully_claimed: '{{ spaceships }} Spaceships successfully claimed',
    empty_available_rewards_description:
      'For your Balance, there are no available rewards. Collect more Spaceships!',
    empty_active_rewards_description:
      'At the moment, all rewards have been exhausted, but they will be available soon. Please come back as soon as possible!',
    TIMER: {
      collect_$value_spaceships: 'To collect {{ number }} Spaceships',
      hour: 'hour',
      min: 'min',
      sec: 'sec',
    },
    you_earned_$value_spaceships: 'You earned {{ number }} Spaceships!',
    great_work: 'Great Work!',
    next_claim_$value: 'Next Claim x{{ number }}',
    REWARD_ITEM: rewardItem,
    empty_rewards_title: 'You don’t have any rewards',
    empty_rewards_subtitle: 'You can go to the Rewards section and get them',
    attempts_used_try_again_$minutes_$seconds:
      '3 Attempts used, please try again in {{ minutes }}:{{ seconds }} sec',
    $attempts_will_be_available_after_$seconds:
      '{{ attempts }}/3 Attempts will be available after {{ seconds }} sec',
    'btn.sign_up_to_get_spaceships': 'Sign up to get Spaceships',
    bonus_of_$day: 'Day {{ day }}: {{ amount }}',
    bonus_taken_on_$day: 'Day {{ day }}: {{ amount }}, taken',
    drag_to_marked_place:
      "Drag to the marked place. Only a picture shows it. If you can't see it, please ask somebody who can.",
  },
  TAB_REWARDS: {
    'FILTER.BTN': { all: 'All', active: 'Active', available: 'Available', unavailable: 'Unavailable' },
    empty_active_rewards_description:
      'At the moment, all rewards have been exhausted, but they will be available soon. Please come back as soon as possible!',
    empty_available_rewards_description:
      'For your Balance, there are no available rewards. Collect more Spaceships!',
    REWARD_ITEM: rewardItem,
    empty_rewards_title: 'You don’t have any rewards',
    empty_rewards_subtitle: 'You can go to the Rewards section and get them',
  },
  TAB_MY_REWARDS: {
    empty_active_rewards_description:
      'At the moment, all rewards have been exhausted, but they will be available soon. Please come back as soon as possible!',
    empty_available_rewards_description:
      'For your Balance, there are no available rewards. Collect more Spaceships!',
    empty_rewards_title: 'You don’t have any rewards',
    empty_rewards_subtitle: 'You can go to the Rewards section and get them',
  },
  TAB_TASKS_HISTORY: { empty_tasks_history_title: 'You don’t have completed tasks' },
  REWARD_DETAIL: {
    'header.title': 'Reward',
    your_balance: 'Your Balance',
    'btn.check_reward': 'Check the Reward',
    reward_quest_types: { raffle: 'Raffle', nft: 'NFT', custom: 'Promo Code', token: 'Token' },
    prize_pool: 'Prize Pool',
    supply: 'Supply',
    winners: 'Winners',
    price: 'Price',
    network: 'Network',
    about_reward: 'About reward',
    BOTTOM_SHEET: {
      title: 'Reward',
      reward_info_title: 'Here is your reward',
      reward_info_description_link: 'To redeem your gift, please follow the link below',
      reward_info_description: 'To use the promo code, click on the button below and copy it',
    },
    ticket_statuses: {
      start: 'Your lucky ticket is waiting for you.',
      wait: "You're in the raffle! Wait for the campaign to end.",
      winner: 'You are a winner!',
      lose: 'Had a chance, will be lucky next time.',
    },
    timer: { day: 'day', hour: 'hour', min: 'min', sec: 'sec' },
    ruffle_statuses: {
      ruffle_in: 'Raffle in',
      raffleActive: 'Raffle: active',
      raffleFinished: 'Raffle: finished',
    },
  },
};
