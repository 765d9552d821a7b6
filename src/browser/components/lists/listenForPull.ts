import { letGoOfPress } from '@/components/controls/letGoOfPress';

/** How far a finger moves before it is plain that it pulls and does not tap. */
const SLOP = 8;

interface PullListener {
  canPull: () => boolean;
  onPull: (distance: number) => void;
  /** The distance is 0 when the pull was broken off. */
  onRelease: (distance: number) => void;
}

/**
 * Follows a finger or mouse that drags a list down while the list stands at its top.
 * Returns the function that stops listening.
 */
export function listenForPull(list: HTMLElement, { canPull, onPull, onRelease }: PullListener) {
  let start: { x: number; y: number } | undefined;
  let isPulling = false;
  let distance = 0;

  const begin = (target: EventTarget | null, x: number, y: number) => {
    start = canPull() && isAtTop(list, target) ? { x, y } : undefined;
    isPulling = false;
    distance = 0;
  };

  const move = (event: Event, x: number, y: number) => {
    if (!start) return;
    const down = y - start.y;
    if (!isPulling) {
      if (Math.hypot(x - start.x, down) < SLOP) return;
      if (down < Math.abs(x - start.x)) {
        start = undefined;
        return;
      }
      isPulling = true;
      letGoOfPress();
    }
    // The browser would scroll or select text otherwise.
    event.preventDefault();
    distance = Math.max(0, down - SLOP);
    onPull(distance);
  };

  const end = (finalDistance: number) => {
    start = undefined;
    if (!isPulling) return;
    isPulling = false;
    onRelease(finalDistance);
  };

  const onTouchStart = (event: TouchEvent) => {
    const touch = event.touches[0];
    if (event.touches.length === 1 && touch) begin(event.target, touch.clientX, touch.clientY);
    else end(0);
  };
  const onTouchMove = (event: TouchEvent) => {
    const touch = event.touches[0];
    if (touch) move(event, touch.clientX, touch.clientY);
  };
  const onLift = () => end(distance);
  const onTouchCancel = () => end(0);

  const onMouseDown = (event: MouseEvent) => {
    if (event.button === 0) begin(event.target, event.clientX, event.clientY);
  };
  const onMouseMove = (event: MouseEvent) => {
    if (event.buttons === 0) end(0);
    else move(event, event.clientX, event.clientY);
  };
  const onSelectStart = (event: Event) => {
    if (isPulling) event.preventDefault();
  };

  const listening = new AbortController();
  const { signal } = listening;
  list.addEventListener('touchstart', onTouchStart, { signal, passive: true });
  list.addEventListener('touchmove', onTouchMove, { signal, passive: false });
  list.addEventListener('touchend', onLift, { signal });
  list.addEventListener('touchcancel', onTouchCancel, { signal });
  list.addEventListener('mousedown', onMouseDown, { signal });
  list.addEventListener('selectstart', onSelectStart, { signal });
  window.addEventListener('mousemove', onMouseMove, { signal });
  window.addEventListener('mouseup', onLift, { signal });
  return () => listening.abort();
}

/** A scrolled part inside the list has to reach its own top first. */
function isAtTop(list: HTMLElement, target: EventTarget | null) {
  let element = target instanceof Element ? target : null;
  while (element) {
    if (element.scrollTop > 0) return false;
    if (element === list) return true;
    element = element.parentElement;
  }
  return false;
}
