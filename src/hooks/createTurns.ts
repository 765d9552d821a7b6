/** A queue: calls `begin` once all that were added before have left. Returns the function that leaves. */
export function createTurns() {
  const waiting: (() => void)[] = [];

  return (begin: () => void) => {
    waiting.push(begin);
    if (waiting[0] === begin) begin();
    return () => {
      const isFirst = waiting[0] === begin;
      waiting.splice(waiting.indexOf(begin), 1);
      if (isFirst) waiting[0]?.();
    };
  };
}
