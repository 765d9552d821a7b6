import { useDeferredValue, type PropsWithChildren, type ReactElement } from 'react';

interface DrawnSoonProps {
  /** Draws the content at once, because it is there from the start. */
  isAtOnce?: boolean;
  /** Shown until the content is drawn. */
  before?: ReactElement;
}

/** For much content that appears after a press: the press is answered first, and a touch can interrupt the drawing. */
export const DrawnSoon = ({ isAtOnce = false, before, children }: PropsWithChildren<DrawnSoonProps>) =>
  useDeferredValue(true, isAtOnce) ? children : before;
