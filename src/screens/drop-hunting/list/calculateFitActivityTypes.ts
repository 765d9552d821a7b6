/** About as many letters as fit on a line of the card. */
const LETTERS = 20;

/** How many kinds of tasks a card names, and how many it only counts. All after a long one are counted, too. */
export function calculateFitActivityTypes(types: readonly string[]) {
  let letters = 0;
  const fitting = types.filter((type) => (letters += type.length) < LETTERS);
  return { fitCount: fitting.length, extraCount: types.length - fitting.length };
}
