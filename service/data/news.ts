import { exchanges, slugOf } from './catalogue';
import { funds } from './funds';
import type { Market, MarketCoin } from './market';
import { fullName } from './people';
import { DAY, MINUTE } from './prices';
import { hash, Random, seedOf } from './random';

type NewsSource = {
  id: number;
  name: string;
  lang: string;
  isSelectedByDefault: boolean;
  isExternal: boolean;
};

/** Stories of external sources are read on their own sites. */
export const newsSources: NewsSource[] = [
  ['Ledger Lane', 'en', true, false],
  ['Harbour Wire', 'en', true, false],
  ['Token Tribune', 'en', true, true],
  ['Node Notes', 'en', true, false],
  ['The Daily Nonce', 'en', true, true],
  ['Blockside Weekly', 'en', false, false],
  ['Market Lantern', 'en', false, true],
  ['Long Tail Report', 'en', false, false],
  ['Криптоволна', 'ru', true, false],
  ['Вестник блоков', 'ru', true, false],
  ['Монетный ряд', 'ru', true, true],
  ['Цифровой рынок', 'ru', false, false],
].map(([name, lang, isSelectedByDefault, isExternal], index) => ({
  id: index + 1,
  name: String(name),
  lang: String(lang),
  isSelectedByDefault: isSelectedByDefault === true,
  isExternal: isExternal === true,
}));

type Scene = {
  name: string;
  symbol: string;
  change: string;
  rose: boolean;
  price: string;
  fund: string;
  exchange: string;
  person: string;
  share: number;
};

/** Tag, headline, summary and the paragraphs after it. */
type Story = (scene: Scene) => [tag: string, title: string, summary: string, ...paragraphs: string[]];

const english: Story[] = [
  ({ name, person }) => [
    'technology',
    `${name} developers agree on the next upgrade after a long weekend of tests`,
    `The release candidate ran for seventy-two hours on the test network without a stalled block.`,
    `“We removed more code than we added,” said ${person}, who coordinates the client teams.`,
    `Node operators will get at least four weeks between the final build and the activation, longer than the last time.`,
  ],
  ({ name, person }) => [
    'community',
    `${name} community votes to fund open documentation`,
    `The proposal passed with a clear majority and pays writers and translators for the next two quarters.`,
    `“People don't leave because a thing is hard, they leave because nobody explains it,” said ${person}, one of the authors.`,
    `The first guides cover wallets, backups and the most common mistakes when sending tokens between networks.`,
  ],
  ({ name, person, fund }) => [
    'regulation',
    `Lawmakers invite ${name} builders to a hearing on custody rules`,
    `The session asks who is responsible when a wallet provider goes out of business.`,
    `${person} of ${fund} will argue for clear rules on separate accounts and against a ban on self-custody.`,
    `A first draft of the rules is expected in the new year.`,
  ],
  ({ name, symbol, change, rose, price }) => [
    'markets',
    `${name} ${rose ? 'gains' : 'slips'} ${change} in a day as traders ${rose ? 'return' : 'step back'}`,
    `${symbol} changed hands at ${price} after a ${rose ? 'steady climb' : 'slow afternoon'} on the larger exchanges.`,
    `Order books on both sides stayed deep, and the move came without the sudden liquidations that often follow a quiet week.`,
    `Traders we spoke to pointed to ${rose ? 'fresh buying from long-term holders' : 'profit taking after the last leg up'} and expect the range to hold for now.`,
  ],
  ({ name, exchange, symbol }) => [
    'exchanges',
    `${exchange} opens new ${symbol} pairs for its retail customers`,
    `The exchange adds two quote currencies and lowers the fee of small ${name} orders for a month.`,
    `Deposits are open already; trading starts in stages so that market makers can fill the books first.`,
    `The listing team says that demand for the pairs came from its regional offices rather than from professional desks.`,
  ],
  ({ name, fund, symbol }) => [
    'funding',
    `${fund} adds ${symbol} to its long-term portfolio`,
    `The fund describes ${name} as a bet on steady usage, not on the next month's price.`,
    `The position was built over several weeks through brokers, and the fund does not plan to sell before the end of its cycle.`,
    `It also wants to run its own infrastructure on the network, a step that few investors of its size have taken.`,
  ],
  ({ name, share }) => [
    'markets',
    `Wallets that hold ${name} for over a year now own ${share}% of supply`,
    `Coins that have not moved for twelve months reached their highest share since the spring.`,
    `Analysts read the figure with care: some of the oldest wallets are lost, and others belong to custodians that rarely move funds.`,
    `Even so, fewer coins on the exchanges tend to make each large order count for more.`,
  ],
  ({ name, symbol, price, rose }) => [
    'analysis',
    `What the options market expects from ${symbol} before the end of the quarter`,
    `With ${name} at ${price}, traders pay slightly more for protection against ${rose ? 'a fall' : 'another fall'} than for a rally.`,
    `The difference is small by the standards of earlier years, which suggests caution rather than fear.`,
    `Most open contracts sit close to today's price, so a calm expiry would surprise nobody.`,
  ],
  ({ name, exchange }) => [
    'security',
    `${exchange} pauses ${name} withdrawals for an hour to renew its keys`,
    `The planned work finished ahead of time, and no balances were affected.`,
    `The exchange now spreads its signing keys over three sites and asks for a second team's approval for large transfers.`,
    `Customers with pending withdrawals did not have to repeat them.`,
  ],
  ({ name, share }) => [
    'mining',
    `Running a node of ${name} became ${share}% cheaper this year`,
    `Smaller databases and better pruning make an old laptop good enough for a full copy of the network's state.`,
    `Volunteers measured forty machines, from rented servers to single-board computers.`,
    `The slowest of them needed a little over a day for the first synchronisation.`,
  ],
  ({ name, symbol, share }) => [
    'defi',
    `Lenders hold ${share}% more ${symbol} than a month ago`,
    `Borrowers return to ${name} markets as interest rates settle near their yearly average.`,
    `Most of the growth comes from two protocols that lowered their collateral requirements last week.`,
    `Risk managers remind users that the same change makes liquidations come sooner when prices fall.`,
  ],
  ({ name, exchange, person }) => [
    'payments',
    `Corner shops test ${name} payments with a button instead of an address`,
    `A pilot with ${exchange} lets customers pay by phone number; the shop receives local money the same evening.`,
    `“Nobody at the till wants to hear about block times,” said ${person}, who runs the programme.`,
    `The pilot covers sixty shops and ends in the spring.`,
  ],
];

