import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { ScrolledRow } from '@/components/layout/ScrolledRow';
import { SectionTitle } from '@/components/layout/SectionTitle';
import { CrowdsaleStatus } from '@/core/enums';
import type { TLaunchpad } from '@/core/records';
import type { Pressed } from '@/core/routeParams';
import { RouteNames } from '@/core/routes';
import { useNow } from '@/hooks/useNow';
import { useOpenCoin } from '@/hooks/useOpenCoin';
import { useLocale } from '@/i18n';

import type { LaunchpadSales } from '../launchpadSales';
import { findTopSales } from './highlights';
import { LaunchpadDetailActivityFeedItem } from './LaunchpadDetailActivityFeedItem';
import { LaunchpadDetailPastItem } from './LaunchpadDetailPastItem';
import { LaunchpadDetailTop5 } from './LaunchpadDetailTop5';
import { Timeframe } from './Timeframe';

interface SaleHighlightsProps {
  launchpad: TLaunchpad;
  sales: LaunchpadSales;
}

/** What a launchpad sells now and next, what it sold last, and its best sales. */
export function SaleHighlights({ launchpad: { key, type }, sales }: SaleHighlightsProps) {
  const { t } = useLocale();
  const navigation = useNavigation();
  const openCoin = useOpenCoin();
  const openSale = (coin: Pressed) => openCoin(coin, RouteNames.COIN_DETAIL__TAB_TOKEN_SALE);

  const feed = [...sales.active, ...sales.upcoming];
  const latest = sales.past.slice(0, 3);
  const top = findTopSales(sales.past, useNow('day'));
  const all = {
    text: t('LATEST_EVENTS.view_all'),
    onPress: () => navigation.navigate(RouteNames.LAUNCHPAD_DETAIL__TAB_PAST, { type: CrowdsaleStatus.PAST }),
  };

  return (
    <>
      {feed.length > 0 && (
        <View>
          <SectionTitle text={t('ACTIVITY_FEED.title')} />
          <ScrolledRow style={styles.edgeToEdge} contentContainerStyle={styles.feed}>
            {feed.map((item) => (
              <LaunchpadDetailActivityFeedItem key={item.coin.key} item={item} onNavigateToCoin={openSale} />
            ))}
          </ScrolledRow>
        </View>
      )}
      {latest.length > 0 && (
        <View>
          <SectionTitle text={t('LATEST_EVENTS.title', { type })} all={all} />
          <View style={styles.latest}>
            {latest.map((item) => (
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
    </>
  );
}

const styles = StyleSheet.create({
  edgeToEdge: { marginHorizontal: -16 },
  feed: { gap: 8, paddingHorizontal: 16 },
  // The cards have their own room at the sides.
  latest: { marginHorizontal: -16, marginVertical: -6 },
});
