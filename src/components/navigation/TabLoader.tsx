import { useDeferredValue, type PropsWithChildren } from 'react';

import { ScreenLoader } from './ScreenLoader';

/** The layout of top tabs: one that is opened for the first time answers the press, then draws its page piece by piece. */
export function TabLoader({ children }: PropsWithChildren) {
  return (
    <ScreenLoader>
      <LateContent>{children}</LateContent>
    </ScreenLoader>
  );
}

// Apart, because a navigator calls its layout as a plain function.
function LateContent({ children }: PropsWithChildren) {
  return useDeferredValue(true, false) && children;
}
