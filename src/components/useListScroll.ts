import { useEffect, useEffectEvent, type RefObject } from 'react';

import type { ScrollPosition } from '@/hooks/readScrollTurn';

import { findScroller } from './findScroller';

/**
 * Tells where the list around an element stands in the browser, and how far below its top the element begins,
 * whenever the list moves or changes its size. A listener with work left answers in how many frames it wants to go on,
 * and isn't called before that.
 */
export function useListScroll(
  element: RefObject<HTMLElement | null>,
  onChange: (scroll: ScrollPosition, elementTop: number) => number | undefined,
) {
  const tell = useEffectEvent(onChange);

  useEffect(() => {
    const rows = element.current;
    const scroller = findScroller(rows);
    if (!scroller || !rows) return undefined;
    // Held to the footer, the browser would follow it to the end of every new page.
    scroller.style.overflowAnchor = 'none';

    let measures: ReturnType<typeof measure> | undefined;
    let frame: number | undefined;
    const reportIn = (frames: number) => {
      frame ??= requestAnimationFrame(() => {
        frame = undefined;
        const next = frames > 1 ? frames - 1 : report();
        if (next) reportIn(next);
      });
    };
    const report = () => {
      measures ??= measure(scroller, rows);
      const { contentSize, layoutMeasurement, top } = measures;
      // A hidden screen has no height; it keeps its rows for the way back.
      if (!layoutMeasurement.height) return undefined;
      return tell({ contentOffset: { x: 0, y: scroller.scrollTop }, contentSize, layoutMeasurement }, top);
    };

    const listen = (event: Event) => {
      if (event.target !== scroller) return;
      // Passing it on to every control on the way would cost as much as drawing a row.
      event.stopPropagation();
      reportIn(1);
    };
    window.addEventListener('scroll', listen, { capture: true, passive: true });
    const sizes = new ResizeObserver(() => {
      measures = undefined;
      reportIn(1);
    });
    for (const observed of [scroller, ...Array.from(scroller.children)]) sizes.observe(observed);

    return () => {
      window.removeEventListener('scroll', listen, { capture: true });
      sizes.disconnect();
      if (frame !== undefined) cancelAnimationFrame(frame);
    };
  }, [element]);
}

const measure = (scroller: HTMLElement, element: HTMLElement) => ({
  contentSize: { width: scroller.scrollWidth, height: scroller.scrollHeight },
  layoutMeasurement: { width: scroller.clientWidth, height: scroller.clientHeight },
  top: element.offsetTop,
});
