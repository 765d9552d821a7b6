/** The largest share; of equal ones the first. */
export function findTop<Share extends { percent: number }>(shares: readonly Share[] = []) {
  return shares.reduce<Share | undefined>(
    (top, share) => (top && top.percent >= share.percent ? top : share),
    undefined,
  );
}
