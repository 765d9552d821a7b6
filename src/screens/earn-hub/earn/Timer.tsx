import { useEffect, useEffectEvent, useState } from 'react';

import { DAY_MS, twoDigits, utcDayOf } from '@/core/format';
import { useTimeLeft } from '@/hooks/useTimeLeft';
import { useLocale } from '@/i18n';

import { TimerPanel } from '../TimerPanel';

interface TimerProps {
  /** What the next claim brings; 0 while that isn't known. */
  reward: number;
  /** A new day has begun. */
  onEnd: () => Promise<void>;
}

/** Counts down to midnight UTC, when the next bonus can be claimed. */
export function Timer({ reward, onEnd }: TimerProps) {
  const { t } = useLocale();
  const [midnight, setMidnight] = useState(nextMidnight);
  const seconds = useTimeLeft(midnight) / 1000;
  const isOver = seconds === 0;

  // It is still there when the service's clock was ahead: its new day has been claimed already.
  const end = useEffectEvent(() => onEnd().then(() => setMidnight(nextMidnight)));
  useEffect(() => {
    if (isOver) end();
  }, [isOver]);

  return (
    <TimerPanel
      isLoading={!reward}
      captionAbove={t('TIMER.collect_$value_spaceships', { number: reward })}
      units={[
        { label: t('TIMER.hour'), count: twoDigits(Math.floor(seconds / 3600)) },
        { label: t('TIMER.min'), count: twoDigits(Math.floor(seconds / 60) % 60) },
        { label: t('TIMER.sec'), count: twoDigits(seconds % 60) },
      ]}
    />
  );
}

const nextMidnight = () => utcDayOf(Date.now()) + DAY_MS;
