/** A typed number in the digits 0 to 9. Arabic, Persian, Hindi and Bengali keypads have their own, and a point of their own. */
export const readDigits = (text: string) =>
  text
    .replace(/[\u0660-\u0669\u06F0-\u06F9\u0966-\u096F\u09E6-\u09EF]/g, (digit) => {
      const code = digit.charCodeAt(0);
      return String((code % 16) - (code < 0x900 ? 0 : 6));
    })
    .replace('\u066B', '.');

/** The same with a point where half of the world's keypads have a comma. */
export const readKeypad = (text: string) => readDigits(text).replace(',', '.');
