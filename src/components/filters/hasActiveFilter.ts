/** Whether a list is narrowed, told by what its request gets from the filter: then the filter's icon is filled. */
export const hasActiveFilter = (sent: object) => Object.values(sent).some(narrows);

/** Whether a part of a filter leaves anything out. 0 is a bound like any other; a condition without choices is none. */
export function narrows(part: unknown): boolean {
  if (typeof part !== 'object' || part === null) return Boolean(part) || part === 0;
  return 'data' in part ? narrows(part.data) : Object.values(part).some(narrows);
}
