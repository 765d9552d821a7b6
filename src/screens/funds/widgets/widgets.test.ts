import { findTop } from '../findTop';
import { writeReturn } from '../overview/returns';
import { findTopStage, levelOf } from './stageLevel';
import { writeRaiseRange } from './writeRaiseRange';

test.each([
  [{ raiseFrom: 0, raiseTo: 1_000_000 }, '<$1.00M'],
  [{ raiseFrom: 1_000_000, raiseTo: 5_000_000 }, '$1.00M - 5.00M'],
  [{ raiseFrom: 5_000_000 }, '>$5.00M'],
  [{ raiseFrom: 0 }, 'N/A'],
  [undefined, 'N/A'],
])('the size of rounds %j', (size, text) => {
  expect(writeRaiseRange(size)).toBe(text);
});

test('the first of the largest shares leads, and none does without a share', () => {
  const stages = [
    { type: 'SEED', percent: 10 },
    { type: 'SERIES A', percent: 45 },
    { type: 'IPO', percent: 45 },
  ];
  expect(findTopStage(stages)?.type).toBe('SERIES A');
  expect(findTopStage([{ type: 'SEED', percent: 0 }])).toBeUndefined();
  expect(findTop([])).toBeUndefined();
  expect(['PRE SEED', 'SEED', 'SERIES A', 'PRESALE', 'IPO', 'new'].map(levelOf)).toEqual([1, 2, 3, 4, 0, 0]);
});

test('a return that nobody knows is no loss', () => {
  expect(writeReturn(2.5)).toEqual({ change: '+150.00%', hasGrown: true, multiple: '2.50x' });
  expect(writeReturn(0.8)).toEqual({ change: '-20.00%', hasGrown: false, multiple: '0.80x' });
  expect(writeReturn(1)).toMatchObject({ change: '0.00%', hasGrown: false });
  expect(writeReturn(undefined)).toBeUndefined();
});
