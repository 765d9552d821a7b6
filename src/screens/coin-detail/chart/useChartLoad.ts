import { useEffect, useEffectEvent, useState } from 'react';

import { askTwice } from '@/hooks/secondTry';

/** New lines stand a moment before the marks around them come back. */
const SETTLING_MS = 100;

type Question = readonly unknown[];
type Phase = 'loading' | 'settling' | 'ready' | 'failed';

interface ChartLoad<Answer> {
  /** What the answer depends on; whenever a part changes, the load starts anew. */
  question: Question;
  load: () => Promise<Answer>;
  /** Called with the answer to the latest question only. */
  onLoaded: (answer: Answer) => void;
  onFailed?: (error: unknown) => void;
}

export function useChartLoad<Answer>({ question, load, onLoaded, onFailed }: ChartLoad<Answer>) {
  const [{ asked, phase }, setProgress] = useState<{ asked: Question; phase: Phase }>({
    asked: question,
    phase: 'loading',
  });
  if (asked.some((part, index) => part !== question[index])) {
    setProgress({ asked: question, phase: 'loading' });
  }

  const answer = useEffectEvent(load);
  const keep = useEffectEvent(onLoaded);
  const fail = useEffectEvent((error: unknown) => onFailed?.(error));

  useEffect(() => {
    let isLatest = true;
    let timer: ReturnType<typeof setTimeout>;
    const enter = (next: Phase) => setProgress({ asked, phase: next });

    const run = async () => {
      try {
        const loaded = await askTwice(
          () => answer(),
          () => isLatest,
        );
        if (!isLatest) return;
        keep(loaded);
        enter('settling');
        timer = setTimeout(() => enter('ready'), SETTLING_MS);
      } catch (error) {
        if (!isLatest) return;
        enter('failed');
        fail(error);
      }
    };
    run();

    return () => {
      isLatest = false;
      clearTimeout(timer);
    };
  }, [asked]);

  return {
    isLoading: phase === 'loading' || phase === 'settling',
    isFailed: phase === 'failed',
    isSettling: phase === 'settling',
    /** Asks once more after a failure. */
    retry: () => {
      if (phase === 'failed') setProgress({ asked: [...question], phase: 'loading' });
    },
  };
}
