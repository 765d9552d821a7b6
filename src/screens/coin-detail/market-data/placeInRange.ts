/** Where a price stands between the lowest and the highest of a period, in percent of the way up. */
export function placeInRange(price: number, low: number | undefined, high: number | undefined) {
  if (low === undefined || high === undefined) return undefined;
  if (price <= low) return 0;
  if (price >= high) return 100;
  return ((price - low) / (high - low)) * 100;
}
