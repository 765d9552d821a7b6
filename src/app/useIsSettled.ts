import { useEffect, useState } from 'react';

// A slow phone shows its first coins within this time.
const FIRST_SCREEN_MS = 2500;

/** Turns true once the first screen has had the device to itself: large lists that nobody waits for come after it. */
export function useIsSettled() {
  const [isSettled, setIsSettled] = useState(false);

  useEffect(() => {
    const timer = setTimeout(() => setIsSettled(true), FIRST_SCREEN_MS);
    return () => clearTimeout(timer);
  }, []);

  return isSettled;
}
