/*
 * Writes the English texts about a coin, one short sentence and a longer piece of HTML, from
 * nothing but its name, symbol and category. The category id is turned into a slug, the slug picks
 * a template or falls back to the general one, and the HTML is built around the two sentences that
 * come out. Nothing is random or stored, so the same coin reads the same each time.
 */
import { categories } from './catalogue';
import type { MarketCoin } from './market';

type Texts = { short: string; more: string };

/**
 * The keys are category slugs and must match those of the catalogue letter for letter; a mismatch
 * raises no error, and the coin gets the general text instead.
 */
const byCategory: Record<string, (name: string, symbol: string) => Texts> = {
  currency: (name) => ({
    short: `${name} is digital money that people send to each other without a bank in between.`,
    more: 'Its rules are public, its ledger is kept by thousands of independent computers, and new coins follow a fixed plan.',
  }),
  stablecoin: (name, symbol) => ({
    short: `${name} is a stablecoin that stays close to one US dollar.`,
    more: `Traders use ${symbol} to park value between trades; families use it to send money home.`,
  }),
  meme: (name, symbol) => ({
    short: `${name} is a meme coin carried by its community.`,
    more: `${symbol} makes no promise beyond a good joke, and its price follows the mood of the people who tell it.`,
  }),
  defi: (name, symbol) => ({
    short: `${name} lets people trade, lend and borrow without an intermediary.`,
    more: `Holders of ${symbol} vote on fees and on how the treasury is spent.`,
  }),
  gaming: (name, symbol) => ({
    short: `${name} is a game world whose items belong to its players.`,
    more: `${symbol} pays for items and entry to tournaments, and rewards those who win them.`,
  }),
  'artificial-intelligence': (name, symbol) => ({
    short: `${name} is a market for computing power and trained models.`,
    more: `Providers earn ${symbol} for work that others can check.`,
  }),
};

const general = (name: string, symbol: string): Texts => ({
  short: `${name} is a public network on which anybody can build and use applications.`,
  more: `${symbol} pays for transactions and secures the network through staking.`,
});

export function describe({ name, symbol, categoryId }: MarketCoin) {
  // An id without a category and a slug without a template both end in the general text.
  const slug = categories.find(({ id }) => id === categoryId)?.slug ?? '';
  const { short, more } = (byCategory[slug] ?? general)(name, symbol);
  return {
    short,
    full: `<p>${short} ${more}</p><h3>How it works</h3><p>Every change of the ledger is checked by the nodes of the network before it counts. Anybody can run a node and read the whole history of ${symbol}.</p><h3>What to watch</h3><ul><li>how many people use it every week</li><li>how many tokens are still to come</li><li>on how many exchanges it trades</li></ul>`,
  };
}
