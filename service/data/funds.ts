/*
 * Builds a fixed list of made-up investment funds once, when the module loads, and writes each
 * fund's description and links on demand. The place in the list decides the name, tier and
 * category; the slug made from the name then seeds the texts and links, so the same fund reads the
 * same on each call. Coins hold fund ids, which are turned back into funds through a map built
 * from that list.
 */
import type { TLink } from '@/core/records';

import { type Entry, slugOf } from './catalogue';
import { countryOf } from './countries';
import { Random, seedOf } from './random';

export type Fund = Entry & { category: Entry; tier: number; country?: string };

/**
 * The order counts: moving or inserting a word renames funds, and their slugs, countries, texts
 * and links change along with the names.
 */
const words =
  'Amberlight Arcadia Birchwood Bluestone Brightwater Cedar Clearwing Cobalt Crestline Dawnbreak Driftwood Eastgate Emberfield Evergreen Fieldstone Firefly Foxglove Granite Greywolf Harvest Highmoor Horizon Ivory Juniper Keystone Lakeshore Larkspur Longview Marigold Moonrise Northwind Oakline Obsidian Openfield Outpost Palisade Paperboat Pinecone Quarry Ravenhill Redleaf Riverbend Sandpiper Seabright Silverbirch Skyward Southbank Starling Stonebridge Sundial Tamarack Thistle Tidewater Timberline Twinpeak Vantage Wayfarer Westlight Whitecap Wildflower'.split(
    ' ',
  );
const kinds = ['Capital', 'Ventures', 'Partners', 'Labs', 'Digital', 'Collective'];

/**
 * Venture has to stay first, since the list of funds takes entry 0 for the bulk of its members.
 */
export const fundCategories: Entry[] = [
  'Venture',
  'Launchpad',
  'Corporation',
  'Angel Investor',
  'Ecosystem Fund',
  'DAO',
].map((name, index) => ({ id: index + 1, name, slug: slugOf(name) }));

export const FUND_COUNT = 160;

/** Investors by weight: the first ones stand behind the most projects. */
export const funds: Fund[] = Array.from({ length: FUND_COUNT }, (_, index) => {
  const random = new Random(5000 + index);
  // There are 60 words and 6 kinds, and 60 divides by 6, so without the extra shift per pass index
  // 60 would repeat index 0. With it, 0 gives "Amberlight Capital", 60 "Amberlight Ventures" and
  // 120 "Amberlight Partners".
  const name = `${words[index % words.length]} ${kinds[(index + Math.floor(index / words.length)) % kinds.length]}`;
  const slug = slugOf(name);
  return {
    id: index + 1,
    name,
    slug,
    category: random.chance(0.7) ? fundCategories[0]! : random.pick(fundCategories),
    tier: 1 + Math.min(4, Math.floor(index / 32)),
    country: countryOf(slug)?.name,
  };
});

const byId = new Map(funds.map((fund) => [fund.id, fund]));

/**
 * Keeps the order of the ids and drops those that no fund has; an id listed twice gives its fund
 * twice.
 */
export const fundsOf = ({ fundIds }: { fundIds: number[] }) => fundIds.flatMap((id) => byId.get(id) ?? []);

const aims = [
  'looks for founders who have built something that people already use',
  'invests early and stays for as long as the work takes',
  'backs open networks and the tools that make them easy',
  'pays for research first and for products second',
  'brings its own engineers along with its money',
];
const habits = [
  'Its partners answer every founder who writes to them, usually within a week.',
  'It seldom leads more than one round a month, and it reads every line of the code before it does.',
  'Half of its team has worked at a company that it once invested in.',
  'It publishes what it has learnt, the failures too.',
];

/** What a fund says about itself. The smaller ones say less. */
export function describeFund({ name, slug, category, country, tier }: Fund) {
  // The draws share one sequence: the aim, then for tier 5 the chance of having no full text, then
  // the habit. Adding or swapping a draw changes the texts of existing funds.
  const random = new Random(seedOf(`${slug} words`));
  const short = `${name} ${random.pick(aims)}.`;
  const home = country ? ` It is registered in ${country}.` : '';
  return {
    short,
    full:
      tier === 5 && random.chance(0.5)
        ? undefined
        : `<p>${short}${home}</p><h3>How it invests</h3><p>${random.pick(habits)} Founders keep the majority of their company and of its tokens.</p><h3>What it asks for</h3><ul><li>a product that can be tried today</li><li>a plan for the tokens that lasts longer than the money</li><li>an audit before the first user</li></ul><p>As ${/^[AE]/.test(category.name) ? 'an' : 'a'} ${category.name.toLowerCase()} it also opens doors to partners and exchanges.</p>`,
  };
}

export function fundLinks({ slug }: Fund): TLink[] {
  const random = new Random(seedOf(`${slug} links`));
  const links: TLink[] = [
    { type: 'web', value: `https://${slug}.example` },
    { type: 'twitter', value: `https://x.example/${slug}` },
    { type: 'linkedin', value: `https://linkedin.example/company/${slug}` },
    { type: 'medium', value: `https://medium.example/@${slug}` },
    { type: 'telegram', value: `https://telegram.example/${slug}` },
    { type: 'github', value: `https://github.example/${slug}` },
  ];
  // Cuts the list from its end, so the order above says which links are the most common: a count
  // of 3 leaves web, twitter and linkedin, and a fund with github has all the others too.
  return links.slice(0, random.whole(1, links.length));
}
