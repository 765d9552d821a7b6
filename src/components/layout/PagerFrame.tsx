import type { PropsWithChildren } from 'react';

export type PagerFrameProps = PropsWithChildren<{
  /** Cards keep each swipe to themselves; tabs leave it to what they hold. */
  isOfCards?: boolean;
}>;

/** Stands around top tabs and rows of cards. On phones they need nothing of it. */
export const PagerFrame = ({ children }: PagerFrameProps) => children;
