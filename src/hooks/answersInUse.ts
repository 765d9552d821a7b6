import { useEffect } from 'react';
import { useSWRConfig } from 'swr';

/** The questions whose answers are drawn now, one as often as it is asked. */
const inUse: string[] = [];

export function useAsInUse(question: string | undefined) {
  useEffect(() => {
    if (question === undefined) return undefined;
    inUse.push(question);
    return () => void inUse.splice(inUse.indexOf(question), 1);
  }, [question]);
}

/**
 * Forgets the answers that nothing is drawn with. Other pages keep theirs, with what somebody types there, and what the
 * app itself has asked at its start isn't asked again.
 */
export function useForgetUnused() {
  const { mutate } = useSWRConfig();
  return () => mutate((key) => typeof key !== 'object' && !inUse.includes(String(key)), undefined);
}
