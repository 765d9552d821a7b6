/** What became of an investment: 2.5 is "+150.00%" and "2.50x". Nothing is known of one without a number. */
export function writeReturn(roi: number | undefined) {
  if (typeof roi !== 'number') return undefined;
  const change = (roi - 1) * 100;
  return {
    change: `${change > 0 ? '+' : ''}${change.toFixed(2)}%`,
    hasGrown: change > 0,
    multiple: `${roi.toFixed(2)}x`,
  };
}
