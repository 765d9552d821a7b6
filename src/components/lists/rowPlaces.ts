/** In points from the edge, and in points a frame. */
const EDGE = 40;
const FASTEST = 12;

/** Where each row of a list stands, by its key. */
export type RowPlaces = Readonly<Record<string, number>>;

export const placeRows = (keys: readonly string[]): RowPlaces =>
  Object.fromEntries(keys.map((key, place) => [key, place]));

/** The places once a row has gone to another one; those between make way. */
export function moveRow(places: RowPlaces, key: string, to: number): RowPlaces {
  'worklet';
  const from = places[key];
  if (from === undefined || from === to) return places;
  const moved: Record<string, number> = {};
  for (const other in places) {
    const place = places[other] ?? 0;
    const isBetween = from < to ? place > from && place <= to : place < from && place >= to;
    moved[other] = isBetween ? place + (from < to ? -1 : 1) : place;
  }
  moved[key] = to;
  return moved;
}

/** How far a list scrolls in a frame under a row that is held near an edge of it: the nearer, the faster. */
export function scrollAtEdge(rowTop: number, rowHeight: number, listHeight: number) {
  'worklet';
  const beyondTop = EDGE - rowTop;
  const beyondBottom = rowTop + rowHeight - (listHeight - EDGE);
  if (beyondTop > 0) return -Math.min(FASTEST, beyondTop / 4);
  return beyondBottom > 0 ? Math.min(FASTEST, beyondBottom / 4) : 0;
}
