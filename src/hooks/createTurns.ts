/** Lets one begin after the other: the next one when the one before has left. */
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
