/*
 * Fills a screen of its own with the rounds of a single type: the type read from the route picks
 * the title and goes on to the cards component, which then draws neither its switcher nor its
 * links to further rounds.
 */
import { useRoute, type RouteProp } from '@react-navigation/native';
import { StyleSheet } from 'react-native';

import { CoinIcoRoundsType } from '@/core/enums';
import type { RouteParams } from '@/core/routeParams';
import { useLocale } from '@/i18n';

import { SecondaryScreen } from '../SecondaryScreen';
import { CoinIcoRoundsCards } from './CoinIcoRoundsCards';

/** Every round of one kind. */
export default function CoinDetailTokenSaleIcoRoundsByType() {
  const { params } = useRoute<RouteProp<RouteParams, 'COIN_DETAIL__TOKEN_SALE_CARDS_BY_TYPE'>>();
  const { t } = useLocale();
  // Opening the screen without params falls back to crowdsales, so both title and cards have a
  // type.
  const type = params?.type ?? CoinIcoRoundsType.crowdsale;

  return (
    <SecondaryScreen title={t(`header.title.${titles[type]}`)} contentStyle={styles.content}>
      <CoinIcoRoundsCards type={type} />
    </SecondaryScreen>
  );
}

const titles = {
  [CoinIcoRoundsType.crowdsale]: 'all_token_sales',
  [CoinIcoRoundsType.fundingRound]: 'all_funding_rounds',
  [CoinIcoRoundsType.launchpool]: 'all_launchpools',
  [CoinIcoRoundsType.nodeSale]: 'all_node_sales',
} as const;

const styles = StyleSheet.create({ content: { padding: 16 } });
