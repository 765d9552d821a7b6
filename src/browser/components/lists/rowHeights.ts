/** How high the rows of a table are. They show it once they are drawn; until then a row counts as an ordinary one. */
export interface RowHeights<Row> {
  ordinary: number;
  /** Of the rows that are higher or lower. */
  others: ReadonlyMap<Row, number>;
  /** Nothing has been measured yet. */
  isGuess?: boolean;
}

/** What is known after some rows have been measured; the same record when that is nothing new. */
export function learnHeights<Row>(
  heights: RowHeights<Row>,
  measured: readonly (readonly [Row, number])[],
): RowHeights<Row> {
  const middle = measured.map(([, height]) => height).sort((a, b) => a - b)[measured.length >> 1] ?? 0;
  const areEqual = measured.every(([, height]) => height === middle);
  // Larger text makes all rows higher at once.
  if (heights.isGuess || (areEqual && !heights.others.size)) {
    if (!heights.isGuess && middle === heights.ordinary) return heights;
    return learnHeights({ ordinary: middle, others: new Map<Row, number>() }, measured);
  }

  const news = measured.filter(([row, height]) => height !== heightOf(heights, row));
  if (!news.length) return heights;
  const others = new Map(heights.others);
  for (const [row, height] of news) {
    if (height === heights.ordinary) others.delete(row);
    else others.set(row, height);
  }
  return { ordinary: heights.ordinary, others };
}

const heightOf = <Row>({ ordinary, others }: RowHeights<Row>, row: Row) => others.get(row) ?? ordinary;

/** Where each row begins, and which one lies at a height. */
export function placeRows<Row>(rows: readonly Row[], heights: RowHeights<Row>) {
  if (!heights.others.size) {
    const { ordinary } = heights;
    return { topOf: (index: number) => index * ordinary, rowAt: (y: number) => Math.floor(y / ordinary) };
  }

  const tops = [0];
  let end = 0;
  for (const row of rows) tops.push((end += heightOf(heights, row)));
  return {
    topOf: (index: number) => tops[index] ?? end,
    rowAt: (y: number) => {
      const next = tops.findIndex((top) => top > y);
      return next < 0 ? rows.length : next - 1;
    },
  };
}
