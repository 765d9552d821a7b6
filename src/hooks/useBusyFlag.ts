import { useEffect, useRef, useState } from 'react';

const SWITCH_OFF_DELAY_MS = 300;

/** A flag that is on while work runs, and a moment longer, so that quick work is seen too. */
export function useBusyFlag() {
  const [isBusy, setIsBusy] = useState(false);
  const running = useRef(0);
  const switchOff = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => () => clearTimeout(switchOff.current), []);

  /** Completes when the work has ended, successfully or not. */
  const run = async (work: () => Promise<unknown>) => {
    clearTimeout(switchOff.current);
    running.current += 1;
    setIsBusy(true);
    await work().catch(() => {});
    running.current -= 1;
    if (!running.current) switchOff.current = setTimeout(() => setIsBusy(false), SWITCH_OFF_DELAY_MS);
  };

  return { isBusy, run };
}
