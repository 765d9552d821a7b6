import { useEffect, useRef } from 'react';

import type { MovingBackgroundProps } from '@/screens/home/featured/MovingBackground';
import { LEG_MS, wayOf } from '@/screens/home/featured/wayOf';

/** The browser moves it by itself, so the first screen doesn't wait for the animation package. */
export function MovingBackground({ index, presses, children }: MovingBackgroundProps) {
  const layer = useRef<HTMLDivElement>(null);

  useEffect(() => {
    const { x, y } = wayOf(index);
    const away = index === 0 ? { top: `${y}px` } : { translate: `${x}px ${y}px` };
    if (presses) layer.current?.animate([{}, away, {}], 2 * LEG_MS);
  }, [index, presses]);

  return (
    <div ref={layer} style={{ position: 'absolute', inset: 0 }}>
      {children}
    </div>
  );
}
