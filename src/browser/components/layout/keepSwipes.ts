/**
 * The tabs of a browser listen to every finger. One that scrolls a table or a row of cards sideways belongs to that
 * until it is lifted; at the end of the table it turns the tab, as on a phone.
 * Returns the function that stops listening.
 */
export function keepSwipes(pages: HTMLElement) {
  let start: Touch | undefined;
  let isKept = false;

  const onTouchStart = ({ touches }: TouchEvent) => {
    start = touches[0];
    isKept = false;
  };
  const onTouchMove = (event: TouchEvent) => {
    const touch = event.touches[0];
    if (start && touch) {
      const right = touch.clientX - start.clientX;
      isKept =
        Math.abs(right) > Math.abs(touch.clientY - start.clientY) && canScroll(start.target, pages, right);
      start = undefined;
    }
    if (isKept) event.stopPropagation();
  };

  const listening = new AbortController();
  const { signal } = listening;
  pages.addEventListener('touchstart', onTouchStart, { signal, passive: true });
  pages.addEventListener('touchmove', onTouchMove, { signal, passive: true });
  return () => listening.abort();
}

/** Whether something between the finger and the pages can follow it to the right, or below 0 to the left. */
function canScroll(target: EventTarget, pages: HTMLElement, right: number) {
  let element = target instanceof Element ? target : null;
  while (element && element !== pages) {
    const { scrollLeft, scrollWidth, clientWidth } = element;
    const isAtEnd = right > 0 ? scrollLeft <= 0 : scrollLeft >= scrollWidth - clientWidth - 1;
    if (!isAtEnd && /auto|scroll/.test(getComputedStyle(element).overflowX)) return true;
    element = element.parentElement;
  }
  return false;
}
