/** In both languages of the service. */
export type Words = { en: string; ru: string };

/**
 * One concrete thing to do, written once and shared by all projects. chooseTasks passes these
 * objects on by reference, and makeActivity puts them into its tasks with "{coin}" still in place,
 * so the name has to be filled in on a copy: writing it into the object itself would put one
 * project's name into the tasks of the others. What differs from project to project, such as cost,
 * dates and status, is kept on the Task around it and not here.
 */
type TaskText = {
  /** "{coin}" stands for the name of the project. */
  title: Words;
  /**
   * In the order in which a person does them: for staking, choose a validator, stake, then leave
   * the stake alone until the snapshot. The placeholder "{coin}" can stand here as well as in the
   * title, as in the first step of the daily check-in, and many steps have none, so whatever fills
   * it in must cope with both. When a step uses it, both languages need it, or one of them loses
   * the project's name.
   */
  steps: Words[];
  /**
   * The label for the action that begins the task, kept to a few words in both languages. Unlike
   * titles and steps, none of the labels contains "{coin}", so they can be shown without filling
   * anything in; a label that did use it would need the same replacement as the title.
   */
  button: Words;
  /**
   * The effort itself, not the time from start to finish: staking for a month counts 10 minutes
   * and providing liquidity for two weeks counts 18. The values run from 3 for the waitlist to 120
   * for earning a role. makeActivity varies the dollars for each project but leaves this number
   * alone, so the same task takes equally long everywhere.
   */
  minutes: number;
  /**
   * The typical cost, which makeActivity multiplies by a random factor between 0.6 and 1.6 and
   * rounds: 50 for liquidity becomes something from 30 to 80, and 4 for the mint something from 2
   * to 6. Zero has a meaning of its own. It stays zero after the multiplication, and it also
   * leaves the task's list of networks empty, because platforms are only attached when this is
   * above zero. Giving a free task a small cost therefore makes networks appear on it too.
   */
  dollars: number;
};

/**
 * A kind of task with its texts. The key is what specialTypes and usualTypes refer to, and since
 * it is a plain string, the compiler doesn't notice a misspelled one: chooseTasks finds no match
 * and the kind just never turns up. A chosen kind brings all its texts as separate tasks, so
 * quests and social can give two each. The result follows the order of taskTypes, not the order of
 * the draw, and its first text is always kept, while each later one stays with a chance of 0.85.
 */
export type TaskType = { key: string; name: Words; tasks: TaskText[] };

