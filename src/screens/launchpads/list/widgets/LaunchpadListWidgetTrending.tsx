import { AutoCarousel } from '@/components/layout/AutoCarousel';
import type { PlatformsType } from '@/core/enums';
import { useOpenLaunchpad } from '@/hooks/useOpenLaunchpad';
import { useLocale } from '@/i18n';

import { useTrendingLaunchpads } from '../../useTrendingLaunchpads';
import { LaunchpadListWidgetTrendingItem } from './LaunchpadListWidgetTrendingItem';
import { useWidgetBox, WidgetFaces } from './WidgetFaces';

/** The launchpads that most people look at, one after the other. */
export function LaunchpadListWidgetTrending({ type }: { type: PlatformsType }) {
  const { t } = useLocale();
  const { width, minHeight } = useWidgetBox();
  const open = useOpenLaunchpad();

  return (
    <WidgetFaces of={useTrendingLaunchpads(type)}>
      {(launchpads) => (
        <AutoCarousel label={t('WIDGET.TRENDING.trending_launchpads')} width={width} height={minHeight}>
          {launchpads.map((launchpad) => (
            <LaunchpadListWidgetTrendingItem
              key={launchpad.key}
              data={launchpad}
              type={type}
              onPress={open}
            />
          ))}
        </AutoCarousel>
      )}
    </WidgetFaces>
  );
}
