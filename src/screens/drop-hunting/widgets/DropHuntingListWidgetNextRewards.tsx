import { useLocale } from '@/i18n';

import type { OpenActivity } from '../OpenActivity';
import { DropHuntingListWidgetNextReward } from './DropHuntingListWidgetNextReward';
import { useWidgets } from './useWidgets';
import { WidgetCarousel } from './WidgetCarousel';

interface DropHuntingListWidgetNextRewardsProps {
  onNavigateToDetail: OpenActivity;
}

/** The rewards that come next, one after the other. */
export function DropHuntingListWidgetNextRewards({
  onNavigateToDetail,
}: DropHuntingListWidgetNextRewardsProps) {
  const { t } = useLocale();
  return (
    <WidgetCarousel
      of={useWidgets().nextRewards}
      label={t('widgets.next_reward')}
      renderCard={(reward) => (
        <DropHuntingListWidgetNextReward key={reward.key} data={reward} onPress={onNavigateToDetail} />
      )}
    />
  );
}
