import { slugOf } from './catalogue';

export type Article = {
  id: number;
  slug: string;
  title: string;
  author: string;
  category: string;
  subcategory: string;
  tags: string[];
  /** Days between the article and the newest one. */
  age: number;
  isFeatured?: boolean;
  isExclusive?: boolean;
  paragraphs: string[];
  /** A body with more than paragraphs; `picture` gives the address of a drawing by its name. */
  html?: (picture: (name: string) => string) => string;
};

/** The service's own research, the newest first. */
export const articles: Article[] = [
  {
    title: 'How a token unlock moves a price, and when it does not',
    author: 'Mila Orlov',
    category: 'research',
    subcategory: 'tokenomics',
    tags: ['Unlocks', 'Tokenomics'],
    isFeatured: true,
    paragraphs: [
      'An unlock is no surprise: its date and size are public for years. What surprises the market is who receives the tokens and what they do next.',
      'We looked at three groups. Team and investor tokens tend to reach the exchanges within two weeks. Ecosystem tokens mostly stay in grant wallets. Staking rewards trickle out without leaving a mark on the chart.',
      'The size matters only next to the daily volume. A release worth ten days of trading is felt; one worth an hour is not. Compare both numbers before you read anything into the calendar.',
    ],
  },
  {
    title: 'Reading a fully diluted value without fooling yourself',
    author: 'Jonas Becker',
    category: 'research',
    subcategory: 'tokenomics',
    tags: ['Valuation', 'Basics'],
    isFeatured: true,
    paragraphs: [
      'Market value counts the coins that exist in people’s hands. Fully diluted value counts all that will ever exist, at today’s price, which is a price that those coins have never seen.',
      'A large gap between the two is a question, not an answer: when will the rest arrive, and who is waiting for it?',
      'Put the release schedule beside the growth of the project. If users double every year and the supply does too, a holder’s share stands still.',
    ],
  },
  {
    title: 'Five questions to ask before you join a token sale',
    author: 'Priya Kaur',
    category: 'guides',
    subcategory: 'token-sales',
    tags: ['Token Sales', 'Guide'],
    isFeatured: true,
    paragraphs: [
      'Who bought before you, and at what price? A public round at four times the price of the last private one hands you the risk and them the profit.',
      'When can each group sell? What will the money be spent on? Is there a product today? And what happens to your money if the sale does not reach its goal?',
      'A good project answers all five on one page. If you need an evening to find the answers, you have found one already.',
    ],
  },
  {
    title: 'The quiet return of dollar coins on small networks',
    author: 'Rafael Silva',
    category: 'research',
    subcategory: 'stablecoins',
    tags: ['Stablecoins', 'Payments'],
    paragraphs: [
      'Most dollars on public ledgers still live on two networks. The growth, though, happens elsewhere: on cheap chains where a transfer costs less than a text message.',
      'The senders are not traders. The typical amount is below two hundred dollars, and it moves on pay days.',
    ],
  },
  {
    title: 'What a launchpad’s average return hides',
    author: 'Nadia Haddad',
    category: 'research',
    subcategory: 'launchpads',
    tags: ['Launchpads', 'Returns'],
    paragraphs: [
      'One project that grew two hundredfold lifts the average of fifty that lost money. That is why a mean return of eight can go with a typical loss.',
      'Look at the median first, then at the number of projects that still trade above their sale price after six months.',
      'Allocation sizes matter too: a tenfold gain on twenty dollars pays for a dinner.',
    ],
  },
  {
    title: 'A short history of bitcoin’s quiet years',
    author: 'Theo Lindqvist',
    category: 'insights',
    subcategory: 'markets',
    tags: ['Bitcoin', 'History'],
    paragraphs: [
      'The chart of a decade shows the summits. Most days, however, nothing happened: in two of three weeks the price moved by less than it does in a lively hour.',
      'The quiet stretches were when the software improved, the exchanges hired accountants and the newcomers became the old hands.',
    ],
  },
  {
    title: 'Our full model of next year’s unlocks',
    author: 'Mila Orlov',
    category: 'research',
    subcategory: 'tokenomics',
    tags: ['Unlocks'],
    isExclusive: true,
    paragraphs: ['The complete tables are available to subscribers of the web site.'],
  },
  {
    title: 'Why fees fell while usage grew',
    author: 'Kenji Tanaka',
    category: 'insights',
    subcategory: 'technology',
    tags: ['Rollups', 'Fees'],
    paragraphs: [
      'Two years ago a busy evening made transfers cost more than lunch. Today the same evening passes unnoticed, although more people take part.',
      'The work moved to second layers that share one receipt among thousands of transfers. The main chain became a notary: slower, dearer and called upon less often.',
    ],
  },
  {
    title: 'How funds really find their deals',
    author: 'Sofia Marin',
    category: 'insights',
    subcategory: 'funds',
    tags: ['Funds', 'Venture'],
    paragraphs: [
      'Ask ten investors and nine will speak of their research. Look at their portfolios and you find the same co-investors again and again.',
      'Warm introductions explain most first rounds. Cold numbers explain most second ones. For a small holder the second round is the more useful signal.',
    ],
  },
  {
    title: 'Meme coins: a field guide for the careful',
    author: 'Hugo Moreau',
    category: 'guides',
    subcategory: 'markets',
    tags: ['Meme', 'Guide'],
    paragraphs: [
      'A meme coin has no earnings, no roadmap and no excuse. What it has is attention, and attention can be measured: holders, posts, trades below a hundred dollars.',
      'Check who can print more, who holds the liquidity and how much the ten largest wallets own. Then decide what you can lose, and stop there.',
    ],
  },
  {
    title: 'Keeping a seed phrase without losing sleep',
    author: 'Ines Castell',
    category: 'guides',
    subcategory: 'security',
    tags: ['Security', 'Wallets'],
    paragraphs: [
      'Paper burns, phones drown and people forget. Two copies in two places survive almost everything, as long as neither is a photo in the cloud.',
      'Write the words by hand, number them, and test the copy by restoring a wallet with a small amount before you trust it with more.',
    ],
  },
  {
    title: 'Liquid staking after the gold rush',
    author: 'Pavel Novak',
    category: 'research',
    subcategory: 'defi',
    tags: ['Staking', 'DeFi'],
    paragraphs: [
      'The yield has settled, the number of providers has not. Six tokens promise the same coin in return, and they trade at six slightly different prices.',
      'The gap is the price of waiting: whoever needs the coin today pays the one who can wait a week.',
    ],
  },
  {
    title: 'What on-chain activity can and cannot tell you',
    author: 'Yara Rahman',
    category: 'insights',
    subcategory: 'data',
    tags: ['Data', 'Basics'],
    paragraphs: [
      'A thousand active wallets may be a thousand people or one patient script. Count the wallets that paid a fee for the third month in a row and the picture changes.',
      'Trust figures that are expensive to fake: fees, time and money left behind.',
    ],
  },
  {
    title: 'The calendar of a typical airdrop',
    author: 'Emeka Okoye',
    category: 'guides',
    subcategory: 'drop-hunting',
    tags: ['Airdrops', 'Guide'],
    paragraphs: [
      'First come the rumours, then the points, then silence. The snapshot is usually taken before anybody speaks of it, which is why a rush on the last day rarely pays.',
      'Steady use over months beats a hundred transfers in a weekend. And no real project ever asks for your seed phrase to pay you.',
    ],
  },
  {
    title: 'Exchange tokens, one year on',
    author: 'Erik Dahl',
    category: 'research',
    subcategory: 'exchanges',
    tags: ['Exchanges', 'Valuation'],
    paragraphs: [
      'A token that buys lower fees is worth something to whoever pays fees. For everybody else its value hangs on the buy-backs, and those hang on the exchange’s good years.',
      'We compared the promised and the completed buy-backs of eight exchanges. Five kept their word, two were late, one went silent.',
    ],
  },
].map((article, index) => ({ ...article, id: 900 - index, slug: slugOf(article.title), age: index * 2.4 }));
