import { useLocale } from '@/i18n';

import type { OpenActivity } from '../OpenActivity';
import { DropHuntingListWidgetHotEvent } from './DropHuntingListWidgetHotEvent';
import { useWidgets } from './useWidgets';
import { WidgetCarousel } from './WidgetCarousel';

interface DropHuntingListWidgetHotEventsProps {
  onNavigateToDetail: OpenActivity;
}

/** The activities that most people look at, one after the other. */
export function DropHuntingListWidgetHotEvents({ onNavigateToDetail }: DropHuntingListWidgetHotEventsProps) {
  const { t } = useLocale();
  return (
    <WidgetCarousel
      of={useWidgets().hotEvents}
      label={t('widgets.hot_events')}
      renderCard={(event) => (
        <DropHuntingListWidgetHotEvent key={event.key} data={event} onPress={onNavigateToDetail} />
      )}
    />
  );
}
