import { useNavigation } from '@react-navigation/native';
import { useRef, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { TrendingList } from '@/components/coins/TrendingList';
import { BlurWrapper } from '@/components/layout/BlurWrapper';
import { Header } from '@/components/layout/Header';
import { HomeBlock } from '@/components/layout/HomeBlock';
import { LatePart, LongPage } from '@/components/layout/LongPage';
import { ScreenContainer } from '@/components/layout/ScreenContainer';
import { TabNavigatorHeight } from '@/components/layout/TabNavigatorHeight';
import { RefreshControlComponent } from '@/components/lists/RefreshControlComponent';
import { Faces } from '@/components/loaded/Faces';
import { Icon } from '@/components/pictures/Icon';
import type { SheetHandle } from '@/components/sheet/BottomSheetModalCustom';
import { analyticsLogEvent, EnumAnalyticsEventType } from '@/core/analytics';
import type { THomeScreenData } from '@/core/records';
import { RouteNames, type RouteName } from '@/core/routes';
import type { Loaded } from '@/hooks/loaded';
import { useOpenCoin } from '@/hooks/useOpenCoin';
import { useTrendingCoins } from '@/hooks/useTrendingCoins';
import { useLocale } from '@/i18n';

import { TopCoinsList } from './coins/TopCoinsList';
import { FeaturedList } from './featured/FeaturedList';
import { HomeNews } from './HomeNews';
import { MostActive } from './MostActive';
import { OnboardingWidgetsWrapper } from './OnboardingWidgetsWrapper';
import { BlockSkeleton, StoriesSkeleton } from './skeletons';
import { Stories } from './stories/Stories';
import { TextCarousel } from './TextCarousel';
import { useHomeData } from './useHomeData';
import { MarketWidgets } from './widgets/MarketWidgets';
import { MarketWidgetsBS } from './widgets/MarketWidgetsBS';

const HEADER_HEIGHT = 72;
/** The market at a glance. Each block comes with its own reply, into the room that is kept for it. */
export function Home() {
  const { t } = useLocale();
  const { top } = useSafeAreaInsets();
  const widgetSheet = useRef<SheetHandle>(null);
  const navigation = useNavigation();
  const openCoin = useOpenCoin();
  const home = useHomeData();
  const trending = useTrendingCoins();
  const { market, stories, widgets } = home;

  const openList = (screen: RouteName) =>
    navigation.navigate(RouteNames.TABS_COINS, { screen: RouteNames.COINS_LIST, params: { screen } });

  return (
    <ScreenContainer>
      <LongPage
        contentContainerStyle={[styles.page, { paddingTop: top + HEADER_HEIGHT + 8 }]}
        // Each block changes when its own reply arrives, so the indicator has nothing to wait for.
        refreshControl={
          <RefreshControlComponent
            refreshing={false}
            onRefresh={home.refresh}
            progressViewOffset={top + HEADER_HEIGHT}
          />
        }
      >
        {stories.data?.length !== 0 && (
          <Block title={t('whats_new')}>
            <Faces of={stories} skeleton={<StoriesSkeleton />} isSmall>
              {(data) => <Stories stories={data} />}
            </Faces>
          </Block>
        )}
        <OnboardingWidgetsWrapper />
        <Block title={t('FEATURED.title')}>
          <FeaturedList />
        </Block>
        <HomeBlock
          title={t('MARKET_WIDGETS.title')}
          withButton={false}
          rightIcon={widgets.data && 'settings_cogwheel'}
          onViewAll={() => widgetSheet.current?.present()}
          titleContainerStyle={styles.title}
        >
          <Faces of={widgets} skeleton={<BlockSkeleton height={151} />} isSmall>
            {(data) => <MarketWidgets data={data} />}
          </Faces>
        </HomeBlock>
        <Block
          title={t('top_coins')}
          onViewAll={() => {
            analyticsLogEvent(EnumAnalyticsEventType.HOME_SCREEN_TOP_COINS_SEE_ALL_CLICK);
            openList(RouteNames.COINS_LIST__TAB_ALL_COINS);
          }}
        >
          <Faces
            of={{ ...market, data: market.data?.coins.topRanked }}
            skeleton={<TopCoinsList data={[]} prices={home.prices} onPress={openCoin} />}
            isPart
          >
            {(coins) => <TopCoinsList data={coins} prices={home.prices} onPress={openCoin} />}
          </Faces>
        </Block>
        <LatePart>
          <MostActive market={market} memes={home.memes} onOpenCoin={openCoin} onOpenList={openList} />
        </LatePart>
        <LatePart>
          <HomeNews news={home.news} insights={home.insights} />
        </LatePart>
        <LatePart>
          <Block title={t('trending')}>
            <Faces of={trending} skeleton={<TrendingList data={[]} onPress={openCoin} />} isPart>
              {(coins) => <TrendingList data={coins} onPress={openCoin} />}
            </Faces>
          </Block>
        </LatePart>
        <TabNavigatorHeight />
      </LongPage>
      <HomeHeader market={market} />
      {widgets.data && <MarketWidgetsBS forwardRef={widgetSheet} data={widgets.data} />}
    </ScreenContainer>
  );
}

interface BlockProps {
  title: string;
  onViewAll?: () => void;
  children: ReactNode;
}

const Block = ({ onViewAll, ...block }: BlockProps) => (
  <HomeBlock
    {...block}
    withButton={Boolean(onViewAll)}
    onViewAll={onViewAll}
    titleContainerStyle={styles.title}
  />
);

/** Lies over the page, which runs on beneath it. */
function HomeHeader({ market }: { market: Loaded<THomeScreenData> }) {
  const navigation = useNavigation();
  const { top } = useSafeAreaInsets();

  return (
    <BlurWrapper viewStyle={[styles.header, { paddingTop: top }]}>
      <Header
        left={{ hamburger: true }}
        center={{
          render: () => (
            <View style={styles.center}>
              <Icon name="logo" style={styles.logo} />
              <TextCarousel of={market} />
            </View>
          ),
        }}
        right={{
          btns: [
            {
              source: 'spaceship_2',
              onPress: () =>
                navigation.navigate(RouteNames.EARN_HUB_STACK, { screen: RouteNames.EARN_HUB__TAB_EARN }),
            },
            { source: 'loupe', onPress: () => navigation.navigate(RouteNames.SEARCH_STACK) },
          ],
        }}
        containerStyle={styles.bar}
      />
    </BlurWrapper>
  );
}

const styles = StyleSheet.create({
  page: { gap: 28 },
  title: { paddingHorizontal: 16 },
  header: { position: 'absolute', top: 0, left: 0, right: 0 },
  bar: { height: HEADER_HEIGHT, backgroundColor: 'transparent' },
  center: { height: HEADER_HEIGHT - 2, alignItems: 'center', justifyContent: 'center', gap: 4 },
  logo: { width: 20, height: 20 },
});
