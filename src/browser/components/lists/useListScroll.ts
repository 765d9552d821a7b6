import { useEffect, useEffectEvent, type RefObject } from 'react';

import type { ScrollPosition } from '@/hooks/readScrollTurn';

import { findScroller } from './findScroller';
import { listenForScroll } from './listenForScroll';
import { takeTurn, type Frames } from './takeTurn';

/**
 * Tells where the list around an element stands in the browser, and how far below its top the element begins,
 * whenever the list moves or changes its size. A listener that did some work answers how many frames that takes up,
 * and is called again after them.
 */
export function useListScroll(
  element: RefObject<HTMLElement | null>,
  onChange: (scroll: ScrollPosition, elementTop: number) => Frames | undefined,
) {
  const tell = useEffectEvent(onChange);

  useEffect(() => {
    const rows = element.current;
    const scroller = findScroller(rows);
    if (!scroller || !rows) return undefined;
    // Otherwise the browser would keep the footer in sight, and scroll to the end of every new page.
    scroller.style.overflowAnchor = 'none';

    let measures: ReturnType<typeof measure> | undefined;
    const report = () => {
      // A hidden screen keeps its rows as they are for the way back.
      if (!rows.checkVisibility({ visibilityProperty: true })) return undefined;
      if (!measures) measures = measure(scroller, rows);
      const { contentSize, layoutMeasurement, top } = measures;
      return tell({ contentOffset: { x: 0, y: scroller.scrollTop }, contentSize, layoutMeasurement }, top);
    };

    let isWaiting = false;
    const reportSoon = () => {
      if (isWaiting) return;
      isWaiting = true;
      takeTurn(() => {
        isWaiting = false;
        const frames = rows.isConnected ? report() : undefined;
        if (frames) reportSoon();
        return frames ?? 1;
      });
    };

    const stopListening = listenForScroll(scroller, reportSoon);
    const sizes = new ResizeObserver(() => {
      measures = undefined;
      reportSoon();
    });
    for (const observed of [scroller, ...Array.from(scroller.children)]) sizes.observe(observed);

    return () => {
      stopListening();
      sizes.disconnect();
    };
  }, [element]);
}

const measure = (scroller: HTMLElement, element: HTMLElement) => ({
  contentSize: { width: scroller.scrollWidth, height: scroller.scrollHeight },
  layoutMeasurement: { width: scroller.clientWidth, height: scroller.clientHeight },
  top: element.offsetTop,
});
