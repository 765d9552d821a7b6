import { useDeferredValue, type PropsWithChildren, type ReactElement } from 'react';

interface DrawnSoonProps {
  /** For what is there from the start. */
  isAtOnce?: boolean;
  /** Until then. */
  before?: ReactElement;
}

/** Much content that a press brings: the press is answered first, and the drawing never holds up a finger. */
export const DrawnSoon = ({ isAtOnce = false, before, children }: PropsWithChildren<DrawnSoonProps>) =>
  useDeferredValue(true, isAtOnce) ? children : before;
