import { useRoute, type RouteProp } from '@react-navigation/native';
import { StyleSheet } from 'react-native';

import { CustomRenderHtml } from '@/components/html/CustomRenderHtml';
import type { RouteParams } from '@/core/routeParams';

import { SecondaryScreen } from '../SecondaryScreen';

/** The whole description of a coin, a fund or a launchpad. */
export function CoinDetailDescription() {
  const { params } = useRoute<RouteProp<RouteParams, 'COIN_DETAIL__DESCRIPTION'>>();

  return (
    <SecondaryScreen title={params?.title} contentStyle={styles.text}>
      <CustomRenderHtml renderHtmlProps={{ source: { html: params?.html ?? '' } }} />
    </SecondaryScreen>
  );
}

const styles = StyleSheet.create({ text: { paddingHorizontal: 16, paddingTop: 16 } });
