/** A typed value within its bounds; an absent bound does not limit it. */
export function getLimitedInputValue(value: number, min?: number, max?: number) {
  if (min !== undefined && value < min) return min;
  return max !== undefined && value > max ? max : value;
}

/** Whether a number is too large or too small to be written out in digits. */
export const isExponential = (value: number) => String(value).includes('e');

/** Keeps the digits, a leading minus and one point of a text that is being typed. */
export function sanitizeDecimalValue(text: string) {
  const cleaned = text.replace(/[^\d.-]|(?!^)-/g, '');
  const lastPoint = cleaned.lastIndexOf('.');
  if (cleaned.indexOf('.') === lastPoint) return cleaned;
  return cleaned.slice(0, lastPoint) + cleaned.slice(lastPoint + 1);
}
