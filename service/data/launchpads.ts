/*
 * Flattens a table of names and founding months, grouped by type, into one list of launchpads with
 * ids and keys, and picks from it those open at a given time. Position carries meaning: it sets
 * the id, and the final entry is left out of the sellers.
 */
import { slugOf } from './catalogue';

export type Launchpad = {
  id: number;
  key: string;
  name: string;
  type: 'IDO' | 'IEO' | 'ICO';
  /** It sold nothing before. */
  founded: number;
};

/** The busiest first, with the month in which each was founded. */
const opened: Record<Launchpad['type'], [name: string, month: string][]> = {
  IDO: [
    ['Sproutpad', '2020-09'],
    ['Liftoff Deck', '2021-01'],
    ['Seedline', '2021-03'],
    ['Polestar Launch', '2020-12'],
    ['Ember Starter', '2021-06'],
    ['Gantry', '2021-11'],
    ['Risewell', '2022-02'],
    ['Firstlight', '2021-08'],
    ['Catapult Yard', '2022-09'],
    ['Nestling', '2023-05'],
    ['Copper Rocket', '2021-10'],
    ['Tailwind Pad', '2024-03'],
    ['Beacon Start', '2023-11'],
    ['Kindling', '2025-02'],
  ],
  IEO: [
    ['Northgate Launch', '2019-01'],
    ['Coinharbor Primary', '2019-04'],
    ['Orbit Spotlight', '2019-03'],
    ['Meridian Debut', '2020-07'],
    ['Kestrel Startup', '2021-05'],
    ['Quayside First', '2022-04'],
    ['Halcyon Launch', '2023-08'],
    ['Fjord Premiere', '2024-10'],
  ],
  ICO: [
    ['Open Ledger Sales', '2013-01'],
    ['Tokenhouse', '2016-05'],
    ['Fairsale', '2017-06'],
    ['Common Round', '2017-10'],
    ['Public Square', '2018-02'],
    ['Groundfloor', '2025-05'],
  ],
};

/**
 * Ids run on across the types: IDO gets 1 to 14, IEO 15 to 22 and ICO 23 to 28, so a new row
 * shifts the ids after it. A month such as 2020-09 becomes midnight UTC on its first day.
 */
export const launchpads: Launchpad[] = (['IDO', 'IEO', 'ICO'] as const)
  .flatMap((type) =>
    opened[type].map(([name, month]) => ({
      type,
      name,
      key: slugOf(name),
      founded: Date.parse(`${month}-01`),
    })),
  )
  .map((launchpad, index) => ({ id: index + 1, ...launchpad }));

/** Those that had opened by then; the last one has sold nothing yet. */
export const sellersAt = (time: number) => launchpads.slice(0, -1).filter(({ founded }) => founded <= time);
