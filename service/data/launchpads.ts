import { slugOf } from './catalogue';

export type Launchpad = { id: number; key: string; name: string; type: 'IDO' | 'IEO' | 'ICO' };

const names: Record<Launchpad['type'], string[]> = {
  IDO: [
    'Sproutpad',
    'Liftoff Deck',
    'Seedline',
    'Polestar Launch',
    'Ember Starter',
    'Gantry',
    'Risewell',
    'Firstlight',
    'Catapult Yard',
    'Nestling',
    'Copper Rocket',
    'Tailwind Pad',
    'Beacon Start',
    'Kindling',
  ],
  IEO: [
    'Northgate Launch',
    'Coinharbor Primary',
    'Orbit Spotlight',
    'Meridian Debut',
    'Kestrel Startup',
    'Quayside First',
    'Halcyon Launch',
    'Fjord Premiere',
  ],
  ICO: ['Open Ledger Sales', 'Tokenhouse', 'Fairsale', 'Common Round', 'Public Square', 'Groundfloor'],
};

export const launchpads: Launchpad[] = (['IDO', 'IEO', 'ICO'] as const)
  .flatMap((type) => names[type].map((name) => ({ type, name, key: slugOf(name) })))
  .map((launchpad, index) => ({ id: index + 1, ...launchpad }));
