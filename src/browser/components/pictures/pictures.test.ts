/** @jest-environment jsdom */
import { isTurnTaken, takeTurn } from '@/browser/components/lists/takeTurn';

import { hangPicture } from './pictures';

jest.mock('@/browser/components/lists/takeTurn', () => ({ takeTurn: jest.fn(), isTurnTaken: jest.fn() }));

const hang = (name: string) => {
  const place = document.createElement('div');
  const takeDown = hangPicture(place, `/${name}.png`);
  return { takeDown, isShown: () => place.style.backgroundImage !== '' };
};

test('the pictures of a moving list follow two at a time, without those of rows that have gone', () => {
  const turns: (() => unknown)[] = [];
  jest.mocked(takeTurn).mockImplementation((work) => turns.push(work));
  Object.assign(globalThis, { CSS: { escape: (text: string) => text } });
  const still = hang('still');
  jest.mocked(isTurnTaken).mockReturnValue(true);
  const [gone, ...rows] = ['a', 'b', 'c', 'd'].map(hang);
  const again = hang('still');
  gone?.takeDown();

  const shown = () => rows.map(({ isShown }) => isShown());
  expect([still.isShown(), again.isShown(), ...shown()]).toEqual([true, true, false, false, false]);
  turns.shift()?.();
  expect(shown()).toEqual([true, true, false]);
  turns.shift()?.();
  expect(shown()).toEqual([true, true, true]);
  expect(gone?.isShown()).toBe(false);
  expect(turns).toHaveLength(0);
});
