/*
 * Puts together the HTML description of a launchpad from three texts chosen by its type, so
 * launchpads of one type differ in nothing but the name.
 */
import type { Launchpad } from './launchpads';

/**
 * The first text is a function because the name goes into it; the other two are the same for the
 * whole type.
 */
type Texts = { what: (name: string) => string; how: string; care: string };

/**
 * Keyed by the type union, so a new launchpad type doesn't compile until its texts are here.
 */
const byType: Record<Launchpad['type'], Texts> = {
  IDO: {
    what: (name) =>
      `${name} is where young projects sell their first tokens to the public, straight from wallet to wallet. Each of them is looked at by a team of its own before a date is set.`,
    how: 'Whoever holds enough of the native token may take part. The more somebody holds, and the longer, the larger is the share of the sale that is set aside for them.',
    care: 'Most tokens of a sale are unlocked step by step. Read the schedule before you buy.',
  },
  IEO: {
    what: (name) =>
      `${name} holds token sales on an exchange, which lists the coin soon after the sale has ended. Buyers need an account there and no wallet of their own.`,
    how: 'Everybody who has confirmed who they are can put in for a share. When more is asked for than there is, all get a part of it.',
    care: 'A listing is no promise: some coins open below the price of their sale.',
  },
  ICO: {
    what: (name) =>
      `${name} lets projects sell tokens to anybody, without an exchange in between. The price and the number of tokens are fixed beforehand and stand in the contract.`,
    how: 'Buyers send their money to the contract of the sale and get the tokens from it, at once or on the day that it names.',
    care: 'Nobody checks the projects for you. Look at who stands behind a sale before you send anything.',
  },
};

/**
 * The headings are fixed here, and the entries above hold plain sentences without tags of their
 * own.
 */
export function describeLaunchpad({ name, type }: Launchpad) {
  const { what, how, care } = byType[type];
  return `<p>${what(name)}</p><h3>How to take part</h3><p>${how}</p><h3>Good to know</h3><p>${care}</p>`;
}
