/** @jest-environment jsdom */
import { takeTurn } from '@/browser/components/lists/takeTurn';

import { hangPicture } from './pictures';

jest.mock('@/browser/components/lists/takeTurn', () => ({ takeTurn: jest.fn() }));

const hang = (name: string) => {
  const place = document.createElement('div');
  const takeDown = hangPicture(place, `/${name}.png`);
  return { takeDown, isShown: () => place.style.backgroundImage !== '' };
};

test('new pictures follow two at a time, without those of rows that have gone', () => {
  const turns: (() => unknown)[] = [];
  jest.mocked(takeTurn).mockImplementation((work) => turns.push(work));
  Object.assign(globalThis, { CSS: { escape: (text: string) => text } });
  const [gone, ...rows] = ['a', 'b', 'c', 'd'].map(hang);
  gone?.takeDown();

  const shown = () => rows.map(({ isShown }) => isShown());
  expect(shown()).toEqual([false, false, false]);
  turns.shift()?.();
  expect(shown()).toEqual([true, true, false]);
  expect(hang('b').isShown()).toBe(true);
  turns.shift()?.();
  expect(shown()).toEqual([true, true, true]);
  expect(gone?.isShown()).toBe(false);
  expect(turns).toHaveLength(0);
});
