import type { TLaunchpad } from '@/core/records';

import { arrangeLaunchpads, hasFilter, toLaunchpadsQuery, type Arrangement } from './launchpadRows';

const launchpads: TLaunchpad[] = [
  {
    key: 'a',
    name: 'Liftoff Deck',
    avgRoi: { current: 2 },
    projectCount: { active: 1, upcoming: 1, total: 3 },
  },
  { key: 'b', name: 'Seedline', avgRoi: { current: undefined }, projectCount: { active: 2, total: 9 } },
  { key: 'c', name: 'Off Shore', avgRoi: { current: 5 }, projectCount: { upcoming: 1, total: 3 } },
  { key: 'd', name: 'Gantry', avgRoi: {}, projectCount: {} },
];

const everything: Arrangement = {
  text: '',
  withActive: false,
  withUpcoming: false,
  sort: { value: 'default', direction: 'ASC' },
};

it.each<[change: Partial<Arrangement>, keys: string]>([
  [{ text: '   ' }, 'abcd'],
  [{ text: 'OFF' }, 'ac'],
  [{ text: ' deck' }, 'a'],
  [{ text: ' off' }, ''],
  [{ withActive: true }, 'ab'],
  [{ withActive: true, withUpcoming: true }, 'a'],
  [{ sort: { value: 'default', direction: 'DESC' } }, 'abcd'],
  // Launchpads without the figure come last either way, and equal ones keep the order of the service.
  [{ sort: { value: 'roi', direction: 'DESC' } }, 'cabd'],
  [{ sort: { value: 'roi', direction: 'ASC' } }, 'acbd'],
  [{ sort: { value: 'total', direction: 'ASC' } }, 'acbd'],
])('shows of the launchpads what is wanted: %j', (change, keys) => {
  expect(arrangeLaunchpads(launchpads, { ...everything, ...change }).map(({ key }) => key).join('')).toBe(keys); // prettier-ignore
});

it('asks for the same when a filter only has cleared members more', () => {
  const asked = (filter: Parameters<typeof toLaunchpadsQuery>[2]) =>
    JSON.stringify(toLaunchpadsQuery('IDO', '1Y', filter));
  expect(asked({ tags: [], athRoiFrom: undefined })).toBe(asked({}));
  expect(JSON.parse(asked({ tags: ['defi', 'gaming'], tokenPlatforms: ['base'], athRoiFrom: 0 }))).toEqual({
    type: 'IDO',
    period: '1Y',
    athRoiFrom: 0,
    orTokenPlatforms: 'base',
    orTags: 'defi,gaming',
  });
});

it.each([
  [{}, false],
  [{ athRoiFrom: undefined, athRoiTo: 0, tags: [] }, false],
  [{ athRoiTo: 2 }, true],
  [{ tags: ['defi'] }, true],
])('marks the filter %j: %s', (filter, isMarked) => {
  expect(hasFilter(filter)).toBe(isMarked);
});
