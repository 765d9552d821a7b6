import { Pages } from './Pages';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a slow answer to one turn does not undo the next', () => {
  const turns: number[] = [];
  const shown = { index: 0, count: 4, width: 390, onIndexChange: (index: number) => turns.push(index) };
  const pages = new Pages(shown);

  pages.jumpTo(1);
  pages.jumpTo(2);
  jest.runAllTimers();
  pages.show({ ...shown, index: 1 });
  jest.runAllTimers();
  expect([turns, pages.place]).toEqual([[1, 2], 2]);

  pages.show({ ...shown, index: 2 });
  pages.show({ ...shown, index: 0 });
  jest.runAllTimers();
  expect([turns, pages.place]).toEqual([[1, 2], 0]);
});
