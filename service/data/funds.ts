import { type Entry, slugOf } from './catalogue';
import { Random } from './random';

export type Fund = Entry & { category: Entry; tier: number };

const words =
  'Amberlight Arcadia Birchwood Bluestone Brightwater Cedar Clearwing Cobalt Crestline Dawnbreak Driftwood Eastgate Emberfield Evergreen Fieldstone Firefly Foxglove Granite Greywolf Harvest Highmoor Horizon Ivory Juniper Keystone Lakeshore Larkspur Longview Marigold Moonrise Northwind Oakline Obsidian Openfield Outpost Palisade Paperboat Pinecone Quarry Ravenhill Redleaf Riverbend Sandpiper Seabright Silverbirch Skyward Southbank Starling Stonebridge Sundial Tamarack Thistle Tidewater Timberline Twinpeak Vantage Wayfarer Westlight Whitecap Wildflower'.split(
    ' ',
  );
const kinds = ['Capital', 'Ventures', 'Partners', 'Labs', 'Digital', 'Collective'];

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
  const name = `${words[index % words.length]} ${kinds[(index + Math.floor(index / words.length)) % kinds.length]}`;
  return {
    id: index + 1,
    name,
    slug: slugOf(name),
    category: random.chance(0.7) ? fundCategories[0]! : random.pick(fundCategories),
    tier: 1 + Math.min(4, Math.floor(index / 32)),
  };
});

const byId = new Map(funds.map((fund) => [fund.id, fund]));

export const fundsOf = ({ fundIds }: { fundIds: number[] }) => fundIds.flatMap((id) => byId.get(id) ?? []);
