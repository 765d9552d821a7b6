import { useEffect, useRef, useState } from 'react';

/** In points a millisecond: nobody reads a list that moves faster. */
const FAST = 1.5;
const CALM_MS = 100;

/** How a list moves. `note` takes each place that it comes by and tells the speed, in points a millisecond. */
export function useFlight() {
  const [isFlying, setIsFlying] = useState(false);
  const last = useRef({ place: 0, time: 0 });
  const landing = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => () => clearTimeout(landing.current), []);

  const note = (place: number) => {
    const time = performance.now();
    const speed = (place - last.current.place) / Math.max(1, time - last.current.time);
    last.current = { place, time };
    if (Math.abs(speed) > FAST) {
      setIsFlying(true);
      clearTimeout(landing.current);
      landing.current = setTimeout(() => setIsFlying(false), CALM_MS);
    }
    return speed;
  };
  return { isFlying, note };
}
