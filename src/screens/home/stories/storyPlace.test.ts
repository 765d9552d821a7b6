import type { TStoryGroup } from '@/core/records';

import { firstUnseen, nextPlace, placeBefore, readTarget } from './storyPlace';

const group = (id: number, ...slides: number[]): TStoryGroup => ({
  id,
  name: `${id}`,
  logo: '',
  priority: id,
  slides: slides.map((slide_id) => ({ slide_id, img: '', text: '' })),
});
const groups = [group(1, 10, 11), group(2, 20)];

test('the slides follow one another through the groups, and back', () => {
  const places = [
    { group: 0, slide: 0 },
    { group: 0, slide: 1 },
    { group: 1, slide: 0 },
  ];
  expect(places.map((place) => nextPlace(groups, place))).toEqual([places[1], places[2], undefined]);
  expect(places.map((place) => placeBefore(groups, place))).toEqual([places[0], places[0], places[1]]);
});

test('a group opens where it was left, one that was seen whole begins anew', () => {
  expect([[], [10], [10, 11]].map((seen) => firstUnseen(groups[0]!, seen))).toEqual([0, 1, 0]);
});

test('only routes of the app with readable parameters are opened', () => {
  const routes = { HOME: 'HOME' };
  expect(readTarget({ routeName: 'HOME', params: `'{"a":1}'` }, routes)).toEqual({
    route: 'HOME',
    params: { a: 1 },
  });
  expect(readTarget({ routeName: 'HOME' }, routes)).toEqual({ route: 'HOME' });
  expect(readTarget({ routeName: 'HOME', params: '{"a"' }, routes)).toBeUndefined();
  expect(readTarget({ routeName: 'constructor' }, routes)).toBeUndefined();
  expect(readTarget(undefined, routes)).toBeUndefined();
});
