import { DAY_MS } from '@/core/format';
import type { TDateText } from '@/core/records';
import { useTimeLeft } from '@/hooks/useTimeLeft';
import { useLocale } from '@/i18n';

import { TimerPanel } from '../TimerPanel';

interface RewardTimerProps {
  time: TDateText;
  isLoading: boolean;
}

/** Counts down to the draw of a raffle, or to the end of a campaign. */
export function RewardTimer({ time, isLoading }: RewardTimerProps) {
  const { t } = useLocale();
  const seconds = useTimeLeft(time) / 1000;

  return (
    <TimerPanel
      isLoading={isLoading}
      units={[
        { label: t('timer.day'), count: Math.floor((seconds * 1000) / DAY_MS) },
        { label: t('timer.hour'), count: Math.floor(seconds / 3600) % 24 },
        { label: t('timer.min'), count: Math.floor(seconds / 60) % 60 },
        { label: t('timer.sec'), count: seconds % 60 },
      ]}
      captionBelow={t('ruffle_statuses.ruffle_in')}
    />
  );
}
