import { useNavigation } from '@react-navigation/native';

import { AutoCarousel } from '@/components/layout/AutoCarousel';
import type { PlatformsType } from '@/core/enums';
import { RouteNames } from '@/core/routes';
import { useLocale } from '@/i18n';

import { useTrendingLaunchpads } from '../../useTrendingLaunchpads';
import { LaunchpadListWidgetTrendingItem } from './LaunchpadListWidgetTrendingItem';
import { useWidgetBox, WidgetFaces } from './WidgetFaces';

/** The launchpads that most people look at, one after the other. */
export function LaunchpadListWidgetTrending({ type }: { type: PlatformsType }) {
  const { t } = useLocale();
  const { width, minHeight } = useWidgetBox();
  const navigation = useNavigation();

  const open = (key: string) =>
    navigation.navigate(RouteNames.LAUNCHPAD_DETAIL_STACK, {
      screen: RouteNames.LAUNCHPAD_DETAIL__MAIN,
      params: { key },
    });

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
