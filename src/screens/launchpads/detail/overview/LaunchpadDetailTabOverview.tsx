import { StackActions, useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/controls/Touchable';
import { CustomRenderHtml } from '@/components/html/CustomRenderHtml';
import { ActivityIndicatorComponent } from '@/components/layout/ActivityIndicatorComponent';
import { BottomSafeArea } from '@/components/layout/BottomSafeArea';
import { LongPage } from '@/components/layout/LongPage';
import { SectionTitle } from '@/components/layout/SectionTitle';
import { Faces } from '@/components/loaded/Faces';
import { Icon } from '@/components/pictures/Icon';
import { CrowdsaleStatus } from '@/core/enums';
import type { TLaunchpad } from '@/core/records';
import { RouteNames } from '@/core/routes';
import { useOpenCoin } from '@/hooks/useOpenCoin';
import { useLocale } from '@/i18n';
import { StyleGuide, Typography, TypographyTypes, useColors } from '@/theme';

import { useLaunchpadDetail } from '../LaunchpadDetailContext';
import { LaunchpadDetailProjectTracker } from '../tracker/LaunchpadDetailProjectTracker';
import { cutDescription, findTopSales } from './highlights';
import { LaunchpadDetailActivityFeedItem } from './LaunchpadDetailActivityFeedItem';
import { LaunchpadDetailLinks } from './LaunchpadDetailLinks';
import { LaunchpadDetailPastItem } from './LaunchpadDetailPastItem';
import { LaunchpadDetailStatistic } from './LaunchpadDetailStatistic';
import { LaunchpadDetailTop5 } from './LaunchpadDetailTop5';
import { LaunchpadDetailTrending } from './LaunchpadDetailTrending';
import { OverviewTiles } from './OverviewTiles';
import { Timeframe } from './Timeframe';

/** Everything about a launchpad in short. */
export function LaunchpadDetailTabOverview() {
  const { platformData } = useLaunchpadDetail();
  return (
    <Faces
      of={platformData}
      skeleton={<ActivityIndicatorComponent wrapper={{ style: StyleGuide.commonStyles.fl1 }} />}
    >
      {(launchpad) => <Overview launchpad={launchpad} />}
    </Faces>
  );
}

function Overview({ launchpad }: { launchpad: TLaunchpad }) {
  const { t } = useLocale();
  const navigation = useNavigation();
  const openCoin = useOpenCoin();
  const { crowdSaleData } = useLaunchpadDetail();
  const { active = [], upcoming = [], past = [] } = crowdSaleData.data ?? {};
  const feed = [...active, ...upcoming];
  const top = findTopSales(past);
  const { key, type } = launchpad;

  const openSale = (coinKey: string) => openCoin(coinKey, RouteNames.COIN_DETAIL__TAB_TOKEN_SALE);
  const openLaunchpad = (other: string) =>
    navigation.dispatch(
      StackActions.push(RouteNames.LAUNCHPAD_DETAIL_STACK, {
        screen: RouteNames.LAUNCHPAD_DETAIL__MAIN,
        params: { key: other },
      }),
    );

  return (
    <LongPage contentContainerStyle={styles.page}>
      <View>
        <SectionTitle text={t('OVERVIEW.title')} />
        <OverviewTiles launchpad={launchpad} />
      </View>
      {feed.length > 0 && (
        <View>
          <SectionTitle text={t('ACTIVITY_FEED.title')} />
          <ScrollView
            horizontal
            showsHorizontalScrollIndicator={false}
            style={styles.edgeToEdge}
            contentContainerStyle={styles.feed}
          >
            {feed.map((item) => (
              <LaunchpadDetailActivityFeedItem key={item.coin.key} item={item} onNavigateToCoin={openSale} />
            ))}
          </ScrollView>
        </View>
      )}
      {past.length > 0 && (
        <View>
          <SectionTitle
            text={t('LATEST_EVENTS.title', { type })}
            all={{
              text: t('LATEST_EVENTS.view_all'),
              onPress: () =>
                navigation.navigate(RouteNames.LAUNCHPAD_DETAIL__TAB_PAST, { type: CrowdsaleStatus.PAST }),
            }}
          />
          <View style={styles.latest}>
            {past.slice(0, 3).map((item) => (
              <LaunchpadDetailPastItem key={item.coin.key} item={item} onNavigateToCoin={openSale} />
            ))}
          </View>
        </View>
      )}
      {top.length > 1 && (
        <View>
          <SectionTitle text={t('TOP_5_EVENTS.title', { type })}>
            <Timeframe block="Top 5 IDO" launchpadKey={key} />
          </SectionTitle>
          <LaunchpadDetailTop5 data={top} />
        </View>
      )}
      <View>
        <SectionTitle text={t('LAUNCHPAD_STATISTICS.title')} />
        <LaunchpadDetailStatistic launchpad={launchpad} onNavigateToCoinOverview={openCoin} />
      </View>
      <About launchpad={launchpad} />
      <LaunchpadDetailProjectTracker />
      <LaunchpadDetailTrending onPress={openLaunchpad} />
      <BottomSafeArea />
    </LongPage>
  );
}

function About({ launchpad }: { launchpad: TLaunchpad }) {
  const { t } = useLocale();
  const { text } = useColors();
  const navigation = useNavigation();
  const { name, description } = launchpad;
  if (!description) return null;

  const title = t('ABOUT.title', { name });
  const openDescription = () =>
    navigation.dispatch(
      StackActions.push(RouteNames.COIN_DETAIL_STACK, {
        screen: RouteNames.COIN_DETAIL__DESCRIPTION,
        params: { title, html: description },
      }),
    );

  return (
    <View style={styles.about}>
      <Touchable onPress={openDescription} touchMargin={12} style={styles.aboutTitle}>
        <Typography type={TypographyTypes.SEMIBOLD16} tone="main" style={styles.name}>
          {title}
        </Typography>
        <Icon name="arrow" color={text} style={styles.arrow} />
      </Touchable>
      <CustomRenderHtml
        renderHtmlProps={{ source: { html: cutDescription(description) }, defaultTextProps }}
      />
      <LaunchpadDetailLinks launchpad={launchpad} />
    </View>
  );
}

const defaultTextProps = { style: StyleGuide.typography[TypographyTypes.REGULAR14] };

const styles = StyleSheet.create({
  page: { gap: 32, paddingTop: 16, paddingHorizontal: 16 },
  edgeToEdge: { marginHorizontal: -16 },
  feed: { gap: 8, paddingHorizontal: 16 },
  // The cards have their own room at the sides.
  latest: { marginHorizontal: -16, marginVertical: -6 },
  about: { gap: 12 },
  aboutTitle: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  name: { flexShrink: 1 },
  // The arrow is drawn for the way back.
  arrow: { width: 16, height: 16, transform: [{ rotate: '180deg' }] },
});
