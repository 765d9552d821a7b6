import { powerOfTen, roundScaled, writeDecimals } from './rounding';

type NumberFormatOptions = {
  /** Abbreviate with K, M, B and T. */
  withLetters?: boolean;
  /** At most that many decimals from 1 up, and no exponent form for tiny values; 0 counts as not given. */
  fractionalLength?: number;
};

export type PriceFormatOptions = NumberFormatOptions & {
  /** Written before the number, with one blank between. */
  preSymbol?: string;
};

export const NOT_AVAILABLE = 'N/A';

const UNITS = [
  { size: 1e12, letter: 'T' },
  { size: 1e9, letter: 'B' },
  { size: 1e6, letter: 'M' },
  { size: 1e3, letter: 'K' },
];

/** The signed text of a price or an amount, "N/A" for anything but a finite number. */
export function formatPrice(
  value: number | string | null | undefined,
  options: PriceFormatOptions = {},
): string {
  if (typeof value !== 'number' || !Number.isFinite(value) || value >= Number.MAX_VALUE) return NOT_AVAILABLE;
  const { preSymbol } = options;
  const text = numberFormat(value, options);
  const sign = value < 0 ? '-' : '';
  return preSymbol ? `${sign}${preSymbol} ${text}` : sign + text;
}

/** A tiny number without its exponent, 0.00000924 for 9.24e-6: somebody who corrects it has no "e" on the keypad. */
export const writeInDigits = (number: number | string) =>
  String(number).replace(
    /^(\d)\.?(\d*)e-([1-9]\d{0,2})$/,
    (_, first: string, others: string, exponent: string) =>
      `0.${'0'.repeat(Number(exponent) - 1)}${first}${others}`,
  );

/** How many people follow, look or invest: whole below a thousand, with a letter from there. */
export const formatCount = (count: number | null | undefined) =>
  typeof count === 'number' && count < 1000 ? String(count) : formatPrice(count, { withLetters: true });

/** The text of a number's magnitude; the sign is the caller's business. */
export function numberFormat(
  value: number,
  { withLetters, fractionalLength }: NumberFormatOptions = {},
): string {
  const magnitude = Math.abs(value);
  if (magnitude === 0) return '0.00';
  if (!Number.isFinite(magnitude)) return NOT_AVAILABLE;

  if (magnitude > 1) {
    const decimals = calcFractionalLength(magnitude, fractionalLength);
    if (withLetters) return writeWithLetter(magnitude, decimals || 2);
    return writeGrouped(magnitude, decimals);
  }
  if (magnitude < 0.00001 && !fractionalLength) return writeExponent(magnitude);
  return writeDecimals(magnitude, calcFractionalLength(magnitude, fractionalLength));
}

/** How many decimals a value of 0 or more deserves. */
export function calcFractionalLength(value: number, limit?: number): number {
  if (value >= 1) {
    if (limit) return Math.min(countDecimals(value), limit);
    return value >= 1000 ? 0 : 2;
  }

  const zeros = countLeadingZeros(value);
  if (zeros === undefined) return 2;
  if (zeros === 0) return 3;

  const digits = roundScaled(value, zeros + 3);
  // 0.0999999 rounds up to 0.1000 and keeps its four decimals.
  if (digits === 1000 && zeros === 1) return 4;
  if (digits % 100 === 0) return zeros + 1;
  return digits % 10 === 0 ? zeros + 2 : zeros + 3;
}

/** Zeros between the point and the first other digit; none when the first 19 decimals are all zeros. */
function countLeadingZeros(value: number): number | undefined {
  for (let zeros = 0; zeros < 5; zeros += 1) {
    if (value * powerOfTen(zeros + 1) >= 1) return zeros;
  }
  const zeros = value.toFixed(20).slice(2).search(/[1-9]/);
  return zeros < 0 || zeros > 18 ? undefined : zeros;
}

function countDecimals(value: number): number {
  if (Number.isInteger(value)) return 0;
  const text = String(value);
  return text.length - text.indexOf('.') - 1;
}

/** 1.948T. */
export function writeWithLetter(magnitude: number, decimals: number): string {
  const index = UNITS.findIndex(({ size }) => magnitude >= size);
  const unit = UNITS[index];
  if (!unit) return writeGrouped(magnitude, decimals);
  if (magnitude > Number.MAX_SAFE_INTEGER) {
    const digits = shortestDigits(magnitude);
    const point = digits.length - 12;
    return `${groupDigits(digits.slice(0, point))}.${digits.slice(point, point + decimals)}${unit.letter}`;
  }

  const amount = magnitude / unit.size;
  const larger = UNITS[index - 1];
  // 999,999.999 rounds up to 1000K, which is 1M.
  if (larger && roundScaled(amount, decimals) >= 1000 * powerOfTen(decimals)) {
    return writeDecimals(1, decimals) + larger.letter;
  }
  return writeGrouped(amount, decimals) + unit.letter;
}

/** 1,948.00. */
export function writeGrouped(magnitude: number, decimals: number): string {
  if (magnitude > Number.MAX_SAFE_INTEGER) return groupDigits(shortestDigits(magnitude));
  if (magnitude * powerOfTen(decimals) > Number.MAX_SAFE_INTEGER) {
    const [whole = '', fraction = ''] = magnitude.toFixed(decimals).split('.');
    return `${groupDigits(whole)}.${fraction}`;
  }
  return writeDecimals(magnitude, decimals, groupThousands);
}

function groupThousands(whole: number): string {
  let rest = whole;
  let groups = '';
  while (rest >= 1000) {
    const thousands = Math.floor(rest / 1000);
    groups = `,${String(1000 + rest - thousands * 1000).slice(1)}${groups}`;
    rest = thousands;
  }
  return rest + groups;
}

const groupDigits = (digits: string) => digits.replace(/\B(?=(\d{3})+$)/g, ',');

/** The digits a double really carries, followed by zeros: those beyond its precision are not invented. */
function shortestDigits(magnitude: number): string {
  const [mantissa = '', exponent] = magnitude.toExponential().split('e');
  return mantissa.replace('.', '').padEnd(Number(exponent) + 1, '0');
}

function writeExponent(magnitude: number): string {
  const text = magnitude.toExponential();
  return magnitude < 0.000001 && !text.includes('.') ? text : magnitude.toExponential(2);
}
