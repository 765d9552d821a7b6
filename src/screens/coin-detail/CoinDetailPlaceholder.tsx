import { useRoute, type RouteProp } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { Rect } from 'react-native-svg';

import { ActivityIndicatorComponent } from '@/components/layout/ActivityIndicatorComponent';
import { ContentLoaderContainer } from '@/components/layout/ContentLoaderContainer';
import { SectionsPlaceholder } from '@/components/layout/SectionsPlaceholder';
import { TabsPlaceholder } from '@/components/layout/TabsPlaceholder';
import { enumAdBannerType } from '@/core/enums';
import type { RouteParams } from '@/core/routeParams';
import { useGetRAdBannerByType } from '@/core/store';

import { AdBannerCoinDetailHeader } from './AdBanners';
import { CHART_HEIGHT } from './chart/chartBox';

/** Stands for the tabs of a coin that is on its way. */
export function CoinDetailPlaceholder() {
  const { initialTab } = useRoute<RouteProp<RouteParams, 'COIN_DETAIL__MAIN'>>().params ?? {};
  return (
    <TabsPlaceholder>
      {initialTab ? <SectionsPlaceholder cards={[90, 160, 160]} /> : <Market />}
    </TabsPlaceholder>
  );
}

/** The overview down to the converter. */
function Market() {
  const banner = useGetRAdBannerByType(enumAdBannerType['header app']);
  return (
    <>
      {banner && <AdBannerCoinDetailHeader data={banner} />}
      <View>
        <ContentLoaderContainer height={CHART_TOP + CHART_HEIGHT + 260}>
          <Rect y={2} width={70} height={15} rx={4} />
          <Rect y={30} width={150} height={28} rx={6} />
          <Rect y={76} width="100%" height={28} rx={14} />
          <Rect y={457} width={141} height={34} rx={17} />
          <Rect x={149} y={457} width={77} height={34} rx={17} />
          <Rect x="73.2%" y={457} width="26.8%" height={34} rx={17} />
          <Rect y={525} width={80} height={16} rx={4} />
          <Rect y={555} width="100%" height={131} rx={10} />
        </ContentLoaderContainer>
        {/* As the chart itself shows that it is coming. */}
        <ActivityIndicatorComponent wrapper={{ style: styles.chart }} />
      </View>
    </>
  );
}

const CHART_TOP = 118;

const styles = StyleSheet.create({
  chart: { position: 'absolute', top: CHART_TOP, left: 0, right: 0, height: CHART_HEIGHT },
});
