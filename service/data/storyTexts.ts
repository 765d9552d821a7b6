/** The Russian words of the stories, by the English ones. */
const russian = new Map([
  ['Welcome', 'Начало'],
  [
    'The whole market in your pocket: ten thousand coins, live',
    'Весь рынок в кармане: десять тысяч монет в реальном времени',
  ],
  ['Star a coin to follow it on your watchlist', 'Отметьте монету звездой, и она появится в избранном'],
  ['Begin with the coin that began it all', 'Начните с монеты, с которой всё началось'],
  ['Open Bitcoin', 'Открыть Bitcoin'],
  ['Unlocks', 'Разлоки'],
  [
    'New tokens reach the market every day. Know the date before it comes',
    'Новые токены выходят на рынок каждый день. Узнайте дату заранее',
  ],
  ['Sui releases tokens every month', 'Sui выпускает токены каждый месяц'],
  ['See the coin', 'Посмотреть монету'],
  ['Earn Hub', 'Награды'],
  ['One small task a day, one reward a day', 'Одно небольшое задание в день, одна награда в день'],
  [
    'Keep your row of seven days unbroken for the largest reward',
    'Не прерывайте серию из семи дней, чтобы получить самую большую награду',
  ],
  ['Claim today', 'Забрать сегодня'],
  ['Fundraising', 'Инвестиции'],
  ['Who pays for the projects of tomorrow?', 'Кто платит за проекты завтрашнего дня?'],
  ['Look at the investors before you look at the price', 'Сначала посмотрите на инвесторов, потом на цену'],
  ['Safety', 'Безопасность'],
  [
    'Nobody who means well asks for your seed phrase',
    'Никто с добрыми намерениями не попросит вашу сид-фразу',
  ],
  [
    'Ten minutes of reading that can save your savings',
    'Десять минут чтения, которые могут спасти ваши сбережения',
  ],
  ['Read the guide', 'Читать руководство'],
  ['Meme season', 'Сезон мемов'],
  [
    'Dogs, frogs and cats: fun is allowed, caution is advised',
    'Собаки, лягушки и коты: веселиться можно, но осторожно',
  ],
  ['The first of them all is still here', 'Самый первый из них всё ещё здесь'],
  ['Open Dogecoin', 'Открыть Dogecoin'],
]);

export const storyText = (text: string, lang: string | undefined) =>
  lang === 'ru' ? (russian.get(text) ?? text) : text;
