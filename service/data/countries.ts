import { type Entry, slugOf } from './catalogue';
import { Random, seedOf } from './random';

/** Where projects and investors are registered, the usual places first. */
export const countries: Entry[] = [
  'United States',
  'Singapore',
  'Cayman Islands',
  'Switzerland',
  'United Kingdom',
  'British Virgin Islands',
  'Hong Kong',
  'United Arab Emirates',
  'Germany',
  'France',
  'South Korea',
  'Canada',
  'Estonia',
  'Israel',
  'Japan',
  'Panama',
  'Netherlands',
  'Australia',
  'India',
  'Vietnam',
].map((name, index) => ({ id: index + 1, name, slug: slugOf(name) }));

/** Where the project or the investor with this key is registered; some don't say. */
export function countryOf(key: string): Entry | undefined {
  const random = new Random(seedOf(`${key} country`));
  return random.chance(0.92) ? random.some(countries, 1)[0] : undefined;
}
