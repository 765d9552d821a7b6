/** The element that a part of a list scrolls in, in a browser. */
export function findScroller(element: HTMLElement | null) {
  let parent = element?.parentElement;
  while (parent && getComputedStyle(parent).overflowY !== 'auto') parent = parent.parentElement;
  return parent;
}
