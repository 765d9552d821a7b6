import { act, renderHook } from '@testing-library/react-native';

import type { TRange } from '@/core/store';

import { useRangeEnds } from './useRangeEnds';

function open(options: Omit<Parameters<typeof useRangeEnds>[0], 'onChange'>) {
  const reports: TRange[] = [];
  const { result } = renderHook(() => useRangeEnds({ ...options, onChange: (range) => reports.push(range) }));
  return { reports, ends: result };
}

test('a range opens with a report, in which 0 is no bound', () => {
  expect(open({ from: 0, to: undefined }).reports).toEqual([{}]);
  expect(open({ from: 0, isDecimal: true }).reports).toEqual([{ from: 0 }]);
});

test('a number above the minimum can be typed digit by digit; a lower one is lifted when the field is left', () => {
  const { reports, ends } = open({ min: 1000 });
  act(() => ends.current.type('from', '5'));
  expect(ends.current.texts.from).toBe('5');
  act(() => ends.current.type('from', '5000'));
  act(() => ends.current.type('from', '50'));
  act(() => ends.current.settle('from'));
  expect(ends.current.texts.from).toBe('1000');
  expect(reports).toEqual([{}, { from: 1000 }, { from: 5000 }, { from: 1000 }]);
});

test('a stop beyond the maximum stands for the maximum', () => {
  const { reports, ends } = open({ max: 94 });
  act(() => ends.current.setRange({ from: 10, to: 100 }));
  expect(reports.at(-1)).toEqual({ from: 10, to: 94 });
});
