/*
 * Lets the user narrow the coin's markets by kind, exchange, pair, volume and spread. All rows
 * edit one working copy of the filters, which useFilterCopy makes from the context and ties to
 * onSetFilters. The choices depend on each other from top to bottom: the kind determines which
 * exchanges are offered, and kind and exchanges together determine the pairs. Pairs that are no
 * longer offered are therefore dropped once new options arrive.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { ChoiceChip } from '@/components/controls/ChoiceChip';
import { FilterFormScreen } from '@/components/filters/FilterScreen';
import { ListFilterRow } from '@/components/filters/ListFilterRow';
import { RangeFilterRow } from '@/components/filters/RangeFilterRow';
import { upTo } from '@/components/filters/upTo';
import { useFilterCopy } from '@/components/filters/useFilterCopy';
import { analyticsLogEvent, EnumAnalyticsEventType } from '@/core/analytics';
import { ExchangeType } from '@/core/enums';
import { useLocale, type TextKey } from '@/i18n';

import { useCoinDetail } from '../CoinDetailContext';
import { initialMarketsFilters } from './marketsFilters';
import { useMarketOptions } from './useMarketOptions';

/** Narrows the coin's markets. The list follows when the screen is left. */
export default function CoinDetailFilters() {
  const { t } = useLocale();
  const { key, markets, onSetFilters } = useCoinDetail();
  const { filter, update, set } = useFilterCopy(markets.filters, onSetFilters);
  const { exchangeType, exchanges, pairs, volume, spread } = filter;
  // Asked without the chosen exchanges, so choosing one doesn't shrink the list it was chosen
  // from. The pairs below do take them into account.
  const exchangeOptions = useMarketOptions(exchangeType);
  const pairOptions = useMarketOptions(exchangeType, exchanges);
  const quoteCoins = pairOptions.data?.quoteCoins;

  // What the chosen exchanges don't trade in can't stay chosen.
  const dropUnknownPairs = useEffectEvent(() => {
    // With a, b chosen and only a on offer, known is a alone; 1 is less than 2, so the choice is
    // cut to a.
    const known = pairs.filter((pair) => quoteCoins?.some((coin) => coin.key === pair));
    // While the options are loading quoteCoins is undefined and known comes out empty; without the
    // first test that would wipe the choice. The length test avoids an update when nothing has to
    // go.
    if (quoteCoins && known.length < pairs.length) set('pairs')(known);
  });
  // Runs when the offered coins change, not on each choice. The effect event still sees the latest
  // pairs without their being a dependency.
  useEffect(() => dropUnknownPairs(), [quoteCoins]);

  const log = (event: EnumAnalyticsEventType) => analyticsLogEvent(event, [key]);
  const choose = (type: ExchangeType, event?: EnumAnalyticsEventType) => {
    // Exchanges and pairs were chosen from the options of the former kind, so they are cleared
    // with it. Volume and spread don't depend on the kind and stay.
    update((latest) => ({ ...latest, exchangeType: type, exchanges: [], pairs: [] }));
    // The button answers first.
    if (event) setTimeout(() => log(event), 100);
  };
  // Shared by the exchanges and the pairs, so the event doesn't tell which of the two lists was
  // opened.
  const logOpening = () => log(EnumAnalyticsEventType.COIN_DETAIL_MARKET_FILTER_OPEN_CLICK);

  // A reset replaces the whole working copy, kind included. Each list row gets either its data or,
  // as long as there are none, the result of the options hook in missing.
  return (
    <FilterFormScreen title={t('header.title')} onReset={() => update(() => initialMarketsFilters)}>
      <View style={styles.kinds} role="radiogroup">
        {kinds.map(({ type, text, event }) => (
          <ChoiceChip
            key={type}
            text={t(text)}
            isChosen={type === exchangeType}
            isAccented
            onPress={() => choose(type, event)}
          />
        ))}
      </View>
      <ListFilterRow
        label={t('exchanges')}
        data={exchangeOptions.data?.exchanges?.map(({ key: id, name }) => ({ id, name }))}
        missing={exchangeOptions.data?.exchanges ? undefined : exchangeOptions}
        selectedIds={exchanges}
        onSubmit={set('exchanges')}
        onPress={logOpening}
      />
      <ListFilterRow
        label={t('pairs')}
        data={quoteCoins?.map(({ key: id, symbol }) => ({ id, name: symbol }))}
        missing={quoteCoins ? undefined : pairOptions}
        selectedIds={pairs}
        onSubmit={set('pairs')}
        onPress={logOpening}
      />
      <RangeFilterRow label={t('volume_24h')} range={volume} bounds={volumeBounds} onChange={set('volume')} />
      <RangeFilterRow label={t('spread')} range={spread} bounds={spreadBounds} onChange={set('spread')} />
    </FilterFormScreen>
  );
}

/**
 * The chips appear in this order. Spot has no event, so choosing it is not logged.
 */
const kinds: { type: ExchangeType; text: TextKey; event?: EnumAnalyticsEventType }[] = [
  { type: ExchangeType.SPOT, text: 'spot' },
  {
    type: ExchangeType.DEX,
    text: 'dex',
    event: EnumAnalyticsEventType.COIN_DETAIL_MARKET_FILTER_DEX_CLICK,
  },
  {
    type: ExchangeType.CEX,
    text: 'cex',
    event: EnumAnalyticsEventType.COIN_DETAIL_MARKET_FILTER_CEX_CLICK,
  },
  {
    type: ExchangeType.FUTURES,
    text: 'futures',
    event: EnumAnalyticsEventType.COIN_DETAIL_MARKET_FILTER_FUTURES_CLICK,
  },
];

/**
 * Steps from 100 thousand to 1 billion, built once here so that the row gets the same bounds on
 * every render.
 */
const volumeBounds = upTo([1e5, 1e6, 5e6, 1e7, 1e8, 5e8, 1e9]);

/**
 * Unlike the volume, the spread is a percentage and may have decimals.
 */
const spreadBounds = upTo([0, 5, 10, 100], { percentType: true, isDecimal: true });

/**
 * Nothing here depends on the theme, so the styles are made once and not through useThemeStyles.
 */
const styles = StyleSheet.create({
  kinds: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginBottom: 4 },
});
