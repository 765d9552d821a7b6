import { AsyncStorageKeys } from '@/core/enums';
import { storage } from '@/platform/storage';

import { compareWithLastVisit } from './lastVisit';

const counts = (past = 0, active = 0, upcoming = 0) => ({ past, active, upcoming });
const stored = () => storage.getItem(AsyncStorageKeys.LAUNCHPAD_DETAIL_LAST_VIEWED);
const store = (text: string) => storage.setItem(AsyncStorageKeys.LAUNCHPAD_DETAIL_LAST_VIEWED, text);

beforeEach(() => storage.removeItem(AsyncStorageKeys.LAUNCHPAD_DETAIL_LAST_VIEWED));

it('finds what has grown or shrunk since the last visit', async () => {
  expect(await compareWithLastVisit('pad', counts(3, 0, 1))).toEqual(['past', 'upcoming']);
  expect(await compareWithLastVisit('pad', counts(3, 0, 1))).toEqual([]);
  expect(await compareWithLastVisit('pad', counts(3, 1, 0))).toEqual(['active', 'upcoming']);
});

it.each(['{"pad":', '[]', 'null', '{"pad":3}', '{"pad":[]}'])(
  'begins anew with the damaged text %s',
  async (text) => {
    await store(text);
    expect(await compareWithLastVisit('pad', counts(1))).toEqual(['past']);
    expect(await stored()).toBe('{"pad":{"past":1,"active":0,"upcoming":0}}');
  },
);

it('keeps 500 launchpads in their order, whatever their names, and the last one besides', async () => {
  const names = [
    'b',
    '7',
    '__proto__',
    'a "quoted": {name}',
    ...Array.from({ length: 496 }, (_, index) => `p${index}`),
  ];
  await store(`{${names.map((name) => `${JSON.stringify(name)}:{"past":1}`).join()}}`);
  // At once, as two stacks do.
  await Promise.all(['__proto__', 'x', 'y'].map((name) => compareWithLastVisit(name, counts(2))));

  const text = (await stored()) ?? '';
  const places = [...names, 'y'].map((name) => text.indexOf(`${JSON.stringify(name)}:`));
  expect(places).toEqual([...places].sort((a, b) => a - b));
  expect(places[0]).toBe(1);
  expect(text).not.toContain('"x"');
  expect(await compareWithLastVisit('__proto__', counts(2))).toEqual([]);
});