/** What early users of a project can do for it, kind by kind. */
export const taskTypes: TaskType[] = [
  {
    key: 'quests',
    name: { en: 'Quests', ru: 'Квесты' },
    tasks: [
      {
        title: { en: 'Finish the {coin} welcome quests', ru: 'Пройдите первые квесты {coin}' },
        steps: [
          {
            en: 'Connect a wallet that you use only for such tasks.',
            ru: 'Подключите кошелёк, который держите только для таких заданий.',
          },
          {
            en: 'Finish the five quests of the first chapter: each takes a few minutes.',
            ru: 'Пройдите пять квестов первой главы: каждый займёт несколько минут.',
          },
          {
            en: 'Claim the badge at the end, or the points don’t count.',
            ru: 'Заберите значок в конце: без него баллы не засчитают.',
          },
        ],
        button: { en: 'Open the quests', ru: 'Открыть квесты' },
        minutes: 20,
        dollars: 0,
      },
      {
        title: { en: 'Check in for seven days', ru: 'Отмечайтесь семь дней подряд' },
        steps: [
          { en: 'Open the {coin} app once a day.', ru: 'Открывайте приложение {coin} раз в день.' },
          {
            en: 'Press “Check in” and sign the message. It costs no gas.',
            ru: 'Нажмите «Отметиться» и подпишите сообщение. Комиссии нет.',
          },
          {
            en: 'A missed day starts the week anew.',
            ru: 'Пропустили день: неделя начинается заново.',
          },
        ],
        button: { en: 'Check in', ru: 'Отметиться' },
        minutes: 7,
        dollars: 0,
      },
    ],
  },
  {
    key: 'social',
    name: { en: 'Social', ru: 'Соцсети' },
    tasks: [
      {
        title: { en: 'Follow {coin} and join its chat', ru: 'Подпишитесь на {coin} и зайдите в чат' },
        steps: [
          { en: 'Follow the project’s account on X.', ru: 'Подпишитесь на аккаунт проекта в X.' },
          {
            en: 'Join the chat and confirm that you are a person.',
            ru: 'Зайдите в чат и подтвердите, что вы человек.',
          },
          {
            en: 'Link both accounts to your wallet on the campaign’s page.',
            ru: 'Привяжите оба аккаунта к кошельку на странице кампании.',
          },
        ],
        button: { en: 'Open the campaign', ru: 'Открыть кампанию' },
        minutes: 5,
        dollars: 0,
      },
      {
        title: { en: 'Earn a role in the community', ru: 'Получите роль в сообществе' },
        steps: [
          { en: 'Answer questions of newcomers.', ru: 'Отвечайте на вопросы новичков.' },
          {
            en: 'Take part in two of the weekly calls.',
            ru: 'Придите на два еженедельных созвона.',
          },
          { en: 'Ask a moderator for the role.', ru: 'Попросите роль у модератора.' },
        ],
        button: { en: 'Join the community', ru: 'Вступить в сообщество' },
        minutes: 120,
        dollars: 0,
      },
    ],
  },
  {
    key: 'swap',
    name: { en: 'Swap', ru: 'Обмен' },
    tasks: [
      {
        title: { en: 'Swap on {coin} in three weeks', ru: 'Меняйте токены на {coin} три недели' },
        steps: [
          {
            en: 'Swap a small sum once a week: regular use counts more than volume.',
            ru: 'Меняйте небольшую сумму раз в неделю: регулярность важнее объёма.',
          },
          {
            en: 'Use at least two different pairs.',
            ru: 'Используйте хотя бы две разные пары.',
          },
          {
            en: 'Keep an eye on the fee: on quiet weekends it is lowest.',
            ru: 'Следите за комиссией: в тихие выходные она ниже всего.',
          },
        ],
        button: { en: 'Go to the exchange', ru: 'Перейти к обмену' },
        minutes: 15,
        dollars: 6,
      },
    ],
  },
  {
    key: 'bridge',
    name: { en: 'Bridge', ru: 'Мост' },
    tasks: [
      {
        title: { en: 'Bridge funds to {coin} and back', ru: 'Переведите средства в {coin} и обратно' },
        steps: [
          {
            en: 'Send a sum that you can spare for a week through the official bridge.',
            ru: 'Отправьте через официальный мост сумму, без которой обойдётесь неделю.',
          },
          {
            en: 'Leave it there for at least three days.',
            ru: 'Оставьте её там хотя бы на три дня.',
          },
          {
            en: 'Bring it back the same way.',
            ru: 'Верните её тем же путём.',
          },
        ],
        button: { en: 'Open the bridge', ru: 'Открыть мост' },
        minutes: 12,
        dollars: 9,
      },
    ],
  },
  {
    key: 'staking',
    name: { en: 'Staking', ru: 'Стейкинг' },
    tasks: [
      {
        title: { en: 'Stake for a month', ru: 'Застейкайте на месяц' },
        steps: [
          {
            en: 'Choose a validator with a small share: {coin} rewards that.',
            ru: 'Выберите валидатора с небольшой долей: {coin} это поощряет.',
          },
          {
            en: 'Stake at least 20 dollars’ worth.',
            ru: 'Застейкайте хотя бы на 20 долларов.',
          },
          {
            en: 'Don’t withdraw before the snapshot.',
            ru: 'Не выводите до снапшота.',
          },
        ],
        button: { en: 'Stake', ru: 'Застейкать' },
        minutes: 10,
        dollars: 20,
      },
    ],
  },
  {
    key: 'testnet',
    name: { en: 'Testnet', ru: 'Тестнет' },
    tasks: [
      {
        title: { en: 'Try the {coin} testnet', ru: 'Попробуйте тестнет {coin}' },
        steps: [
          { en: 'Add the network to your wallet.', ru: 'Добавьте сеть в кошелёк.' },
          {
            en: 'Get test tokens from the faucet. They cost nothing and are worth nothing.',
            ru: 'Возьмите тестовые токены в кране. Они ничего не стоят.',
          },
          {
            en: 'Send ten transactions on different days.',
            ru: 'Отправьте десять транзакций в разные дни.',
          },
        ],
        button: { en: 'Open the faucet', ru: 'Открыть кран' },
        minutes: 25,
        dollars: 0,
      },
    ],
  },
  {
    key: 'mint',
    name: { en: 'NFT mint', ru: 'Минт NFT' },
    tasks: [
      {
        title: { en: 'Mint the early supporter’s NFT', ru: 'Сминтите NFT раннего участника' },
        steps: [
          {
            en: 'Open the mint page from the project’s own site, never from a message.',
            ru: 'Откройте страницу минта с сайта проекта, а не из сообщений.',
          },
          { en: 'Mint one piece: more bring nothing.', ru: 'Сминтите один: больше ничего не даст.' },
          {
            en: 'Keep it in the wallet until the rewards are out.',
            ru: 'Держите его в кошельке до раздачи наград.',
          },
        ],
        button: { en: 'Mint', ru: 'Сминтить' },
        minutes: 6,
        dollars: 4,
      },
    ],
  },
  {
    key: 'waitlist',
    name: { en: 'Waitlist', ru: 'Ранний доступ' },
    tasks: [
      {
        title: { en: 'Sign up for early access', ru: 'Запишитесь на ранний доступ' },
        steps: [
          {
            en: 'Leave an e-mail address that you read.',
            ru: 'Оставьте почту, которую читаете.',
          },
          {
            en: 'Confirm it, and answer the three short questions.',
            ru: 'Подтвердите её и ответьте на три коротких вопроса.',
          },
          {
            en: 'Invite a friend to move up the list.',
            ru: 'Пригласите друга, чтобы подняться в списке.',
          },
        ],
        button: { en: 'Sign up', ru: 'Записаться' },
        minutes: 3,
        dollars: 0,
      },
    ],
  },
  {
    key: 'liquidity',
    name: { en: 'Liquidity', ru: 'Ликвидность' },
    tasks: [
      {
        title: { en: 'Provide liquidity for two weeks', ru: 'Дайте ликвидность на две недели' },
        steps: [
          {
            en: 'Choose a pair of stablecoins: there is the least to lose.',
            ru: 'Выберите пару стейблкоинов: так риск меньше всего.',
          },
          { en: 'Add at least 50 dollars’ worth.', ru: 'Добавьте хотя бы на 50 долларов.' },
          {
            en: 'Look in once a week and collect the fees.',
            ru: 'Заглядывайте раз в неделю и забирайте комиссии.',
          },
        ],
        button: { en: 'Open the pools', ru: 'Открыть пулы' },
        minutes: 18,
        dollars: 50,
      },
    ],
  },
  {
    key: 'lending',
    name: { en: 'Lending', ru: 'Займы' },
    tasks: [
      {
        title: { en: 'Lend on {coin} and borrow a little', ru: 'Вложите в {coin} и займите немного' },
        steps: [
          { en: 'Deposit a stablecoin.', ru: 'Внесите стейблкоин.' },
          {
            en: 'Borrow a tenth of it, no more: a fall of the price then does no harm.',
            ru: 'Займите десятую часть, не больше: тогда падение цены не страшно.',
          },
          { en: 'Pay it back after a week.', ru: 'Верните через неделю.' },
        ],
        button: { en: 'Open the market', ru: 'Открыть рынок' },
        minutes: 15,
        dollars: 25,
      },
    ],
  },
  {
    key: 'trading',
    name: { en: 'Trading', ru: 'Торговля' },
    tasks: [
      {
        title: { en: 'Make five trades on {coin}', ru: 'Совершите пять сделок на {coin}' },
        steps: [
          { en: 'Deposit what you can afford to lose.', ru: 'Внесите то, что не жалко потерять.' },
          {
            en: 'Trade without leverage: points count trades, not risk.',
            ru: 'Торгуйте без плеча: баллы дают за сделки, а не за риск.',
          },
          {
            en: 'Spread the trades over several days.',
            ru: 'Разнесите сделки на несколько дней.',
          },
        ],
        button: { en: 'Start trading', ru: 'Начать торговлю' },
        minutes: 30,
        dollars: 15,
      },
    ],
  },
  {
    key: 'game',
    name: { en: 'Game', ru: 'Игра' },
    tasks: [
      {
        title: { en: 'Play {coin} up to level 10', ru: 'Дойдите в {coin} до 10 уровня' },
        steps: [
          {
            en: 'The game runs in the browser and needs no purchase.',
            ru: 'Игра идёт в браузере, покупать ничего не нужно.',
          },
          {
            en: 'Finish the daily missions: they bring the most points.',
            ru: 'Выполняйте ежедневные миссии: за них дают больше всего.',
          },
          {
            en: 'Link your wallet in the profile.',
            ru: 'Привяжите кошелёк в профиле.',
          },
        ],
        button: { en: 'Play', ru: 'Играть' },
        minutes: 90,
        dollars: 0,
      },
    ],
  },
  {
    key: 'node',
    name: { en: 'Node', ru: 'Нода' },
    tasks: [
      {
        title: { en: 'Run a light node', ru: 'Запустите лёгкую ноду' },
        steps: [
          {
            en: 'Any computer that stays on will do.',
            ru: 'Подойдёт любой компьютер, который не выключают.',
          },
          {
            en: 'Install the program from the {coin} documentation.',
            ru: 'Установите программу из документации {coin}.',
          },
          {
            en: 'Keep it running for four days out of five.',
            ru: 'Пусть работает четыре дня из пяти.',
          },
        ],
        button: { en: 'Read the guide', ru: 'Читать инструкцию' },
        minutes: 60,
        dollars: 12,
      },
    ],
  },
];