const russian: Story[] = [
  ({ name }) => [
    'технологии',
    `Разработчики ${name} согласовали следующее обновление сети`,
    `Кандидат в релиз проработал в тестовой сети трое суток без остановок.`,
    `Операторам узлов дадут не меньше четырёх недель на переход.`,
    `Команды клиентов обещают, что новая версия займёт меньше места на диске.`,
  ],
  ({ name }) => [
    'сообщество',
    `Сообщество ${name} проголосовало за открытую документацию`,
    `Деньги пойдут авторам и переводчикам в ближайшие два квартала.`,
    `Первые руководства расскажут о кошельках, резервных копиях и частых ошибках при переводах.`,
    `Предложить свою тему может каждый участник.`,
  ],
  ({ name }) => [
    'регулирование',
    `Разработчиков ${name} пригласили на слушания о хранении криптовалют`,
    `Законодатели хотят понять, кто отвечает за средства клиентов, если кошелёк закроется.`,
    `Участники рынка просят ввести раздельный учёт и не запрещать самостоятельное хранение.`,
    `Первый проект правил ждут в новом году.`,
  ],
  ({ name, change, rose, price }) => [
    'рынок',
    `${name} ${rose ? 'прибавил' : 'потерял'} ${change} за сутки`,
    `Цена остановилась на отметке ${price}, объём торгов близок к среднему за месяц.`,
    `Резких ликвидаций не было: заявки с обеих сторон стакана оставались плотными весь день.`,
    `Участники рынка ждут, что диапазон последних недель сохранится.`,
  ],
  ({ name, exchange, symbol }) => [
    'биржи',
    `${exchange} добавила новые пары с ${symbol}`,
    `Комиссия для небольших сделок с ${name} снижена на месяц.`,
    `Торги открываются поэтапно, чтобы маркет-мейкеры успели заполнить стаканы.`,
    `Ввод средств уже доступен всем клиентам биржи.`,
  ],
  ({ name, fund }) => [
    'инвестиции',
    `Фонд ${fund} включил ${name} в долгосрочный портфель`,
    `Позицию набирали несколько недель и не планируют продавать до конца цикла.`,
    `Фонд также собирается запустить собственные узлы сети.`,
    `Сумма сделки не раскрывается.`,
  ],
  ({ name, share }) => [
    'аналитика',
    `Долгосрочные держатели владеют ${share}% предложения ${name}`,
    `Доля монет, которые не двигались больше года, выросла до максимума с весны.`,
    `Аналитики советуют осторожность: часть старых кошельков давно утеряна.`,
    `Чем меньше монет остаётся на биржах, тем сильнее цена отвечает на крупные заявки.`,
  ],
];

