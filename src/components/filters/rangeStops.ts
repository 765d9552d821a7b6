import { numberToText } from './numberTexts';

/** The highest bound of the ranges that many filters share. */
export const DEFAULT_MAX_VALUES = {
  raise: 200_000_000,
  raise2: 2_000_000,
  volume: 1_000_000_000,
  marketCap: 10_000_000_000,
  percent: 100,
  initialCap: 100_000_000,
  salePrice: 5,
};

/** The stops of a range in percent; both ends are open. */
export const percentMarks = [0, 20, 40, 60, 80, 100];

/** A stop of a range slider. The first has the value 0 and the last infinity: there the range is open. */
type RangeMark = { value: number; label: string };

interface MarksOptions {
  /** Gives the marks when `marksProps` is absent. */
  maxValue: number;
  marksProps?: readonly number[];
  /** The first and the last mark only name the ends of the slider. */
  sliceMarks?: boolean;
  percentType?: boolean;
  /** Leaves "<" and ">" out of the labels at the ends. */
  isHideDefaultMarksSymbol?: boolean;
}

/** The stops of a range slider in rising order. */
export function getMarks({
  maxValue,
  marksProps,
  sliceMarks,
  percentType,
  isHideDefaultMarksSymbol,
}: MarksOptions): RangeMark[] {
  const marks = marksProps ?? defaultMarks(maxValue);
  const write = (value: number) => numberToText(value) + (percentType ? '%' : '');
  const [below, above] = percentType || isHideDefaultMarksSymbol ? ['', ''] : ['<', '>'];

  const labels = new Map([[0, below + write(marks[0] ?? 0)]]);
  for (const mark of sliceMarks ? marks.slice(1, -1) : marks) labels.set(mark, write(mark));
  labels.set(Infinity, above + write(marks.at(-1) ?? 0));

  return [...labels]
    .map(([value, label]) => ({ value, label }))
    .sort((one, other) => one.value - other.value);
}

/** The last two powers of ten below the highest value. */
function defaultMarks(maxValue: number) {
  const marks = [1];
  for (let power = 1; power < maxValue; power *= 10) marks.push(power);
  return marks.slice(-2);
}

/**
 * Where the thumb of a range's end stands: the lower one on the last stop that is not above the value, the upper one
 * on the first that is not below it. An open end (also 0) has no place of its own.
 */
export function getRangeValue(end: 'from' | 'to', marks: readonly RangeMark[], value: number | undefined) {
  if (!value || !Number.isFinite(value)) return undefined;
  if (end === 'to') return marks.findIndex((mark) => mark.value >= value);
  return Math.max(0, marks.findIndex((mark) => mark.value > value) - 1);
}

/** The range between two stops. */
export function getRangeOfStops(marks: readonly RangeMark[], [low, high]: readonly [number, number]) {
  const boundAt = (stop: number) => {
    const value = marks[stop]?.value;
    return value && Number.isFinite(value) ? value : undefined;
  };
  return { from: boundAt(Math.min(low, marks.length - 2)), to: boundAt(Math.max(high, 1)) };
}
