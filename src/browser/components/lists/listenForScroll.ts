import { releaseButton } from '@/components/controls/letGoOfPress';

/**
 * Follows the scrolling of a list in a browser, and keeps it from the controls in and around the list: passing
 * each step and each move of the finger on to all of them would cost as much as drawing a row.
 * Returns the function that stops listening.
 */
export function listenForScroll(scroller: HTMLElement, onScroll: () => void) {
  let start: Touch | undefined;
  /** A list may still glide under a finger that taps, or swipes to another tab. */
  let goesUpOrDown = false;
  let isDragged = false;

  const onTouchStart = ({ touches, target }: TouchEvent) => {
    start = target instanceof Node && scroller.contains(target) ? touches[0] : undefined;
    goesUpOrDown = false;
    isDragged = false;
  };
  const onTouchMove = (event: TouchEvent) => {
    const touch = event.touches[0];
    if (isDragged) event.stopPropagation();
    else if (start && touch)
      goesUpOrDown = Math.abs(touch.clientY - start.clientY) > Math.abs(touch.clientX - start.clientX);
  };
  const onStep = (event: Event) => {
    if (event.target !== scroller) return;
    event.stopPropagation();
    if (goesUpOrDown && !isDragged) {
      isDragged = true;
      releaseButton();
    }
    onScroll();
  };

  const listening = new AbortController();
  const first = { capture: true, passive: true, signal: listening.signal };
  window.addEventListener('touchstart', onTouchStart, first);
  window.addEventListener('touchmove', onTouchMove, first);
  window.addEventListener('scroll', onStep, first);
  return () => listening.abort();
}
