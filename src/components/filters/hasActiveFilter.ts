/** Whether the filter narrows the list, judged by what the request takes from it. The filter's icon is filled then. */
export const hasActiveFilter = (sent: object) => Object.values(sent).some(narrows);

/** Whether a part of a filter leaves anything out. 0 is a bound like any other; a condition without choices is none. */
export function narrows(part: unknown): boolean {
  if (typeof part !== 'object' || part === null) return Boolean(part) || part === 0;
  return 'data' in part ? narrows(part.data) : Object.values(part).some(narrows);
}
