import { letGoOfPress } from '@/components/controls/letGoOfPress';

interface SwipeListener {
  /** Keeps its swipes from pages that lie around it. */
  isInner?: boolean;
  /** Asked once it is plain that a finger or mouse goes sideways; below 0 is to the left. */
  canBegin: (by: number) => boolean;
  onBegin: () => void;
  onMove: (by: number) => void;
  /** The speed is in points a millisecond. */
  onRelease: (by: number, speed: number) => void;
}

/** A finger that is quicker than this turns the page, however short its way; in points a millisecond. */
export const FLICK = 0.15;
/** How far a finger moves before it is plain where it goes. */
const SLOP = 10;
/** One that has rested for longer lets go without speed. */
const REST_MS = 100;

/** Follows a finger or mouse that moves the pages sideways. Returns the function that stops listening. */
export function listenForSwipe(
  pages: HTMLElement,
  { isInner = false, canBegin, onBegin, onMove, onRelease }: SwipeListener,
) {
  let start: { x: number; y: number; time: number } | undefined;
  let isSwiping = false;
  let last = { by: 0, time: 0, speed: 0 };

  const begin = (target: EventTarget | null, x: number, y: number, time: number) => {
    // Cards side by side turn by themselves, and beyond the last one nothing else does.
    const cards = target instanceof Element ? target.closest('[data-cards]') : null;
    start = pages.contains(cards) ? undefined : { x, y, time };
    isSwiping = false;
  };
  const move = (x: number, y: number, time: number) => {
    if (!start) return;
    const by = x - start.x;
    if (!isSwiping) {
      const down = Math.abs(y - start.y);
      if (Math.hypot(by, down) < SLOP) return;
      if (Math.abs(by) < 2 * down || !canBegin(by)) {
        start = undefined;
        return;
      }
      isSwiping = true;
      last = { by: 0, time: start.time, speed: 0 };
      letGoOfPress();
      onBegin();
    }
    if (time > last.time) last = { by, time, speed: (by - last.by) / (time - last.time) };
    onMove(by);
  };
  const end = (time: number) => {
    start = undefined;
    if (!isSwiping) return;
    isSwiping = false;
    onRelease(last.by, time - last.time > REST_MS ? 0 : last.speed);
  };

  const keep = (event: Event) => isInner && isSwiping && event.stopPropagation();

  const listening = new AbortController();
  const options = { signal: listening.signal, passive: true, capture: isInner };
  const onTouchStart = ({ target, touches, timeStamp }: TouchEvent) => {
    const [touch] = touches;
    if (touch && touches.length === 1) begin(target, touch.clientX, touch.clientY, timeStamp);
    else end(timeStamp);
  };
  const onTouchMove = (event: TouchEvent) => {
    const [touch] = event.touches;
    if (touch) move(touch.clientX, touch.clientY, event.timeStamp);
    keep(event);
  };
  const onMouseMove = (event: MouseEvent) => {
    move(event.clientX, event.clientY, event.timeStamp);
    keep(event);
  };
  pages.addEventListener('touchstart', onTouchStart, options);
  // Elements in between may stop the event, as a table does while a finger scrolls it.
  window.addEventListener('touchmove', onTouchMove, options);
  pages.addEventListener('touchend', ({ timeStamp }) => end(timeStamp), options);
  pages.addEventListener('touchcancel', ({ timeStamp }) => end(timeStamp), options);
  pages.addEventListener(
    'mousedown',
    ({ target, button, clientX, clientY, timeStamp }) =>
      button === 0 && begin(target, clientX, clientY, timeStamp),
    options,
  );
  // A mouse may leave the pages on its way.
  window.addEventListener('mousemove', onMouseMove, options);
  window.addEventListener('mouseup', ({ timeStamp }) => end(timeStamp), options);
  return () => listening.abort();
}