/** How many stories at the beginning of each list need no price: a coin without one has only these. */
const WITHOUT_MARKET = 3;

const stories = new Map([
  ['en', english],
  ['ru', russian],
]);

/** A story may appear in each slot; the newest slot is the one that has begun. */
const SLOT = 40 * MINUTE;
/** Every coin has its turn once in this many slots. */
const TURNS = 29;

const turnOf = (coin: MarketCoin) => seedOf(coin.key) % TURNS;

const money = (price: number) =>
  `$${price >= 1 ? price.toLocaleString('en-US', { maximumFractionDigits: 2 }) : price.toPrecision(3)}`;

export type NewsStory = {
  id: number;
  urlId: string;
  coin: MarketCoin;
  source: NewsSource;
  time: number;
  tag: string;
  title: string;
  summary: string;
  paragraphs: string[];
};

export const newsLanguage = (lang: string | undefined) => (lang && stories.has(lang) ? lang : 'en');

/** The story that a coin had in a slot. */
function storyAt(market: Market, coin: MarketCoin, slot: number, lang: string): NewsStory {
  const random = new Random(seedOf(`${coin.key} ${slot}`));
  const time = slot * SLOT + random.whole(0, 30) * MINUTE;
  const price = market.priceAt(coin, time);
  const before = market.priceAt(coin, time - DAY);
  const change = price && before ? (price / before - 1) * 100 : 0;
  const known = stories.get(lang) ?? english;
  const told = price ? known : known.slice(0, WITHOUT_MARKET);
  // In turn, or a coin would have the same headline several times running.
  const written = told[(Math.floor(slot / TURNS) + seedOf(coin.key)) % told.length] ?? english[0]!;
  const [tag, title, summary, ...paragraphs] = written({
    name: coin.name,
    symbol: coin.symbol,
    change: `${Math.abs(change).toFixed(1)}%`,
    rose: change >= 0,
    price: money(price ?? 0),
    fund: random.pick(funds).name,
    exchange: random.pick(exchanges).name,
    person: fullName(random),
    share: random.whole(11, 48),
  });
  const sources = newsSources.filter((source) => source.lang === lang);
  return {
    id: slot,
    urlId: `${coin.key}-${slot.toString(36)}${lang === 'en' ? '' : `.${lang}`}`,
    coin,
    source: random.pick(sources),
    time: Math.min(time, market.time),
    tag,
    title,
    summary,
    paragraphs,
  };
}

/** In the language in which it was listed. */
export function storyById(market: Market, urlId: string): NewsStory | undefined {
  const end = urlId.lastIndexOf('-');
  const coin = market.coin(urlId.slice(0, end));
  const [slotText = '', lang] = urlId.slice(end + 1).split('.');
  const slot = parseInt(slotText, 36);
  return coin && slot * SLOT <= market.time ? storyAt(market, coin, slot, newsLanguage(lang)) : undefined;
}

/** Coins in the news every day. */
const FAMOUS = 60;
/** How many slots a search looks through: three weeks. */
const MOST_SLOTS = 750;

/** Stories from the newest or from before a cursor on, of all coins or of some. The languages take turns. */
export function* newsFeed(market: Market, languages: string[], before = Infinity, coins?: MarketCoin[]) {
  const newest = Math.floor(market.time / SLOT);
  const famous = [...market.coins.slice(0, FAMOUS)].sort((a, b) => (a.key < b.key ? -1 : 1));
  // Few coins have a turn in a slot, so their lists reach further back.
  const oldest = newest - MOST_SLOTS * (coins ? 4 : 1);
  for (let slot = Math.min(newest, before - 1); slot > oldest; slot--) {
    const candidates = (coins ?? famous).filter((coin) => turnOf(coin) === slot % TURNS);
    const coin = candidates[Math.floor(hash(slot, 1) * candidates.length)];
    if (coin) yield storyAt(market, coin, slot, languages[slot % languages.length] ?? 'en');
  }
}

export const newsTags = (lang: string) => [
  ...new Set(
    (stories.get(lang) ?? english).map(
      (story) =>
        story({
          name: '',
          symbol: '',
          change: '',
          rose: true,
          price: '',
          fund: '',
          exchange: '',
          person: '',
          share: 0,
        })[0],
    ),
  ),
];

export const sourceSite = ({ name, id }: NewsSource) => `https://${slugOf(name) || `source-${id}`}.example`;
