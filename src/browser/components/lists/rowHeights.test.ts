import { learnHeights, placeRows, type RowHeights } from './rowHeights';

const ROWS = ['a', 'b', 'c', 'd', 'e'];
const guess: RowHeights<string> = { ordinary: 62, others: new Map(), isGuess: true };
const tops = (heights: RowHeights<string>) => ROWS.map((_, index) => placeRows(ROWS, heights).topOf(index));

test('rows that are as high as expected change nothing', () => {
  const measured = [['a', 62] as const, ['b', 62] as const];
  const known = learnHeights(guess, measured);
  expect(known).toEqual({ ordinary: 62, others: new Map() });
  expect(learnHeights(known, measured)).toBe(known);
});

test('larger text lifts all rows, also those that are not drawn', () => {
  const large = learnHeights({ ...guess, isGuess: false }, [
    ['a', 80],
    ['b', 80],
  ]);
  expect(tops(large)).toEqual([0, 80, 160, 240, 320]);
});

test('a row that opens makes room below it, and closes again', () => {
  const closed = { ...guess, isGuess: false };
  const open = learnHeights(closed, [
    ['b', 162],
    ['c', 62],
  ]);
  expect(tops(open)).toEqual([0, 62, 224, 286, 348]);
  const { rowAt } = placeRows(ROWS, open);
  expect([0, 61, 62, 223, 224, 400, 9000].map(rowAt)).toEqual([0, 0, 1, 1, 2, 4, 5]);
  expect(
    tops(
      learnHeights(open, [
        ['b', 62],
        ['c', 62],
      ]),
    ),
  ).toEqual(tops(closed));
});

test('cards of all heights stand close, and those to come count as the middle one', () => {
  const cards = learnHeights(guess, [
    ['a', 210],
    ['b', 190],
    ['c', 230],
  ]);
  expect(tops(cards)).toEqual([0, 210, 400, 630, 840]);
});
