import { use, useEffect, useEffectEvent, useState } from 'react';

import type { TRange } from '@/core/store';

import type { FilterRangeProps } from './commonFilterScreens';
import { FilterRangeScreenWrapperContext } from './FilterRangeScreenWrapper';
import { readRangeEnd, typeRangeEnd } from './rangeEnd';
import { getLimitedInputValue } from './typedValues';

export type RangeEnd = 'from' | 'to';

type RangeEndsOptions = Pick<FilterRangeProps, 'from' | 'to' | 'min' | 'max' | 'isDecimal' | 'onChange'>;

/** The two ends of a range while they are edited: their texts, and the numbers that are reported. */
export function useRangeEnds({ from, to, min, max, isDecimal = false, onChange }: RangeEndsOptions) {
  const write = (value: number | null | undefined) =>
    value || (isDecimal && value === 0) ? String(value) : '';
  const [texts, setTexts] = useState({ from: write(from), to: write(to) });

  const resetCounter = use(FilterRangeScreenWrapperContext);
  const [seenReset, setSeenReset] = useState(resetCounter);
  if (seenReset !== resetCounter) {
    setSeenReset(resetCounter);
    setTexts({ from: '', to: '' });
  }

  const limit = (text: string) => {
    const value = readRangeEnd(text);
    return value === undefined || isDecimal ? value : getLimitedInputValue(value, min);
  };
  const upToMax = (value: number | undefined) => value && getLimitedInputValue(value, undefined, max);
  const range = { from: limit(texts.from), to: limit(texts.to) };

  const report = useEffectEvent(() =>
    onChange(range.from === undefined && range.to === undefined ? {} : range),
  );
  useEffect(() => {
    report();
  }, [range.from, range.to, resetCounter]);

  const edit = (end: RangeEnd, change: (text: string) => string) =>
    setTexts((latest) => ({ ...latest, [end]: change(latest[end]) }));

  return {
    texts,
    range,
    /** A stop can lie beyond the maximum that the service tells. */
    setRange: (next: TRange) => setTexts({ from: write(upToMax(next.from)), to: write(upToMax(next.to)) }),
    type: (end: RangeEnd, typed: string) =>
      edit(end, (current) => typeRangeEnd(typed, current, { max, isDecimal })),
    clear: (end: RangeEnd) => edit(end, () => ''),
    /** Lifts a low value to the minimum, once all of its digits are there. */
    settle: (end: RangeEnd) => edit(end, (text) => (isDecimal ? text : String(limit(text) ?? ''))),
  };
}
