import { DAY_MS, twoDigits, utcDayOf } from '@/core/format';
import { useNow } from '@/hooks/useNow';
import { useTimeLeft } from '@/hooks/useTimeLeft';
import { useLocale } from '@/i18n';

import { TimerPanel } from '../TimerPanel';

interface TimerProps {
  /** What the next claim brings; 0 while that isn't known. */
  reward: number;
}

/** Counts down to midnight UTC, when the next bonus can be claimed. */
export function Timer({ reward }: TimerProps) {
  const { t } = useLocale();
  const seconds = useTimeLeft(utcDayOf(useNow('day')) + DAY_MS) / 1000;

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
