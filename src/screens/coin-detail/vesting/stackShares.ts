/** The room that each part leaves for each one after it, in percent. */
const ROOM = 5;
const SMALLEST = 3;

/**
 * How far the parts of a whole reach in a bar, one after the other. Small ones still show, and the last one takes what
 * is left.
 */
export function stackShares(shares: readonly number[]): number[] {
  const largest = 100 - (shares.length - 1) * ROOM;
  let end = 0;
  return shares.map((share, index) => {
    if (index === shares.length - 1) return 100;
    end += Math.max(SMALLEST, Math.min(largest, share));
    return end;
  });
}
