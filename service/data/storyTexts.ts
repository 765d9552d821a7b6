/** The Russian words of the stories, by the English ones. */
const russian = new Map([
  ['Welcome', 'Начало'],
  ['The whole market in your pocket, live', 'Весь рынок в кармане, в реальном времени'],
  ['Star a coin to follow it on your watchlist', 'Отметьте монету звездой, чтобы следить за ней'],
  ['Begin with the coin that began it all', 'Начните с монеты, с которой всё началось'],
  ['Open Bitcoin', 'Открыть Bitcoin'],
  ['Unlocks', 'Разлоки'],
  ['New tokens come every day: know the dates', 'Новые токены выходят каждый день: знайте даты'],
  ['Sui releases tokens every month', 'Sui выпускает токены каждый месяц'],
  ['See the coin', 'Посмотреть монету'],
  ['Drop Hunting', 'Дропхантинг'],
  ['New projects thank their first users with tokens', 'Новые проекты благодарят первых пользователей'],
  ['Starknet has tasks for you: see what they take', 'У Starknet есть задания: посмотрите какие'],
  ['See the tasks', 'Посмотреть задания'],
  ['Earn Hub', 'Награды'],
  ['One small task a day, one reward a day', 'Одно задание в день, одна награда в день'],
  ['Seven days in a row bring the largest reward', 'Семь дней подряд приносят главную награду'],
  ['Claim today', 'Забрать сегодня'],
  ['Fundraising', 'Инвестиции'],
  ['Who pays for the projects of tomorrow?', 'Кто платит за проекты завтрашнего дня?'],
  ['Look at the investors before you look at the price', 'Сначала инвесторы, потом цена'],
  ['Safety', 'Безопасность'],
  ['Nobody who means well asks for your seed phrase', 'Друзья не просят вашу сид-фразу'],
  ['Ten minutes of reading that can save your savings', 'Десять минут чтения спасут сбережения'],
  ['Read the guide', 'Читать руководство'],
  ['Meme season', 'Сезон мемов'],
  ['Dogs, frogs and cats: have fun, take care', 'Собаки, лягушки, коты: веселитесь осторожно'],
  ['The first of them all is still here', 'Самый первый из них всё ещё здесь'],
  ['Open Dogecoin', 'Открыть Dogecoin'],
]);

export const storyText = (text: string, lang: string | undefined) =>
  lang === 'ru' ? (russian.get(text) ?? text) : text;
