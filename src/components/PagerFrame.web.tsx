/*
 * Wraps the pager's children in one element styled by the stylesheet.
 */
import type { PropsWithChildren } from 'react';

import './PagerFrame.css';

export function PagerFrame({ children }: PropsWithChildren) {
  return <div className="pager-frame">{children}</div>;
}
