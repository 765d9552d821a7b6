import { isExponential } from './typedValues';

/** The number that a text being typed stands for, 0 while it is empty; none for what can't be read. */
export function readSingleValue(text: string) {
  const value = Number(text);
  return Number.isFinite(value) && !isExponential(value) ? value : undefined;
}

/** The last stop that does not exceed a value, or the first for values below all stops. Undefined without a value. */
export function getStopOfValue(marks: readonly { value: number }[], value: number | undefined) {
  if (!value || !Number.isFinite(value)) return undefined;
  return Math.max(
    0,
    marks.findLastIndex((mark) => mark.value <= value),
  );
}
