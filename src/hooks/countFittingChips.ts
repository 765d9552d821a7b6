type Row = {
  rowWidth: number;
  labelWidth: number;
  /** The chips' measured widths; one that has not been measured yet is missing. */
  chipWidths: readonly (number | undefined)[];
  chipCount: number;
  /** Margins and gaps that each chip takes besides its own width. */
  offsetPerItem: number;
};

/** How many chips fit beside the label, at least one. Undefined when all fit, or when a width isn't measured yet. */
export function countFittingChips({ rowWidth, labelWidth, chipWidths, chipCount, offsetPerItem }: Row) {
  if (!rowWidth || !labelWidth) return undefined;

  let taken = 0;
  let limit: number | undefined;
  for (let index = 0; index < chipCount; index += 1) {
    const width = chipWidths[index];
    if (width === undefined) return undefined;
    taken += width + offsetPerItem;
    if (limit === undefined && taken > rowWidth - labelWidth) limit = Math.max(index, 1);
  }
  return limit;
}
