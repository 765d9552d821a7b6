import { useContext, useEffect, useState } from 'react';

import { TabBarHideProgressContext } from '@/browser/hooks/useAnimTabNavigator';
import type { HidingBarProps } from '@/components/navigation/HidingBar';
import { TAB_BAR_MOVE_MS } from '@/hooks/readScrollTurn';

/** The bar is seen only on the upper quarter of its way, which takes this long. */
const FADE_MS = 90;

export function HidingBar({ depth, children }: HidingBarProps) {
  const hideProgress = useContext(TabBarHideProgressContext);
  const [isHidden, setIsHidden] = useState(false);
  useEffect(() => hideProgress?.follow((goal) => setIsHidden(goal === 1)), [hideProgress]);

  const fadeDelay = isHidden ? 0 : TAB_BAR_MOVE_MS - FADE_MS;
  return (
    <div
      onFocus={() => hideProgress?.set(0)}
      style={{
        position: 'absolute',
        left: 0,
        right: 0,
        bottom: 0,
        opacity: isHidden ? 0 : 1,
        transform: `translateY(${isHidden ? depth : 1}px)`,
        transition: `transform ${TAB_BAR_MOVE_MS}ms ease-in-out, opacity ${FADE_MS}ms linear ${fadeDelay}ms`,
      }}
    >
      {children}
    </div>
  );
}
