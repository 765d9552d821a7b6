import { createContext, type PropsWithChildren } from 'react';

export type PagerFrameProps = PropsWithChildren<{
  /** Cards keep each swipe to themselves; tabs leave it to what they hold. */
  isOfCards?: boolean;
}>;

/** Whether a `PagerFrame` stands around. */
export const InPager = createContext(false);

/** Stands around top tabs and rows of cards. On phones it does no more than tell what it holds. */
export const PagerFrame = ({ children }: PagerFrameProps) => <InPager value>{children}</InPager>;
