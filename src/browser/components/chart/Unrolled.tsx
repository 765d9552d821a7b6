import { useEffect, useState, type ReactNode } from 'react';

const REVEAL_MS = 600;

/** True until the charts have unrolled, which they do when they are first drawn. */
export function useReveal(isReady: boolean): boolean {
  const [isDone, setIsDone] = useState(false);
  useEffect(() => {
    if (!isReady) return;
    const timer = setTimeout(() => setIsDone(true), REVEAL_MS + 100);
    return () => clearTimeout(timer);
  }, [isReady]);
  return !isDone;
}

interface UnrolledProps {
  reveal: boolean;
  width: number;
  children: ReactNode;
}

/** The browser unrolls a chart by itself, without the animation package. */
export const Unrolled = ({ reveal, width, children }: UnrolledProps) =>
  reveal ? (
    <div style={{ width, overflow: 'hidden' }} ref={unroll}>
      {children}
    </div>
  ) : (
    children
  );

function unroll(chart: HTMLDivElement) {
  const animation = chart.animate(
    { width: ['0', chart.style.width] },
    { duration: REVEAL_MS, easing: 'ease-in-out' },
  );
  return () => animation.cancel();
}
