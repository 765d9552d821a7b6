import { useRef, useState } from 'react';

import { quietly } from '@/core/quietly';

/**
 * A switch that shows each tap at once and saves it. One request runs at a time, and after it only the last tap
 * counts, so that quick taps can't be answered out of order. A refusal turns it back.
 */
export function useSavedSwitch(saved: boolean, save: (isOn: boolean) => Promise<void>) {
  const [tapped, setTapped] = useState<boolean>();
  const wanted = useRef(saved);
  const isSaving = useRef(false);

  const toggle = async (isOn: boolean) => {
    wanted.current = isOn;
    setTapped(isOn);
    if (isSaving.current) return;

    isSaving.current = true;
    // Whoever saves tells why it fails.
    await quietly(async () => {
      let sent = !isOn;
      while (sent !== wanted.current) {
        sent = wanted.current;
        await save(sent);
      }
    });
    isSaving.current = false;
    setTapped(undefined);
  };

  return [tapped ?? saved, toggle] as const;
}
