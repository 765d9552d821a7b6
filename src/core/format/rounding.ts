const POWERS_OF_TEN = Array.from({ length: 23 }, (_, exponent) => Number(`1e${exponent}`));

export const powerOfTen = (exponent: number) => POWERS_OF_TEN[exponent] ?? 10 ** exponent;

/**
 * value × 10^decimals as a whole number, for values of 0 or more. Ties go up by the value's decimal
 * text: 1.005 with two decimals is 101, although the double lies a hair below the tie.
 */
export function roundScaled(value: number, decimals: number): number {
  let scaled = value * powerOfTen(decimals);
  const distanceToTie = Math.abs(scaled - Math.floor(scaled) - 0.5);
  // Multiplying loses the last bit, so a possible tie is decided from the text.
  if (distanceToTie <= scaled * 1e-15) {
    const [digits, exponent = 0] = String(value).split('e');
    scaled = Number(`${digits}e${Number(exponent) + decimals}`);
  }
  const whole = Math.floor(scaled);
  return scaled - whole < 0.5 ? whole : whole + 1;
}

/** The value rounded to that many decimals, ties away from zero. */
export function roundTo(value: number, decimals: number): number {
  const magnitude = Math.abs(value);
  if (!(magnitude * powerOfTen(decimals) < Number.MAX_SAFE_INTEGER)) return value;
  const rounded = roundScaled(magnitude, decimals) / powerOfTen(decimals);
  return value < 0 && rounded > 0 ? -rounded : rounded;
}

/** The value, 0 or more, with exactly that many decimals. */
export function writeDecimals(
  value: number,
  decimals: number,
  writeWhole: (whole: number) => string = String,
): string {
  const power = powerOfTen(decimals);
  const scaled = roundScaled(value, decimals);
  const whole = Math.floor(scaled / power);
  if (decimals === 0) return writeWhole(whole);
  // `power` is added to keep the zeros after the point; its leading 1 is cut off.
  return `${writeWhole(whole)}.${String(power + scaled - whole * power).slice(1)}`;
}

/** The value without the dust that decimals leave behind when they are added and multiplied: 0.1 + 0.2 is 0.3. */
export const dropDust = (value: number) => Number(value.toPrecision(15));