/** Categories in which people do more than the usual things. */
export const specialTypes: Record<string, string[]> = {
  defi: ['swap', 'liquidity', 'lending', 'trading', 'staking'],
  blockchain: ['testnet', 'bridge', 'node', 'staking', 'swap'],
  infrastructure: ['node', 'testnet', 'bridge'],
  gaming: ['game', 'mint'],
  metaverse: ['game', 'mint'],
  nft: ['mint', 'trading'],
  social: ['social', 'waitlist'],
  'artificial-intelligence': ['node', 'testnet', 'waitlist'],
};

/**
 * Drawn from for every coin, whatever its category; a category without an entry in specialTypes
 * has only these. At least one is drawn and each key here exists in taskTypes, which is why no
 * activity ends up without tasks. Overlap with specialTypes does no harm, as the keys meet in a
 * set: swap and lending from defi plus quests and swap from here make three kinds, and four texts
 * before the thinning out. Liquidity, lending, trading, game and node are absent, so only their
 * categories can bring them.
 */
export const usualTypes = ['quests', 'social', 'swap', 'waitlist', 'testnet', 'mint', 'bridge', 'staking'];

/**
 * makeActivity picks one of these for each season of an activity, without regard to the coin's
 * category or the chosen tasks, so an incentivized testnet can appear on an activity that has no
 * testnet task. The pick comes from a sequence seeded with the activity's key and the number of
 * its season, which keeps the reward the same while the status moves on. Adding, removing or
 * reordering entries can therefore change the reward of activities that are already running.
 */
export const rewardTypes: { key: string; name: Words }[] = [
  { key: 'airdrop', name: { en: 'Airdrop', ru: 'Аирдроп' } },
  { key: 'points', name: { en: 'Points Program', ru: 'Программа баллов' } },
  { key: 'retrodrop', name: { en: 'Retrodrop', ru: 'Ретродроп' } },
  { key: 'testnet-reward', name: { en: 'Incentivized Testnet', ru: 'Тестнет с наградами' } },
  { key: 'nft', name: { en: 'NFT Drop', ru: 'Раздача NFT' } },
  { key: 'whitelist', name: { en: 'Whitelist Spot', ru: 'Место в вайтлисте' } },
];
