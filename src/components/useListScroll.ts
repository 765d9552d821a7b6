import { useEffect, useEffectEvent, type RefObject } from 'react';

import { findScroller } from './findScroller';

/** Calls back when the list around an element moves in the browser, and when either of them changes its size. */
export function useListScroll(
  element: RefObject<HTMLElement | null>,
  onChange: (scroller: HTMLElement, hasMoved: boolean) => void,
) {
  const tell = useEffectEvent(onChange);

  useEffect(() => {
    const scroller = findScroller(element.current);
    if (!scroller || !element.current) return undefined;
    // Held to the footer, the browser would follow it to the end of every new page.
    scroller.style.overflowAnchor = 'none';

    const listen = (event: Event) => {
      if (event.target !== scroller) return;
      // Passing it on to every control on the way would cost as much as drawing a row.
      event.stopPropagation();
      tell(scroller, true);
    };
    window.addEventListener('scroll', listen, { capture: true, passive: true });
    const sizes = new ResizeObserver(() => tell(scroller, false));
    sizes.observe(scroller);
    sizes.observe(element.current);

    return () => {
      window.removeEventListener('scroll', listen, { capture: true });
      sizes.disconnect();
    };
  }, [element]);
}
