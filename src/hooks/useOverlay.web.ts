import { useEffect, type RefObject } from 'react';

import { useCloseRequest } from './useCloseRequest';

/** What every overlay above a screen does: the back key and Escape close it, and the keyboard focus stays inside. */
export function useOverlay(onClose: () => void, frame: RefObject<unknown>) {
  useCloseRequest(onClose);

  useEffect(() => {
    const element = frame.current;
    if (!(element instanceof HTMLElement)) return undefined;
    const opener = document.activeElement;
    element.setAttribute('tabindex', '-1');
    element.style.setProperty('outline', 'none');
    element.addEventListener('keydown', keepFocusWithin);
    let lastWithin: EventTarget | null;
    element.addEventListener('focusin', ({ target }) => (lastWithin = target));

    let nextTry = 0;
    const takeFocus = () => {
      if (element.contains(document.activeElement)) return;
      element.focus({ preventScroll: true });
      // What fades in can't take the focus before it is visible.
      nextTry = requestAnimationFrame(takeFocus);
    };
    takeFocus();

    return () => {
      cancelAnimationFrame(nextTry);
      // Where the person or another overlay has put the focus, it stays.
      const focused = document.activeElement;
      if (focused !== document.body && focused !== lastWithin) return;
      if (opener instanceof HTMLElement) opener.focus({ preventScroll: true });
    };
  }, [frame]);
}

function keepFocusWithin(this: HTMLElement, event: KeyboardEvent) {
  if (event.key !== 'Tab') return;
  const stops = [
    ...this.querySelectorAll<HTMLElement>('a[href], button, input, textarea, [tabindex="0"]'),
  ].filter((stop) => !stop.matches(':disabled, [tabindex="-1"]'));
  const [last, next] = event.shiftKey ? [stops[0], stops.at(-1)] : [stops.at(-1), stops[0]];
  if (event.target !== last && !(event.shiftKey && event.target === this)) return;
  event.preventDefault();
  next?.focus();
}
