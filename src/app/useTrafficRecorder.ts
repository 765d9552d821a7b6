import { useEffect } from 'react';

import { trafficRecorder } from '@/api';
import { useGetRAppIsDevLogger, useRUserShowDevMenu } from '@/core/store';

/** Requests are recorded only for developers, and only while they want it. */
export function useTrafficRecorder() {
  const isWanted = useGetRAppIsDevLogger();
  const isAllowed = useRUserShowDevMenu();

  useEffect(() => {
    trafficRecorder.setRecording(isWanted && isAllowed);
  }, [isWanted, isAllowed]);
}
