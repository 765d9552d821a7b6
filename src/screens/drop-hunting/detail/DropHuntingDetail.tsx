import { useRoute, type RouteProp } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import Animated, {
  LinearTransition,
  useAnimatedScrollHandler,
  useSharedValue,
} from 'react-native-reanimated';
import { SafeAreaView } from 'react-native-safe-area-context';

import { BottomSafeArea } from '@/components/layout/BottomSafeArea';
import { Header } from '@/components/layout/Header';
import { ScreenContainer } from '@/components/layout/ScreenContainer';
import { RefreshControlComponent } from '@/components/lists/RefreshControlComponent';
import { Faces } from '@/components/loaded/Faces';
import { MainController } from '@/controllers/MainController';
import { useController } from '@/controllers/useController';
import { OVALIX_SITE_LINKS } from '@/core/constants';
import type { RouteParams } from '@/core/routeParams';
import { RouteNames } from '@/core/routes';
import { StyleGuide } from '@/theme';

import { ActivitySummary } from './ActivitySummary';
import { DetailPlaceholder } from './DetailPlaceholder';
import { DropHuntingDetailCoinInfo } from './DropHuntingDetailCoinInfo';
import { DropHuntingDetailHeader } from './DropHuntingDetailHeader';
import { DropHuntingDetailRating } from './DropHuntingDetailRating';
import { DropHuntingDetailTasks } from './DropHuntingDetailTasks';
import { coinKeyOf, useActivityPage } from './useActivity';

/** One activity: whose it is, what it gives, what people think of it and what has to be done. */
export function DropHuntingDetail() {
  const { key, pressed } = useRoute<RouteProp<RouteParams, 'DROP_HUNTING__DETAIL'>>().params;
  const controller = useController(MainController);
  const page = useActivityPage(key);
  const known = pressed && { ...pressed, key: coinKeyOf(key), image: { x60: pressed.icon } };
  const coin = page.data?.coin ?? known;
  const scrolled = useSharedValue(0);
  const follow = useAnimatedScrollHandler(({ contentOffset }) => scrolled.set(contentOffset.y));

  const share = () =>
    controller.shareOvalixSite({
      slug: `${OVALIX_SITE_LINKS.drophunting}${key}`,
      screen: RouteNames.COIN_DETAIL__MAIN,
    });

  return (
    <ScreenContainer>
      <SafeAreaView edges={['top']} style={StyleGuide.commonStyles.fl1}>
        <Header
          left={{ goBack: true }}
          center={{
            render: () => coin && <DropHuntingDetailCoinInfo coin={coin} translationY={scrolled} isHeader />,
          }}
          right={{ btns: [{ source: 'share', onPress: share }] }}
        />
        <Faces
          of={page}
          skeleton={
            <DetailPlaceholder
              head={coin && <DropHuntingDetailCoinInfo coin={coin} translationY={scrolled} />}
            />
          }
        >
          {({ coin, activity }) => (
            <Animated.ScrollView
              onScroll={follow}
              scrollEventThrottle={16}
              refreshControl={
                <RefreshControlComponent refreshing={page.isRefreshing} onRefresh={page.refresh} />
              }
              contentContainerStyle={styles.column}
            >
              <DropHuntingDetailCoinInfo coin={coin} translationY={scrolled} />
              <DropHuntingDetailHeader coin={coin} />
              <Animated.View layout={LinearTransition} style={styles.group}>
                <ActivitySummary activity={activity} />
                <DropHuntingDetailRating activityKey={key} activity={activity} />
                <DropHuntingDetailTasks activity={activity} />
              </Animated.View>
              <BottomSafeArea />
            </Animated.ScrollView>
          )}
        </Faces>
      </SafeAreaView>
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({
  column: { gap: 16, paddingHorizontal: 16, paddingTop: 12 },
  group: { gap: 16 },
});
