import { startTransition, useEffect, useState } from 'react';

import { whenCalm } from '@/platform/calm';

/** Turns true when the app is idle, for one caller after the other: the time to draw what nobody sees yet. */
export function useCalm() {
  const [isCalm, setIsCalm] = useState(false);

  useEffect(() => {
    let isWanted = true;
    whenCalm().then(() => {
      if (isWanted) startTransition(() => setIsCalm(true));
    });
    return () => {
      isWanted = false;
    };
  }, []);

  return isCalm;
}
